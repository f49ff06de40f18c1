import { TaskInfo } from '@/features/clocking/tasks/TaskInfo';
import { useMember } from '@/model/organisation/members/useMember';
import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';

/** All that is known about a task that a shift would bring. */
export function EventManageTaskInfoScreen({
  route,
}: ScreenProps<EventManageParams, EventManageModalRoute.TaskInfo>) {
  const { taskEntry } = route.params;
  const { member } = useMember(taskEntry.createdByMemberId);
  return <TaskInfo task={taskEntry} author={member?.fullName} />;
}
