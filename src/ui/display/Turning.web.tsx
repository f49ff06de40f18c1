import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/platform/useReducedMotion';

/** The browser turns by itself; a script would do it anew for every frame, as long as somebody works. */
export function Turning({ children }: PropsWithChildren) {
  const isStill = useReducedMotion();
  return <View style={[styles.fill, !isStill && styles.turning]}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  turning: {
    animationKeyframes: {
      from: { transform: 'rotate(0deg)' },
      to: { transform: 'rotate(360deg)' },
    },
    animationDuration: '1500ms',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
