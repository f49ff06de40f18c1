import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { mixColors } from '@/model/organisation/colors';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { Chip } from '@/ui/display/Chip';
import { Icon } from '@/ui/Icon';
import { IconButton } from '@/ui/IconButton';
import { NoteItem } from '@/ui/layout/NoteItem';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ClockingTaskFormDialog } from './ClockingTaskFormDialog';
import { useTaskCompletion } from './useTaskCompletion';

const { error, grey, highlight, white } = theme.colors;

interface Props {
  event: ScheduleEvent;
  taskEntry: TaskEntry;
  /** Opens all that is known about the task. */
  handleInfoPress: (taskEntryId: string, eventId: string) => void;
  /** Its frame is that of the table around it. */
  isWithinTable?: boolean;
}

/** One task of a shift; a press ticks it off, or takes the tick back. */
export function TaskEntryItem({ event, taskEntry, handleInfoPress, isWithinTable = false }: Props) {
  const { t } = useTranslation();
  const { formatDuration } = useLocalization();
  const nameOf = useNameOf();
  /** The task as it was when its dialog opened. */
  const [asked, setAsked] = useState<TaskEntry>();
  const stopAsking = () => setAsked(undefined);
  const { run, isRunning } = useTaskCompletion(asked ?? taskEntry, stopAsking);
  const { completed, durationDuration, durationInM, expectedDurationDuration } = taskEntry;
  const { expectedDurationInM, note = '' } = taskEntry;

  const press = () => {
    if (!completed && taskEntry.durationRequired) setAsked(taskEntry);
    else void run({ completed: !completed, note });
  };
  const chip = {
    color: completed ? 'success' : 'neutral',
    startIcon: TIMER,
    fullWidth: true,
  } as const;
  return (
    <View
      style={[
        styles.item,
        !isWithinTable && styles.framed,
        completed && { borderColor: highlight.good, backgroundColor: pale },
      ]}
    >
      <View style={styles.row}>
        <Pressable
          role="checkbox"
          aria-checked={completed}
          aria-busy={isRunning}
          disabled={isRunning}
          onPress={press}
          style={({ pressed }) => [styles.row, styles.task, pressed && styles.pressed]}
        >
          {isRunning ? (
            <ActivityIndicator size={24} color={theme.colors.primary[400]} />
          ) : (
            <Mark completed={completed} isOver={!!event.clocking?.isCompleted} />
          )}
          <View style={styles.texts}>
            <Text numberOfLines={3}>{nameOf(taskEntry)}</Text>
            {!!(expectedDurationInM || durationInM) && (
              <View style={styles.chips}>
                {!!expectedDurationInM && expectedDurationDuration && (
                  <Chip {...chip}>
                    {t('event:tasks.estimatedDuration', {
                      duration: formatDuration(expectedDurationDuration),
                    })}
                  </Chip>
                )}
                {!!durationInM && durationDuration && (
                  <Chip {...chip}>
                    {t('event:tasks.reportedTime', { duration: formatDuration(durationDuration) })}
                  </Chip>
                )}
              </View>
            )}
          </View>
        </Pressable>
        <IconButton
          icon="material-community/information-outline"
          label={`${t('shared:actions.viewDetails')}: ${nameOf(taskEntry)}`}
          onPress={() => handleInfoPress(taskEntry._id, event._id)}
        />
      </View>
      {!!note && (
        <NoteItem
          note={note}
          iconName="custom/note"
          fullWidth
          transparentBackground
          noteBackgroundColor={completed ? white : undefined}
          numberOfLines={0}
        />
      )}
      <ClockingTaskFormDialog
        taskEntry={asked ?? taskEntry}
        visible={!!asked}
        onSubmit={(report) => run({ ...report, completed: true })}
        onDismiss={stopAsking}
      />
    </View>
  );
}

function Mark({ completed, isOver }: { completed: boolean; isOver: boolean }) {
  if (!completed && !isOver)
    return <Icon name="custom/check-circle-outline" size={24} color={grey[600]} />;
  return (
    <View style={[styles.disc, { backgroundColor: completed ? highlight.good : error[100] }]}>
      <Icon
        name={completed ? 'custom/check' : 'material/close'}
        size={16}
        color={completed ? white : highlight.high}
      />
    </View>
  );
}

const TIMER = 'material-community/timer-outline';
const pale = mixColors(highlight.good, white, 90);

const styles = StyleSheet.create({
  item: { gap: 8, padding: 10 },
  framed: { marginTop: 10, borderWidth: 1, borderRadius: 8, borderColor: grey[300] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  task: { flex: 1, minHeight: 44 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 6 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
