import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/platform/useReducedMotion';

interface Props {
  enabled?: boolean;
  /** Milliseconds before the first bounce. */
  delay?: number;
  loop?: boolean;
  children: ReactNode;
}

/** The browser moves by itself; a script would do it frame by frame, as long as the clock is open. */
export function BounceAnimation({ enabled, delay = 0, loop = false, children }: Props) {
  const isStill = useReducedMotion();
  const isFocused = useIsFocused();
  if (!enabled || isStill) return children;
  const timing = { animationDelay: `${delay}ms` } as ViewStyle;
  return (
    <View style={isFocused && [styles.bouncing, loop && styles.endless, timing]}>{children}</View>
  );
}

const at = (height: number) => ({ transform: `translateY(${height}px)` });

const styles = StyleSheet.create({
  // A jump that swings until it stands, and a second at rest before the next one.
  bouncing: {
    animationKeyframes: {
      '4%': at(-8),
      '14%': at(3),
      '24%': at(-1),
      '34%, 100%': at(0),
    },
    animationDuration: '2500ms',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
  endless: { animationIterationCount: 'infinite' } as ViewStyle,
});
