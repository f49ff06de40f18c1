/*
 * Draws a white bar around its children, with a shadow cast upwards and room below for the
 * system's own area.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { theme } from '@/ui/theme';

/** At the foot of the screen, always within reach of the thumb. */
export function ActionBar({ children }: { children: ReactNode }) {
  // Where the system reserves nothing, 15 takes its place: the padding is then 30, and with an
  // inset of 34 it is 49.
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: 15 + (bottom || 15) }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 89,
    justifyContent: 'center',
    paddingTop: 15,
    paddingHorizontal: 15,
    backgroundColor: theme.colors.white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.15,
    shadowRadius: 4,
    elevation: 8,
  },
});
