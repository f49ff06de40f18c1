/*
 * Fetches the employee's figures once and shares them out: the `read` goes to the scroll view,
 * which judges loading and failure, and to the tile grid, which turns it into counts and error
 * marks. The tiles are plain data, each with a title, an icon and the way a press leads. The week
 * hours take another path, through `useLastKnown`, so they stay on the card while another period
 * is loading.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { NotificationIcon } from '@/model/organisation/NotificationLevel';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { MainNavigatorRoute } from '@/routes/main';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useLastKnown } from '@/ui/useLastKnown';
import { useOpenEventList } from '../countedEvents/useOpenEventList';
import { LazyDashboardPlanning } from '../mySchedule/LazyDashboardPlanning';
import { DashboardRangeSelector } from '../scope/DashboardRangeSelector';
import { DashboardScrollView } from './DashboardScrollView';
import { DashboardTileGrid, type Tile } from './DashboardTileGrid';
import { useDashboardEmployeeData } from './useDashboardData';
import { WeekHoursCard } from './WeekHoursCard';

/** The first screen of who leads nobody: the next shift, the hours, and what waits for an answer. */
export function DashboardEmployeeScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const openList = useOpenEventList();
  const { dashboardEmployeeData: data, read } = useDashboardEmployeeData();
  const { showTimesheets } = useGroupModulesContext();
  // Leave requests and availability both get this id as a route parameter, so that they open for
  // the member who is using the app.
  const forMemberId = useCurrentMember()?._id ?? '';

  // Dots need all three: figures, a level that is set, and an icon other than NONE. The check on
  // `data` is also what lets the tile below read `data.swapRequestsNL` without a question mark.
  const hasRequestNews = !!data?.swapRequestsNL && data.swapRequestsIcon !== NotificationIcon.NONE;
  // Another period has the same weeks.
  const hours = useLastKnown(data);
  // Reduced to a boolean, so that the effect below does not run again when a refresh brings a new
  // object with new figures.
  const hasHours = !!hours;
  useEffect(() => {
    if (hasHours) void LazyDashboardPlanning.prepare();
  }, [hasHours]);

  // A count stays undefined until the figures are there; the grid then makes 0 of one that is left
  // out. So without `data` a tile shows no number, and with `data` but no `requests` it shows 0.
  // The grid also uses the title as the key, so no two tiles may share one.
  const tiles: Tile[] = [
    {
      title: 'dashboard:openShifts',
      icon: 'custom/assignment-open',
      count: data?.openShiftInvitations,
      newCount: data?.newOpenShiftInvitations,
      onPress: openList(EventStats.UserOpenShiftInvitations),
    },
    {
      title: 'dashboard:myPendingRequests',
      icon: 'custom/raised-hand-circle',
      count: data?.requests,
      levels: hasRequestNews ? [data.swapRequestsNL] : [],
      onPress: openList(EventStats.UserRequests, true),
    },
    {
      title: 'dashboard:replacements',
      icon: 'custom/replace',
      count: data?.replacementInvitations,
      newCount: data?.newReplacementInvitations,
      onPress: openList(EventStats.UserReplacementInvitations),
    },
    {
      title: 'dashboard:swap',
      icon: 'material-community/swap-horizontal-circle-outline',
      count: data?.swapInvitations,
      newCount: data?.newSwapInvitations,
      onPress: openList(EventStats.UserSwapInvitations, true),
    },
    {
      title: 'dashboard:myLeaveRequests',
      icon: 'material/beach-access',
      count: data?.vacationRequests,
      // `openList` is called during rendering and gives back the handler, while `navigate` acts at
      // once and therefore needs the arrow around it.
      onPress: () => navigate(MainNavigatorRoute.LeaveRequestList, { forMemberId }),
    },
    {
      title: 'dashboard:announce',
      icon: 'custom/campaign',
      count: data?.announcements,
      newCount: data?.newAnnouncements,
      onPress: () => navigate(MainNavigatorRoute.Announcement),
    },
    {
      title: 'dashboard:myAvailability',
      icon: 'material-community/calendar-check-outline',
      countsNothing: true,
      // Without `countsNothing` the grid would give this tile a 0 as soon as the figures arrive,
      // and its title would turn grey.
      onPress: () => navigate(MainNavigatorRoute.Availability, { forMemberId }),
    },
    {
      title: 'dashboard:myTimesheet',
      icon: 'material/pending-actions',
      isShown: showTimesheets,
      countsNothing: true,
      onPress: () => navigate(MainNavigatorRoute.TimesheetList),
    },
  ];
  return (
    <DashboardScrollView read={read}>
      <WeekHoursCard
        title={t('dashboard:seeMySchedule')}
        thisWeek={hours?.thisWeekWorkingHours}
        nextWeek={hours?.nextWeekWorkingHours}
        isUnknown={!hours}
        onPress={() => navigate(MainNavigatorRoute.DashboardPlanning)}
      />
      <DashboardRangeSelector />
      <DashboardTileGrid tiles={tiles} read={read} />
    </DashboardScrollView>
  );
}
