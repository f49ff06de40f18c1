/*
 * Shows the tasks of a shift in an accordion, grouped by task list, with the progress in its
 * header. The entries are read by the parent and come in as props, so that the page can wait for
 * them before it settles. A failed read shows a row of its own, and a shift without entries shows
 * nothing. A long list starts shortened and can be opened in full.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TaskEntryItem } from '@/features/shifts/tasks/TaskEntryItem';
import { ShowAllButton } from '@/features/shifts/tasks/ShowAllButton';
import { TaskListFrame } from '@/features/shifts/tasks/TaskListFrame';
import type { useEventTasks } from '@/features/shifts/tasks/useEventTasks';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { EventDetailModalRoute } from '@/routes/shifts';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { Accordion } from '@/ui/layout/Accordion';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { openInShift } from '../commands/openInShift';
import { assessClocking } from './assessClocking';
import { DetailSection } from './DetailSection';
import { groupTaskEntries, isLong, shorten } from './groupTaskEntries';

const { TaskInfo } = EventDetailModalRoute;

/**
 * Follows the return type of the hook, so a change there reaches this section. The loading flag is
 * left out because the parent waits for it before drawing this.
 */
interface Props extends Omit<ReturnType<typeof useEventTasks>, 'isLoadingTasks'> {
  event: ScheduleEvent;
}

/** What there is to do during the shift. */
export function EventDetailTasksSection({ event, failure, ...known }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [isWhole, setIsWhole] = useState(false);
  const { taskEntries, taskLists, tasks } = known;
  // Comes before the test for entries: a failed read may bring none, and the section would then
  // vanish without a word.
  if (failure)
    return (
      <DetailSection>
        <Text weight="bold">{t('event:detail.tasks.title')}</Text>
        <NotLoadedRow {...failure} />
      </DetailSection>
    );
  if (!taskEntries.length) return null;

  const groups = groupTaskEntries(tasks, taskEntries);
  const completed = taskEntries.filter((entry) => entry.completed).length;
  // Counted from the event and not from the entries, so the total does not depend on how many
  // entries were read. Without a task list on the event it is 0.
  const count = event.tasks?.length ?? 0;
  const { hasStarted, isAbsent } = assessClocking(event);
  // An absent member will not get to the tasks any more, and a completed clocking ends the work.
  // From then on a dot marks what was left undone: with 3 of 5 completed it shows, with 5 of 5 it
  // does not.
  const isOver = isAbsent || !!event.clocking?.isCompleted;
  // The event id comes from the caller too, so the task opens for the event that the item names.
  const openInfo = (taskEntryId: string, eventId: string) =>
    openInShift(navigation, TaskInfo, { taskEntryId, eventId });
  return (
    <DetailSection>
      <Accordion
        condensed
        style={styles.tasks}
        headerContent={
          <View style={styles.header}>
            <Text weight="bold">
              {hasStarted
                ? t('event:detail.tasks.tasksTotal', { completed, count })
                : `${t('event:detail.tasks.title')} (${count})`}
            </Text>
            {isOver && completed < count && <View style={styles.reminder} />}
          </View>
        }
      >
        {(isWhole ? groups : shorten(groups)).map(({ taskListId, entries }) => (
          <TaskListFrame key={taskListId ?? ''} {...{ taskListId, taskLists }}>
            {entries.map((entry) => (
              <TaskEntryItem
                key={entry._id}
                event={event}
                taskEntry={entry}
                isWithinTable={!!taskListId}
                handleInfoPress={openInfo}
              />
            ))}
          </TaskListFrame>
        ))}
        {isLong(groups) && <ShowAllButton isWhole={isWhole} onChange={setIsWhole} />}
      </Accordion>
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  // The header is as high as a thumb needs.
  tasks: { marginVertical: -8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reminder: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme.colors.highlight.medium,
  },
});
