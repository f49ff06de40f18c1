import { useNavigation } from '@react-navigation/native';
import type { TextKey } from '@/i18n/TextKey';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import { EventType } from '@/model/scheduling/event/EventType';
import { MainNavigatorRoute } from '@/routes/main';
import { EventManageModalRoute } from '@/routes/shiftEditor';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { useScheduleContext } from '../schedule/ScheduleContext';

export type QuickAction = { label: TextKey; icon: string; open: () => void };

/** What the member may make from anywhere. */
export function useQuickActions(): QuickAction[] {
  const { navigate } = useNavigation();
  const rights = useUserPermissionSettings();
  const { showTimesheets, showExpenses } = useGroupModulesContext();
  const { supportedEventTypes = [] } = useCurrentGroup() ?? {};
  const { _id: forMemberId } = useCurrentMember() ?? {};
  const { selectedDate: initialDate } = useScheduleContext();

  const canCreate = (resource: keyof typeof rights) =>
    rights[resource].manager.canCreate || rights[resource].employee.canCreate;
  const canCreateEvent = (type: EventType) =>
    canCreate('shiftPermissionSettings') && supportedEventTypes.includes(type);
  const createEvent = (isReplacement?: true) =>
    navigate(MainNavigatorRoute.EventManage, {
      screen: EventManageModalRoute.Manage,
      params: { initialDate, isReplacement },
    });

  const actions: (QuickAction & { isOffered: boolean })[] = [
    {
      label: 'dashboard:fab.createShift',
      icon: 'material-community/calendar-outline',
      isOffered: canCreateEvent(EventType.Shift),
      open: () => createEvent(),
    },
    {
      label: 'dashboard:fab.createReplacement',
      icon: 'custom/replace',
      isOffered: canCreateEvent(EventType.Replacement),
      open: () => createEvent(true),
    },
    {
      label: 'dashboard:fab.addTimeEntry',
      icon: 'material/schedule',
      isOffered: canCreate('timeEntryPermissionSettings') && showTimesheets,
      open: () => navigate(MainNavigatorRoute.TimesheetCreate),
    },
    {
      label: 'dashboard:fab.addExpense',
      icon: 'custom/monetization',
      isOffered: showExpenses,
      open: () => navigate(MainNavigatorRoute.ExpensesCreate),
    },
    {
      label: 'dashboard:fab.addLeaveRequest',
      icon: 'material/beach-access',
      isOffered: canCreate('leaveRequestPermissionSettings'),
      open: () =>
        navigate(MainNavigatorRoute.LeaveRequestCreate, { forMemberId, isCreating: true }),
    },
    {
      label: 'dashboard:fab.updateAvailability',
      icon: 'material-community/calendar-check-outline',
      isOffered: true,
      open: () => navigate(MainNavigatorRoute.Availability, { forMemberId }),
    },
  ];
  return actions.filter(({ isOffered }) => isOffered);
}
