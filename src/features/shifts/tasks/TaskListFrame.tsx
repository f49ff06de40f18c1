import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { TasksList } from '@/model/scheduling/task/Task';
import { FramedRows } from '@/ui/layout/FramedRows';

interface Props {
  taskListId: string | undefined;
  taskLists: readonly TasksList[];
  children: ReactNode;
}

/** Frames the tasks of a list under its name; those of no list stand for themselves. */
export function TaskListFrame({ taskListId, taskLists, children }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  if (!taskListId) return children;
  const list = taskLists.find(({ _id }) => _id === taskListId);
  return (
    <FramedRows title={nameOf(list) || t('event:detail.noTaskListTasks')}>{children}</FramedRows>
  );
}
