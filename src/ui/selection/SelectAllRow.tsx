import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';
import { type CheckboxStatus, Choice } from '../controls/Choice';

interface Props {
  label: string;
  selectionStatus: CheckboxStatus;
  onSelectAll: () => void;
}

export const SelectAllRow = ({ label, selectionStatus, onSelectAll }: Props) => (
  <Choice kind="checkbox" status={selectionStatus} onPress={onSelectAll} style={styles.row}>
    <Text style={styles.label}>{label}</Text>
  </Choice>
);

const styles = StyleSheet.create({
  row: {
    borderBottomWidth: 1,
    borderColor: theme.colors.grey[300],
    backgroundColor: theme.colors.white,
  },
  label: { flexShrink: 1 },
});
