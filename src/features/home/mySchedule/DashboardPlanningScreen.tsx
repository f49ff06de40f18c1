import { useNavigation } from '@react-navigation/native';
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventDaysList } from '@/features/shifts/card/EventDaysList';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { MainNavigatorRoute } from '@/routes/main';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/display/EmptyState';
import { Screen } from '@/ui/Screen';
import { useToday } from '@/ui/useNow';
import { useEventsPlanning } from './useEventsPlanning';

/** How many weeks are shown beside the month that begins today. */
type Weeks = { earlier: number; later: number };

/** The member's own shifts for a month, and further on request. */
export function DashboardPlanningScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { formatDate } = useLocalization();
  // Who looks at it again after a night begins with the new day.
  const today = useToday();
  const [weeks, setWeeks] = useState<Weeks>({ earlier: 0, later: 0 });
  const from = today.minus({ weeks: weeks.earlier });
  const to = today.plus({ months: 1, weeks: weeks.later });
  const { events, isLoadingEvents, read } = useEventsPlanning(from, to);

  const further = (key: 'displayFrom' | 'displayTo', day: DateTime, next: Partial<Weeks>) => (
    <View style={styles.further}>
      <Button
        color="tonal"
        loading={isLoadingEvents}
        onPress={() => setWeeks({ ...weeks, ...next })}
      >
        {t(`dashboard:planning.${key}`, { date: formatDate(day, dateFormats.mediumWithWeekday) })}
      </Button>
    </View>
  );
  const showLater = further('displayTo', to.plus({ weeks: 1 }), { later: weeks.later + 1 });
  return (
    <Screen>
      <EventDaysList
        events={events}
        read={read}
        onPress={({ _id: eventId }) => navigate(MainNavigatorRoute.EventDetail, { eventId })}
        header={further('displayFrom', from.minus({ weeks: 1 }), { earlier: weeks.earlier + 1 })}
        footer={showLater}
        empty={
          <>
            <EmptyState
              stats="planning"
              title={t('dashboard:listEmptyState.planning')}
              subtitle={t('dashboard:listEmptyState.planningSubtitle')}
            />
            {showLater}
          </>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  further: { padding: 16 },
});
