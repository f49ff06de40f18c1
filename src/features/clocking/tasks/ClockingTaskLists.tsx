import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { type DashboardClockingParams, DashboardClockingRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { Accordion } from '@/ui/layout/Accordion';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { listTasks } from './listTasks';
import { TaskEntryItem } from '@/features/shifts/tasks/TaskEntryItem';
import { useEventTasks } from '@/features/shifts/tasks/useEventTasks';

const { black, grey, success } = theme.colors;

type Navigation = ScreenProps<
  DashboardClockingParams,
  DashboardClockingRoute.ClockingHome
>['navigation'];

/** What there is to do, list by list, to be ticked off during work. */
export function ClockingTaskLists({ event }: { event: ScheduleEvent }) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const navigation = useNavigation<Navigation>();
  const { taskEntries, taskLists, failure } = useEventTasks(event._id);
  if (!taskEntries.length && !failure) return null;

  const openInfo = (taskEntryId: string, eventId: string) =>
    navigation.navigate(DashboardClockingRoute.ClockingTaskInfo, { taskEntryId, eventId });
  return (
    <View>
      <Text role="heading" size={16} weight="bold" style={styles.title}>
        {t('event:manageShift.tasks', { count: event.tasks?.length ?? 0 })}
      </Text>
      {failure && <NotLoadedRow {...failure} />}
      {listTasks(taskEntries, taskLists).map(({ list, entries, completed, total, isOpen }) => (
        <Accordion
          key={list?._id ?? ''}
          condensed
          defaultOpened={isOpen}
          headerContent={
            <View style={styles.header}>
              <Text weight="semiBold" numberOfLines={list ? 1 : 2} style={styles.name}>
                {list ? nameOf(list) : t('event:detail.tasks.otherTasks')}
              </Text>
              <View
                style={[
                  styles.count,
                  { backgroundColor: completed === total ? success[500] : grey[100] },
                ]}
              >
                <Text size={12} weight="bold" color={black}>
                  {`${completed}/${total}`}
                </Text>
              </View>
            </View>
          }
        >
          {entries.map((entry) => (
            <TaskEntryItem
              key={entry._id}
              event={event}
              taskEntry={entry}
              handleInfoPress={openInfo}
            />
          ))}
        </Accordion>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingBottom: 12, borderBottomWidth: 1, borderColor: grey[200] },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  count: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 10 },
});
