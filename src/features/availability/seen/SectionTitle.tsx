/*
 * Lays out one line in which a bold heading takes all the free width, so that an optional action
 * ends up at the far edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  children: string;
  action?: ReactNode;
}

/** Names what stands below it, on the page's own ground. */
export const SectionTitle = ({ children, action }: Props) => (
  <View style={styles.row}>
    <Text role="heading" weight="bold" color={theme.colors.grey[700]} style={styles.title}>
      {children}
    </Text>
    {action}
  </View>
);

/**
 * The minimum height keeps the line equally tall whether or not it holds an action of up to 48.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingStart: 16,
    paddingEnd: 4,
    backgroundColor: theme.colors.grey[100],
  },
  title: { flex: 1 },
});
