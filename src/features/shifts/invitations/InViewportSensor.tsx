import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';

const PAUSE = 500;

/** One clock looks after all that nobody has seen yet, and stops once there is nothing left. */
const unseen = new Set<() => void>();
let clock: ReturnType<typeof setInterval> | undefined;

function forget(look: () => void) {
  unseen.delete(look);
  if (unseen.size) return;
  clearInterval(clock);
  clock = undefined;
}

function watch(look: () => void) {
  unseen.add(look);
  clock ??= setInterval(() => unseen.forEach((one) => one()), PAUSE);
  return () => forget(look);
}

type Props = PropsWithChildren<{ onSeen: () => void }>;

/** Tells once when the row has come into view. */
export function InViewportSensor({ onSeen, children }: Props) {
  const row = useRef<View>(null);
  const window = useWindowDimensions();
  const look = useEffectEvent((stop: () => void) =>
    row.current?.measureInWindow((_x, y, _width, height) => {
      const middle = y + height / 2;
      if (!height || middle < 0 || middle > window.height) return;
      stop();
      onSeen();
    }),
  );
  useEffect(() => {
    const stop = watch(() => look(stop));
    return stop;
  }, []);
  return (
    <View ref={row} collapsable={false}>
      {children}
    </View>
  );
}
