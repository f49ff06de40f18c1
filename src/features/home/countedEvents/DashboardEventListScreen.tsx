import { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventDaysList } from '@/features/shifts/card/EventDaysList';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { DashboardEventListNavigatorRoute, DashboardEventListParams } from '@/routes/home';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { DaysFilterOptions } from '@/session/company/Workspace';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/display/EmptyState';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { SettingsButton } from '@/ui/header/SettingsButton';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/useNow';
import { DashboardSettingsSheet } from '../scope/DashboardSettingsSheet';
import { findSwapScreen } from './findSwapScreen';
import { isPastStats, useEventsByStats } from './useEventsByStats';

const { grey } = theme.colors;

/** The shifts that one figure of the dashboard counts. */
export function DashboardEventListScreen({
  route: { params },
  navigation,
}: ScreenProps<DashboardEventListParams, DashboardEventListNavigatorRoute.List>) {
  const { filter, nbOfDays = DaysFilterOptions.WEEK, swapRedirect } = params;
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const member = useCurrentMember();
  const timeRange = useWorkspaceContext(({ dashboardView }) => dashboardView.timeRange);
  const today = useToday();
  const [farDay, setFarDay] = useState<DateTime>();
  const { events, fromDate, toDate, read } = useEventsByStats(filter, farDay);
  const isPast = isPastStats(filter);

  const open = (event: ScheduleEvent) => {
    const { EventDetail } = MainNavigatorRoute;
    const screen = swapRedirect && member ? findSwapScreen(event, member) : EventDetail;
    navigation.navigate(screen, { eventId: event._id });
  };
  const further = isPast
    ? DateTime.min(fromDate, today.minus({ days: nbOfDays })).minus({ months: 1 })
    : DateTime.max(toDate, today.plus({ days: nbOfDays })).plus({ months: 1 });
  const date = formatDate(further);
  const loadFurther = timeRange !== DaysFilterOptions.CUSTOM && (
    <View style={styles.further}>
      <Button
        color="tonal"
        loading={!read.answeredAt && !read.error}
        onPress={() => setFarDay(further)}
      >
        {isPast ? t('common:loadSince', { date }) : t('common:loadUntil', { date })}
      </Button>
    </View>
  );
  const nameOf = (day: DateTime) => formatDate(day, dateFormats.mediumWithWeekday);
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          title: t(`dashboard:list.${filter}` as TextKey),
          headerRight: () => <SettingsButton Sheet={DashboardSettingsSheet} />,
        }}
      />
      <Text weight="medium" color={grey[800]} style={styles.period}>
        {`${nameOf(fromDate)} - ${nameOf(toDate)}`}
      </Text>
      <EventDaysList
        events={events}
        latestFirst={isPast}
        read={read}
        onPress={open}
        footer={loadFurther || undefined}
        empty={
          <>
            <EmptyState stats={filter} />
            {loadFurther}
          </>
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  period: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    textAlign: 'center',
    backgroundColor: grey[100],
  },
  further: { padding: 16 },
});
