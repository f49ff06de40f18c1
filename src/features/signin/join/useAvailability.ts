import { useEffect, useEffectEvent, useRef, useState } from 'react';

const PAUSE = 800;

/**
 * Whether no other account has what a field holds; unknown until the service has said so. It is asked
 * about the first value at once, about a typed one after a pause. Its last word counts meanwhile.
 */
export function useAvailability(
  value: string,
  isValid: boolean,
  ask: (value: string) => Promise<boolean | undefined>,
): boolean | undefined {
  const [answer, setAnswer] = useState<{ to: string; isAvailable?: boolean }>();
  const isTyped = useRef(false);

  const check = useEffectEvent(async (isCurrent: () => boolean) => {
    const isAvailable = await ask(value).catch(() => undefined);
    if (isCurrent()) setAnswer({ to: value, isAvailable });
  });

  useEffect(() => {
    const pause = isTyped.current ? PAUSE : 0;
    isTyped.current = true;
    if (!value || (pause && !isValid)) return;
    let isCurrent = true;
    const timer = setTimeout(() => void check(() => isCurrent), pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [value, isValid]);

  // What is no address takes the last word back: the next one is new.
  if (answer && answer.to !== value && !(value && isValid)) setAnswer(undefined);
  return answer?.isAvailable;
}
