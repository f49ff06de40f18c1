import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  picture: ReactNode;
  /** The texts, and what to do about it. */
  children: ReactNode;
}

/** What every empty screen is made of: a picture, then some words, in the middle. */
export const EmptyBase = ({ picture, children }: Props) => (
  <View style={styles.column}>
    {picture}
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
});
