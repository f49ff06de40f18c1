import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLargeText } from './useLargeText';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Buttons that share a line; with large texts each has its own. */
export function ButtonRow({ children, style }: Props) {
  const isLarge = useLargeText();
  return <View style={[styles.row, isLarge && styles.column, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  column: { flexDirection: 'column' },
});
