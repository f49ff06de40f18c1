import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { Task } from '@/model/scheduling/task/Task';
import { Chip } from '@/ui/display/Chip';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  task: Task;
  /** It stands alone, outside of a list's frame. */
  isFramed: boolean;
  onPressInfo: () => void;
}

export function TaskItem({ task, isFramed, onPressInfo }: Props) {
  const { t } = useTranslation();
  const { formatDuration } = useLocalization();
  const nameOf = useNameOf();
  const { expectedDurationInM, expectedDurationDuration } = task;
  return (
    <View style={[styles.row, isFramed && styles.framed]}>
      <View style={styles.texts}>
        <Text numberOfLines={3}>{nameOf(task)}</Text>
        {!!expectedDurationInM && expectedDurationDuration && (
          <Chip startIcon="material-community/timer-outline" fullWidth>
            {t('event:tasks.estimatedDuration', {
              duration: formatDuration(expectedDurationDuration, 'shortMinutes'),
            })}
          </Chip>
        )}
      </View>
      <IconButton
        icon="material-community/information-outline"
        label={`${t('shared:actions.viewDetails')}: ${nameOf(task)}`}
        onPress={onPressInfo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  framed: { marginTop: 10, borderWidth: 1, borderRadius: 8, borderColor: theme.colors.grey[300] },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6 },
});
