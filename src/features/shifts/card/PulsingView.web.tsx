import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/platform/useReducedMotion';

interface Props extends PropsWithChildren {
  shouldPulse: boolean;
}

/** The browser fades by itself; a script would do it anew for every frame of every card. */
export function PulsingView({ shouldPulse, children }: Props) {
  const isStill = useReducedMotion();
  return shouldPulse && !isStill ? <View style={styles.pulsing}>{children}</View> : children;
}

const styles = StyleSheet.create({
  pulsing: {
    animationKeyframes: { from: { opacity: 0.2 }, to: { opacity: 1 } },
    animationDuration: '1s',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
