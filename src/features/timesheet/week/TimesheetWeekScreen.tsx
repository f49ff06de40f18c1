import type { ReactElement } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import type {
  TimesheetByDayEvent,
  TimesheetByWeek,
} from '@/model/scheduling/timesheet/TimesheetByPeriod';
import { formatDateSpan } from '@/model/time/shortFormats';
import { type TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { usePermissions } from '@/session/company/usePermissions';
import { usePermissionSettingTeamIds } from '@/session/company/usePermissionSettingTeamIds';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { EmptyView } from '@/ui/display/EmptyView';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { LongList } from '@/ui/list/LongList';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { canEditTimeEntry } from '../entry/canEditTimeEntry';
import { chooseDay } from '../entry/chooseDay';
import { TimesheetTotalsFooter } from '../totals/TimesheetTotalsFooter';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useTimesheetByPeriod } from '../useTimesheetByPeriod';
import { DaySectionHeader, DayTotals } from './DayRows';
import { TimesheetEventRow } from './TimesheetEventRow';
import { WeeklyPremiumsTable } from './WeeklyPremiumsTable';

type Props = ScreenProps<TimesheetParams, TimesheetRoute.TimesheetWeekView>;

type Row = { key: string; type: string; content: ReactElement };

/** Each day with its shifts, what was spent and what it adds up to. */
const listDays = (
  { daysInOrder }: TimesheetByWeek,
  renderEvent: (event: TimesheetByDayEvent) => ReactElement,
): Row[] =>
  daysInOrder.flatMap(([key, day]) => [
    { key, type: 'day', content: <DaySectionHeader day={day} /> },
    ...day.events.map((event) => ({
      key: `${key} ${event._id}`,
      type: 'event',
      content: renderEvent(event),
    })),
    { key: `${key} total`, type: 'total', content: <DayTotals day={day} /> },
  ]);

/** A week of the member's timesheet. */
export function TimesheetWeekScreen({ navigation, route }: Props) {
  const { fromDate, toDate, weekTs } = route.params;
  const { t } = useTranslation();
  const readTime = useCompanyTime();
  const { showActionSheet } = useActionSheet();
  const { timesheetByPeriod: timesheet, read } = useTimesheetByPeriod(fromDate, toDate);
  const memberId = useCurrentMember()?._id;
  const { getHasPermission } = usePermissions();
  const { data: approvalTeamIds } = usePermissionSettingTeamIds('timeEntryApproval', false);
  const week = timesheet?.weeks[weekTs];
  const { manager, employee } = useUserPermissionSettings().timeEntryPermissionSettings;
  const { showTimesheets, isLoadingGroupModules } = useGroupModulesContext();
  const canCreate =
    (manager.canCreate || employee.canCreate) && showTimesheets && !isLoadingGroupModules;

  const create = () => {
    const period = { from: fromDate.toMillis(), to: toDate.toMillis() };
    navigation.navigate(TimesheetRoute.AddTimeEntry, {
      fromDate: chooseDay(Date.now(), period, week),
    });
  };
  const open = (event: TimesheetByDayEvent) => {
    const { _id: eventId, teamId } = event;
    const showShift = () => navigation.navigate(MainNavigatorRoute.EventDetail, { eventId });
    const isManager = getHasPermission(PermissionCode.EDIT, ResourceTypeCode.TIMESHEET, undefined, [
      teamId,
    ]);
    if (!canEditTimeEntry(event, { memberId, isManager, approvalTeamIds })) return showShift();
    return showActionSheet({
      options: [
        {
          text: t('common:actionsheet.editTimeEntry'),
          handler: () =>
            navigation.navigate(TimesheetRoute.EditTimeEntry, { eventId, fromDate, toDate }),
        },
        { text: t('common:actionsheet.seeShift'), handler: showShift },
        { text: t('common:actionsheet.cancel'), cancelOption: true },
      ],
    });
  };
  const premiums = week?.weeklyAdhocPremiums ?? [];
  return (
    <Screen backgroundColor={theme.colors.grey[100]}>
      <NavigationOptions
        navigationOptions={{
          title: week ? formatDateSpan(readTime(week.from), readTime(week.to)) : '',
          headerRight: ({ tintColor }) =>
            canCreate ? (
              <IconButton
                icon="material-community/plus"
                label={t('timesheet:title')}
                color={tintColor}
                onPress={create}
              />
            ) : undefined,
        }}
      />
      <LongList
        data={
          timesheet &&
          (week
            ? listDays(week, (event) => (
                <TimesheetEventRow event={event} onPress={() => open(event)} />
              ))
            : [])
        }
        read={read}
        keyOf={({ key }) => key}
        typeOf={({ type }) => type}
        renderRow={({ content }) => content}
        footer={premiums.length > 0 ? <WeeklyPremiumsTable entries={premiums} /> : undefined}
        empty={<EmptyView text={t('timesheet:list.emptyView')} />}
      />
      {week && <TimesheetTotalsFooter timesheet={week} />}
    </Screen>
  );
}
