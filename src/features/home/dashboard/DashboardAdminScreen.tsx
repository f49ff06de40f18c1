import { useNavigation } from '@react-navigation/native';
import { NotificationLevel } from '@/model/organisation/NotificationLevel';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { MainNavigatorRoute } from '@/routes/main';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { useOpenEventList } from '../countedEvents/useOpenEventList';
import { DashboardRangeSelector } from '../scope/DashboardRangeSelector';
import { DashboardScrollView } from './DashboardScrollView';
import { DashboardTileGrid, type Tile } from './DashboardTileGrid';
import { useDashboardData, useDashboardPastData } from './useDashboardData';

/** The first screen of those who lead: what of the company waits for them. */
export function DashboardAdminScreen() {
  const { navigate } = useNavigation();
  const openList = useOpenEventList();
  const { dashboardData: data, read } = useDashboardData();
  const { dashboardPastData: past, read: pastRead } = useDashboardPastData();
  const { timeRange, settings } = useWorkspaceContext(({ dashboardView }) => dashboardView);
  const { showTasksModule, showQualifications, isLoadingGroupModules } = useGroupModulesContext();
  const { clockingEnabled, hasJobPortal } = useGroupSettings();

  const drafts = (count = 0) => (settings.showDrafts ? count : undefined);
  const tiles: Tile[] = [
    {
      title: 'dashboard:openShifts',
      icon: 'custom/assignment-open',
      count: data?.unfilledShifts,
      draftCount: drafts(data?.draftUnfilledShifts),
      levels: [data?.unfilledShiftsNL],
      onPress: openList(EventStats.UnfilledShifts),
    },
    {
      title: 'dashboard:replacements',
      icon: 'custom/replace',
      count: data?.getRequestsCount(),
      draftCount: drafts(data?.getDraftRequestsCount()),
      levels: [data?.getRequestsNotificationLevel()],
      onPress: openList(EventStats.ReplacementAndSwapRequests),
    },
    {
      title: 'dashboard:list.eventAssignmentsToApprove',
      icon: 'custom/raised-hand-circle',
      count: data?.eventAssignmentsToApprove,
      levels: [data?.eventAssignmentsToApproveNL],
      onPress: openList(EventStats.EventAssignmentsToApprove),
    },
    {
      title: 'dashboard:list.marketEventAssignmentsToApprove',
      icon: 'custom/raised-hand-circle',
      isShown: hasJobPortal,
      count: data?.marketEventAssignmentsToApprove,
      levels: [data?.marketEventAssignmentsToApproveNL],
      onPress: openList(EventStats.MarketEventAssignmentsToApprove),
    },
    {
      title: 'dashboard:requestsToApprove',
      icon: 'material-community/inbox-outline',
      count: data?.getRequestsToApproveCount(),
      levels: [data?.getRequestsToApproveNotificationLevel()],
      onPress: openList(EventStats.ReplacementAndSwapRequestsToApprove, true),
    },
    {
      title: 'dashboard:leaveRequestToApprove',
      icon: 'material/beach-access',
      count: data?.vacationRequests,
      levels: [data?.vacationRequestsNL],
      onPress: () => navigate(MainNavigatorRoute.LeaveRequestList),
    },
    {
      title: 'dashboard:availabilityToApprove',
      icon: 'material-community/calendar-check-outline',
      count: data?.availabilityRequests,
      levels: [data?.availabilityRequestsNL],
      onPress: () => navigate(MainNavigatorRoute.AvailabilityList),
    },
    {
      title: 'dashboard:recuringShifts',
      icon: 'custom/event-repeat',
      count: data?.eventsRecExpireSoon,
      draftCount: drafts(data?.draftEventsRecExpireSoon),
      levels: [data?.eventsRecExpireSoonNL],
      onPress: () => navigate(MainNavigatorRoute.DashboardEventRecurring, { nbOfDays: timeRange }),
    },
    {
      title: 'dashboard:incompleteTasks',
      icon: 'material-community/list-status',
      isShown: showTasksModule,
      read: pastRead,
      count: past?.incompleteTaskShifts,
      levels: [undefined],
      onPress: openList(EventStats.UncompletedTasks),
    },
    {
      title: 'dashboard:irregularClockingShifts',
      icon: 'material-community/clock-alert-outline',
      isShown: clockingEnabled,
      read: pastRead,
      count: past && (past.irregularClockingShifts ?? 0) + (past.absentShifts ?? 0),
      levels: [
        ...(past?.irregularClockingShifts ? [past.irregularClockingShiftsNL] : []),
        ...(past?.absentShifts ? [past.absentShiftsNL] : []),
      ],
      onPress: openList(EventStats.ClockingIssuesV2),
    },
    {
      title: 'dashboard:shiftsToApprove',
      icon: 'material/add-circle-outline',
      count: data?.shiftsToApprove,
      levels: [data?.shiftsToApproveNL],
      onPress: openList(EventStats.ShiftsToApprove),
    },
    {
      title: 'dashboard:standbyShiftsMgr',
      icon: 'material-community/phone-outline',
      count: data?.standbyShifts,
      draftCount: drafts(data?.draftStandbyShifts),
      levels: [data?.standbyShiftsNL],
      onPress: openList(EventStats.StandbyShifts),
    },
    {
      title: 'dashboard:announce',
      icon: 'custom/campaign',
      count: data?.announcements,
      newCount: data?.newAnnouncements,
      levels: [undefined],
      onPress: () => navigate(MainNavigatorRoute.Announcement),
    },
    {
      title: 'dashboard:newCandidates',
      icon: 'custom/recruitment',
      isShown: hasJobPortal,
      count: data?.newCandidates,
      levels: [NotificationLevel.LOW],
      onPress: () => navigate(MainNavigatorRoute.CandidateListModal),
    },
    {
      title: 'dashboard:missingQualifications',
      icon: 'custom/expired',
      isShown: showQualifications,
      count: data?.shiftsWithMissingQualifications,
      draftCount: drafts(data?.draftMissingQualifications),
      levels: [NotificationLevel.HIGH],
      onPress: openList(EventStats.MissingQualification),
    },
  ];
  return (
    <DashboardScrollView
      read={{
        ...read,
        // Tiles that come later would push the others away.
        isLoading: read.isLoading || isLoadingGroupModules,
        refresh: async () => {
          await Promise.all([read.refresh(), pastRead.refresh()]);
        },
      }}
    >
      <DashboardRangeSelector />
      <DashboardTileGrid tiles={tiles} read={read} />
    </DashboardScrollView>
  );
}
