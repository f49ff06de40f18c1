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

type Days = { from: DateTime; to: DateTime };

/** The member's own shifts for a month, and further on request. */
export function DashboardPlanningScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { formatDate } = useLocalization();
  const today = useToday();
  const [{ from, to }, setDays] = useState<Days>({ from: today, to: today.plus({ months: 1 }) });
  const { events, isLoadingEvents, read } = useEventsPlanning(from, to);

  const further = (key: 'displayFrom' | 'displayTo', day: DateTime, days: Days) => (
    <View style={styles.further}>
      <Button color="tonal" loading={isLoadingEvents} onPress={() => setDays(days)}>
        {t(`dashboard:planning.${key}`, { date: formatDate(day, dateFormats.mediumWithWeekday) })}
      </Button>
    </View>
  );
  const earlier = from.minus({ weeks: 1 });
  const later = to.plus({ weeks: 1 });
  const showLater = further('displayTo', later, { from, to: later });
  return (
    <Screen>
      <EventDaysList
        events={events}
        read={read}
        onPress={({ _id: eventId }) => navigate(MainNavigatorRoute.EventDetail, { eventId })}
        header={further('displayFrom', earlier, { from: earlier, to })}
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
