import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { nativeDriver } from '@/platform/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';

/** Less than what lies between a card and its heading. */
const HEIGHT = 8;

interface Props {
  enabled?: boolean;
  /** Milliseconds before each bounce. */
  delay?: number;
  loop?: boolean;
  children: ReactNode;
}

/** Draws the eye to its children with a little jump each time their screen comes into focus. */
export function BounceAnimation({ enabled, children, ...motion }: Props) {
  const isStill = useReducedMotion();
  return enabled && !isStill ? <Bouncing {...motion}>{children}</Bouncing> : children;
}

function Bouncing({ delay = 0, loop = false, children }: Omit<Props, 'enabled'>) {
  const focused = useIsFocused();
  const [translateY] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!focused) return;
    const bounce = Animated.sequence([
      Animated.delay(delay),
      Animated.timing(translateY, {
        toValue: -HEIGHT,
        duration: 100,
        easing: Easing.in(Easing.ease),
        useNativeDriver: nativeDriver,
      }),
      Animated.spring(translateY, {
        toValue: 0,
        friction: 2,
        tension: 20,
        useNativeDriver: nativeDriver,
      }),
    ]);
    const motion = loop ? Animated.loop(bounce) : bounce;
    motion.start();
    return () => {
      motion.stop();
      translateY.setValue(0);
    };
  }, [focused, delay, loop, translateY]);
  return <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>;
}
