import { useNavigation } from '@react-navigation/native';
import { DashboardRangeSelector } from '@/features/home/dashboard/DashboardRangeSelector';
import { useDashboardEmployeeData } from '@/features/home/dashboard/useDashboardData';
import { DashboardScrollView } from '@/features/home/today/DashboardScrollView';
import { DashboardTileGrid } from '@/features/home/today/DashboardTileGrid';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { MainNavigatorRoute } from '@/routes/main';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { DashboardEmployeeTile } from './DashboardEmployeeTile';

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

  const openList = (filter: EventStats, swapRedirect?: true) => () =>
    navigate(MainNavigatorRoute.DashboardEventList, { filter, nbOfDays: range, swapRedirect });
  return (
    <DashboardScrollView read={read}>
      <WeekHoursCard
        title={t('dashboard:seeMySchedule')}
        thisWeek={data?.thisWeekWorkingHours}
        nextWeek={data?.nextWeekWorkingHours}
        onPress={() => navigate(MainNavigatorRoute.DashboardPlanning)}
      />
      <DashboardRangeSelector range={range} onRangeSelected={updateWorkspace} />
      <DashboardTileGrid>
        <DashboardEmployeeTile
          title={t('dashboard:openShifts')}
          icon="custom/assignment-open"
          count={data?.openShiftInvitations}
          newCount={data?.newOpenShiftInvitations}
          onPress={openList(EventStats.UserOpenShiftInvitations)}
        />
        <DashboardEmployeeTile
          title={t('dashboard:myPendingRequests')}
          icon="custom/raised-hand-circle"
          count={data?.requests}
          notificationLevel={data?.swapRequestsNL}
          notificationIcon={data?.swapRequestsIcon}
          onPress={openList(EventStats.UserRequests, true)}
        />
        <DashboardEmployeeTile
          title={t('dashboard:replacements')}
          icon="custom/replace"
          count={data?.replacementInvitations}
          newCount={data?.newReplacementInvitations}
          onPress={openList(EventStats.UserReplacementInvitations)}
        />
        <DashboardEmployeeTile
          title={t('dashboard:swap')}
          icon="material-community/swap-horizontal-circle-outline"
          count={data?.swapInvitations}
          newCount={data?.newSwapInvitations}
          onPress={openList(EventStats.UserSwapInvitations, true)}
        />
        <DashboardEmployeeTile
          title={t('dashboard:myLeaveRequests')}
          icon="material/beach-access"
          count={data?.vacationRequests ?? 0}
          onPress={() => navigate(MainNavigatorRoute.LeaveRequestList, { forMemberId })}
        />
        <DashboardEmployeeTile
          title={t('dashboard:announce')}
          icon="custom/campaign"
          count={data?.announcements}
          newCount={data?.newAnnouncements}
          onPress={() => navigate(MainNavigatorRoute.Announcement)}
        />
        <DashboardEmployeeTile
          title={t('dashboard:myAvailability')}
          icon="material-community/calendar-check-outline"
          onPress={() => navigate(MainNavigatorRoute.Availability, { forMemberId })}
        />
        {showTimesheets && (
          <DashboardEmployeeTile
            title={t('dashboard:myTimesheet')}
            icon="material/pending-actions"
            onPress={() => navigate(MainNavigatorRoute.TimesheetList)}
          />
        )}
      </DashboardTileGrid>
    </DashboardScrollView>
  );
}
