import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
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
  const { getLocalizedValue } = useLocalization();
  if (!taskListId) return children;
  const list = taskLists.find(({ _id }) => _id === taskListId);
  return (
    <FramedRows title={getLocalizedValue(list?.names) || t('event:detail.noTaskListTasks')}>
      {children}
    </FramedRows>
  );
}
