import { StyleSheet } from 'react-native';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { Task } from '@/model/scheduling/task/Task';
import { Choice } from '@/ui/controls/Choice';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  task: Task;
  selected?: boolean;
  onPress: () => void;
}

export function TaskCheckItem({ task, selected = false, onPress }: Props) {
  const nameOf = useNameOf();
  return (
    <Choice
      kind="checkbox"
      status={selected ? 'checked' : 'unchecked'}
      color={theme.colors.secondary[400]}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={styles.name}>{nameOf(task)}</Text>
    </Choice>
  );
}

const styles = StyleSheet.create({
  row: { paddingEnd: 16, borderBottomWidth: 1, borderColor: theme.colors.grey[200] },
  name: { flex: 1, paddingVertical: 8 },
});
