import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  title: string;
  /** Ends the line of the title. */
  beside?: ReactNode;
  /** Stands there when nothing else does. */
  emptyText?: string;
  children?: ReactNode;
}

/** What one tab of a candidate's file holds, under its title. */
export const TabSection = ({ title, beside, emptyText, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" weight="bold" size={16} style={styles.title}>
        {title}
      </Text>
      {beside}
    </View>
    {!!emptyText && <Text color={theme.colors.grey[700]}>{emptyText}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16 },
  // As high with a button as without.
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    minHeight: 44,
  },
  title: { flexShrink: 1, marginEnd: 'auto' },
});
