import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface Props extends PropsWithChildren {
  shouldPulse: boolean;
}

/** The browser fades by itself; a script would do it anew for every frame of every card. */
export const PulsingView = ({ shouldPulse, children }: Props) =>
  shouldPulse ? <View style={styles.pulsing}>{children}</View> : children;

const styles = StyleSheet.create({
  pulsing: {
    animationKeyframes: { from: { opacity: 0.2 }, to: { opacity: 1 } },
    animationDuration: '1s',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
