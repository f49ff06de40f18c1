import type { OfTask } from '@/routes/shifts';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { TaskInfo } from './TaskInfo';
import { TaskNote } from './TaskNote';
import { useEventTaskEntry } from '@/features/shifts/tasks/useEventTasks';

interface Props {
  route: { params: OfTask };
}

/** All that is known about one task of a shift. */
export default function TaskInfoScreen({ route }: Props) {
  const { eventId, taskEntryId } = route.params;
  const { read, taskEntry, membersMap } = useEventTaskEntry(eventId, taskEntryId);
  if (!taskEntry)
    return (
      <Screen backgroundColor={theme.colors.grey[100]}>
        {!read.data && <NotLoaded {...read} leadsBack />}
      </Screen>
    );
  return (
    <TaskInfo task={taskEntry} author={membersMap[taskEntry.createdByMemberId ?? '']?.fullName}>
      <TaskNote key={taskEntryId} {...{ eventId, taskEntry }} />
    </TaskInfo>
  );
}
