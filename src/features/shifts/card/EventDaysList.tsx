import type { DateTime } from 'luxon';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { groupByAnchorDay } from '@/model/scheduling/event/groupByAnchorDay';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { LongList, type LongListProps } from '@/ui/list/LongList';
import { LazyEventDetailScreen } from '../detail/LazyEventDetailScreen';
import { DayHeading } from './DayHeading';
import { EventCard } from './EventCard';

type Event = ScheduleEventWithRelations;
type Row = { day: DateTime; event?: Event };

interface Props extends Pick<LongListProps<Row>, 'read' | 'header' | 'footer' | 'empty'> {
  events: Event[] | undefined;
  /** What is over is read backwards. */
  latestFirst?: boolean;
  onPress: (event: Event) => void;
}

/** Shifts under the days on which the member likes them to be shown. */
export function EventDaysList({ events, latestFirst, onPress, ...list }: Props) {
  const { formatDate } = useLocalization();
  const display = useWorkspaceContext(
    ({ scheduleView }) => scheduleView.settings.nightShiftsDisplayedOn,
  );
  useEffect(() => void LazyEventDetailScreen.prepare(), []);
  const days = events && groupByAnchorDay(events, display);
  if (latestFirst) days?.reverse();
  return (
    <LongList
      {...list}
      data={days?.flatMap(({ day, events: ofDay }): Row[] => [
        { day },
        ...ofDay.map((event) => ({ day, event })),
      ])}
      keyOf={({ day, event }) => event?._id ?? `${day.toMillis()}`}
      typeOf={({ event }) => (event ? 'event' : 'day')}
      renderRow={({ day, event }) =>
        event ? (
          <View style={styles.card}>
            <EventCard event={event} date={day} onPress={onPress} />
          </View>
        ) : (
          <DayHeading>{formatDate(day, dateFormats.mediumWithWeekday)}</DayHeading>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 10 },
});
