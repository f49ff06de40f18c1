import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  picture: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The texts, and what to do about it. */
  children: ReactNode;
}

/** What every empty screen is made of: a picture, then some words, in the middle. */
export const EmptyBase = ({ picture, style, children }: Props) => (
  <View style={[styles.column, style]}>
    {picture}
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
});
