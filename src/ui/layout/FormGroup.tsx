/*
 * Wraps form content in a view that takes the free space of its parent; the caller's style comes
 * last and wins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const FormGroup = ({ children, style }: Props) => (
  <View style={[styles.group, style]}>{children}</View>
);

const styles = StyleSheet.create({ group: { flex: 1 } });
