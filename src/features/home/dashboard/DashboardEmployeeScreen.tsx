import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { DashboardRangeSelector } from '../scope/DashboardRangeSelector';
import { LazyDashboardPlanning } from '../mySchedule/LazyDashboardPlanning';
import { useDashboardEmployeeData } from './useDashboardData';
import { DashboardScrollView } from './DashboardScrollView';
import { DashboardTile } from './DashboardTile';
import { DashboardTileGrid } from './DashboardTileGrid';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { NotificationIcon } from '@/model/organisation/NotificationLevel';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { MainNavigatorRoute } from '@/routes/main';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';

import { useLastKnown } from '@/ui/useLastKnown';
import { WeekHoursCard } from './WeekHoursCard';

/** The first screen of who leads nobody: the next shift, the hours, and what waits for an answer. */
export function DashboardEmployeeScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { dashboardEmployeeData: data, read } = useDashboardEmployeeData();
  const range = useWorkspaceContext(({ dashboardView }) => dashboardView.timeRange);
  const updateWorkspace = useWorkspaceContext((workspace) => workspace.updateWorkspace);
  const { showTimesheets } = useGroupModulesContext();
  const forMemberId = useCurrentMember()?._id ?? '';

  const { error } = read;
  const hasRequestNews = !!data?.swapRequestsNL && data.swapRequestsIcon !== NotificationIcon.NONE;
  // Another period has the same weeks.
  const hours = useLastKnown(data);
  const hasHours = !!hours;
  useEffect(() => {
    if (hasHours) void LazyDashboardPlanning.prepare();
  }, [hasHours]);

  const openList = (filter: EventStats, swapRedirect?: true) => () =>
    navigate(MainNavigatorRoute.DashboardEventList, { filter, nbOfDays: range, swapRedirect });
  return (
    <DashboardScrollView read={read}>
      <WeekHoursCard
        title={t('dashboard:seeMySchedule')}
        thisWeek={hours?.thisWeekWorkingHours}
        nextWeek={hours?.nextWeekWorkingHours}
        isUnknown={!!error && !hours}
        onPress={() => navigate(MainNavigatorRoute.DashboardPlanning)}
      />
      <DashboardRangeSelector range={range} onRangeSelected={updateWorkspace} />
      <DashboardTileGrid>
        <DashboardTile
          title={t('dashboard:openShifts')}
          icon="custom/assignment-open"
          count={data?.openShiftInvitations}
          newCount={data?.newOpenShiftInvitations}
          error={error}
          onPress={openList(EventStats.UserOpenShiftInvitations)}
        />
        <DashboardTile
          title={t('dashboard:myPendingRequests')}
          icon="custom/raised-hand-circle"
          count={data?.requests}
          levels={hasRequestNews ? [data.swapRequestsNL] : []}
          error={error}
          onPress={openList(EventStats.UserRequests, true)}
        />
        <DashboardTile
          title={t('dashboard:replacements')}
          icon="custom/replace"
          count={data?.replacementInvitations}
          newCount={data?.newReplacementInvitations}
          error={error}
          onPress={openList(EventStats.UserReplacementInvitations)}
        />
        <DashboardTile
          title={t('dashboard:swap')}
          icon="material-community/swap-horizontal-circle-outline"
          count={data?.swapInvitations}
          newCount={data?.newSwapInvitations}
          error={error}
          onPress={openList(EventStats.UserSwapInvitations, true)}
        />
        <DashboardTile
          title={t('dashboard:myLeaveRequests')}
          icon="material/beach-access"
          count={data?.vacationRequests ?? (error ? undefined : 0)}
          error={error}
          onPress={() => navigate(MainNavigatorRoute.LeaveRequestList, { forMemberId })}
        />
        <DashboardTile
          title={t('dashboard:announce')}
          icon="custom/campaign"
          count={data?.announcements}
          newCount={data?.newAnnouncements}
          error={error}
          onPress={() => navigate(MainNavigatorRoute.Announcement)}
        />
        <DashboardTile
          title={t('dashboard:myAvailability')}
          icon="material-community/calendar-check-outline"
          onPress={() => navigate(MainNavigatorRoute.Availability, { forMemberId })}
        />
        {showTimesheets && (
          <DashboardTile
            title={t('dashboard:myTimesheet')}
            icon="material/pending-actions"
            onPress={() => navigate(MainNavigatorRoute.TimesheetList)}
          />
        )}
      </DashboardTileGrid>
    </DashboardScrollView>
  );
}
