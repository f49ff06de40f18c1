import { useNavigation } from '@react-navigation/native';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventCard } from '@/features/shifts/card/EventCard';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { groupByAnchorDay } from '@/model/scheduling/event/groupByAnchorDay';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { MainNavigatorRoute } from '@/routes/main';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/display/EmptyState';
import { LongList } from '@/ui/list/LongList';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useEventsPlanning } from './useEventsPlanning';

const { grey, white } = theme.colors;

type Row =
  | { type: 'day'; day: DateTime }
  | { type: 'event'; day: DateTime; event: ScheduleEventWithRelations };

const openingDays = () => {
  const now = DateTime.local();
  return { from: now.startOf('day'), to: now.plus({ months: 1 }).endOf('day') };
};

/** The member's own shifts, day by day. */
export function DashboardPlanningScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { formatDate } = useLocalization();
  const display = useWorkspaceContext(
    ({ scheduleView }) => scheduleView.settings.nightShiftsDisplayedOn,
  );
  const [{ from, to }, setDays] = useState(openingDays);
  const { events, isLoadingEvents, read } = useEventsPlanning(from, to);
  const rows =
    events &&
    groupByAnchorDay(events, display).flatMap(({ day, events: ofDay }): Row[] => [
      { type: 'day', day },
      ...ofDay.map((event) => ({ type: 'event' as const, day, event })),
    ]);

  const nameOf = (day: DateTime) => formatDate(day, dateFormats.mediumWithWeekday);
  const earlier = from.minus({ weeks: 1 });
  const later = to.plus({ weeks: 1 });
  const further = (
    <View style={styles.further}>
      <Button color="tonal" loading={isLoadingEvents} onPress={() => setDays({ from, to: later })}>
        {t('dashboard:planning.displayTo', { date: nameOf(later) })}
      </Button>
    </View>
  );
  return (
    <View style={styles.screen}>
      <LongList
        data={rows}
        read={read}
        keyOf={(row) => (row.type === 'day' ? `${row.day.toMillis()}` : row.event._id)}
        typeOf={({ type }) => type}
        renderRow={(row) =>
          row.type === 'day' ? (
            <Text role="heading" aria-level={2} weight="semiBold" style={styles.day}>
              {nameOf(row.day)}
            </Text>
          ) : (
            <EventCard
              event={row.event}
              date={row.day}
              style={styles.card}
              onPress={({ _id: eventId }) => navigate(MainNavigatorRoute.EventDetail, { eventId })}
            />
          )
        }
        header={
          <View style={styles.further}>
            <Button
              color="tonal"
              loading={isLoadingEvents}
              onPress={() => setDays({ from: earlier, to })}
            >
              {t('dashboard:planning.displayFrom', { date: nameOf(earlier) })}
            </Button>
          </View>
        }
        footer={further}
        empty={
          <>
            <EmptyState
              stats="planning"
              title={t('dashboard:listEmptyState.planning')}
              subtitle={t('dashboard:listEmptyState.planningSubtitle')}
            />
            {further}
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  further: { padding: 16 },
  day: { marginHorizontal: 16, marginTop: 8, marginBottom: 10, color: grey[700] },
  card: { marginHorizontal: 16, marginBottom: 10 },
});
