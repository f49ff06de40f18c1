/*
 * Stacks an optional heading over a white rounded box that holds the fields.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  title?: string;
  children: ReactNode;
}

/**
 * The `!!` turns an empty title into `false`. The bare string would otherwise land directly in a
 * `View`, where React Native allows no text.
 */
export const FormSection = ({ title, children }: Props) => (
  <View style={styles.section}>
    {!!title && (
      <Text role="heading" weight="bold" style={styles.title}>
        {title}
      </Text>
    )}
    <View style={styles.fields}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { width: '100%' },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  fields: { marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: theme.colors.white },
});
