import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/platform/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';

const FAINT = 0.2;

interface Props extends PropsWithChildren {
  shouldPulse: boolean;
}

/** Fades its children in and out. */
export function PulsingView({ shouldPulse, children }: Props) {
  const isStill = useReducedMotion();
  return shouldPulse && !isStill ? <Pulsing>{children}</Pulsing> : children;
}

function Pulsing({ children }: PropsWithChildren) {
  const [opacity] = useState(() => new Animated.Value(FAINT));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: nativeDriver });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(FAINT)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
