/*
 * Sets an icon beside a label with its content below, the common shape of the rows in an opened
 * application.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey } = theme.colors;

interface Props {
  icon: string;
  label: string;
  children?: ReactNode;
}

/** One thing that an application tells. */
export const Detail = ({ icon, label, children }: Props) => (
  <View style={styles.row}>
    <Icon name={icon} color={grey[700]} />
    <View style={styles.content}>
      <Text weight="medium" color={grey[700]}>
        {label}
      </Text>
      {children}
    </View>
  </View>
);

/**
 * Taking the remaining width lets long content wrap beside the icon instead of running past the
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  content: { flex: 1, gap: 2 },
});
