import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { EmptyView } from '@/ui/display/EmptyView';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { toggleId } from '@/ui/selection/selectedIds';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useTypedSearch } from '@/ui/useSearched';
import { TaskCheckItem } from './TaskCheckItem';
import { useTasks } from './useTasks';

/** Ticks some of the company's tasks; the check mark hands over those that the list shows. */
export function EventManageTasksScreen({
  route: { params },
}: ScreenProps<EventManageParams, EventManageModalRoute.Tasks>) {
  const { t } = useTranslation();
  const close = useCloseScreen();
  const [search, setSearch] = useState('');
  const { tasks, read } = useTasks(useTypedSearch(search));
  const [selectedIds, setSelectedIds] = useState<readonly string[]>(params.selectedTaskIds);
  return (
    <Screen>
      <HeaderCheck
        label={t('select')}
        disabled={!tasks?.length}
        onPress={() => {
          params.onSelectedTasksChange(tasks?.filter(({ _id }) => selectedIds.includes(_id)) ?? []);
          close();
        }}
      />
      <SearchBar value={search} onChangeText={setSearch} />
      <LongList
        data={tasks}
        // What stands on later pages is searched for.
        read={{ error: read.error, refresh: read.refresh }}
        search={search}
        keyOf={({ _id }) => _id}
        renderRow={(task) => (
          <TaskCheckItem
            task={task}
            selected={selectedIds.includes(task._id)}
            onPress={() => setSelectedIds((ids) => toggleId(ids, task._id))}
          />
        )}
        empty={<EmptyView text={t('event:tasks.noneDefined')} />}
      />
    </Screen>
  );
}
