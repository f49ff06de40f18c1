import { useEffect, useEffectEvent, useRef, useState } from 'react';

const PAUSE = 800;

/**
 * Whether no other account has what a field holds; unknown until the service has said so. It is asked
 * about the first value at once, about a typed one after a pause.
 */
export function useAvailability(
  value: string,
  isValid: boolean,
  ask: (value: string) => Promise<boolean | undefined>,
): boolean | undefined {
  const [isAvailable, setIsAvailable] = useState<boolean>();
  const isTyped = useRef(false);

  const check = useEffectEvent(async (isCurrent: () => boolean) => {
    const answer = await ask(value).catch(() => undefined);
    if (isCurrent() && answer !== undefined) setIsAvailable(answer);
  });

  useEffect(() => {
    const pause = isTyped.current ? PAUSE : 0;
    isTyped.current = true;
    if (!value || (pause && !isValid)) {
      setIsAvailable(undefined);
      return;
    }
    let isCurrent = true;
    const timer = setTimeout(() => void check(() => isCurrent), pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [value, isValid]);

  return isAvailable;
}
