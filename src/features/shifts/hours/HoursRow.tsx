/*
 * Provides the building blocks for figures in an opened section: a grey ground, rows that start
 * with an icon, and values that stack a label, a figure and an optional note. Several values in
 * one row share its width equally, since each of them has flex 1.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { makeLegible } from '@/model/organisation/colors';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { black, grey } = theme.colors;

/** Rows of figures on the ground of an opened section. */
export const HoursRows = ({ children }: { children: ReactNode }) => (
  <View style={styles.ground}>{children}</View>
);

export const HoursRow = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Icon name={icon} size={24} color={grey[500]} />
    {children}
  </View>
);

interface ValueProps {
  label: string;
  /**
   * Left out when undefined; an empty string still takes up its line.
   */
  value?: string;
  /**
   * Adjusted by makeLegible for the grey of HoursRows, so a value on another ground could be hard
   * to read.
   */
  color?: string;
  /** What the member has written about it. */
  note?: string;
  /**
   * Stand between the value and the note, for content that is more than a plain string.
   */
  children?: ReactNode;
}

export const HoursValue = ({ label, value, color = black, note, children }: ValueProps) => (
  <View style={styles.value}>
    <Text size={11} color={grey[700]}>
      {label}
    </Text>
    {value !== undefined && <Text color={makeLegible(color, grey[100])}>{value}</Text>}
    {children}
    {!!note && (
      <Text size={12} color={grey[700]}>
        {`"${note}"`}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  ground: { paddingHorizontal: 16, paddingVertical: 4, backgroundColor: grey[100] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingVertical: 6,
  },
  value: { flex: 1, alignSelf: 'flex-start', gap: 2 },
});
