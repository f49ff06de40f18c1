import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Choice, type CheckboxStatus } from '@/ui/controls/Choice';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey } = theme.colors;

interface Props {
  status: CheckboxStatus;
  /** The name of one, or another sign. */
  icon?: ReactNode;
  onPress: () => void;
  children: string;
}

/** One thing to narrow the lists to. */
export const FilterRow = ({ status, icon, onPress, children }: Props) => (
  <Choice kind="checkbox" status={status} onPress={onPress} style={styles.row}>
    {typeof icon === 'string' ? <Icon name={icon} size={24} color={grey[300]} /> : icon}
    <Text style={styles.label}>{children}</Text>
  </Choice>
);

const styles = StyleSheet.create({
  row: { gap: 8, paddingEnd: 16, borderBottomWidth: 1, borderColor: grey[100] },
  label: { flex: 1 },
});
