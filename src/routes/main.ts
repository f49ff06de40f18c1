import type { NavigatorScreenParams, ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type {
  AvailabilityApprovalListParams,
  AvailabilityModalRoute,
  AvailabilityParams,
  OfLeaveRequest,
  OfMember,
  ToRequestLeave,
} from './availability';
import type { TimesheetParams } from './clocking';
import type {
  DashboardParams,
  NotificationsParams,
  OfFigure,
  OfFilters,
  OfPeriod,
  ScheduleParams,
} from './home';
import type { AnnouncementParams, ChatParams } from './messaging';
import type { SettingsParams, ToDeactivate } from './people';
import type { EventManageParams } from './shiftEditor';
import type { EventDetailParams, OfShift } from './shifts';
import type { OfCandidate, OfReplacement } from './staffing';

/** The tabs, and the screens that slide up above them. */
export enum MainNavigatorRoute {
  Main = 'Main',
  EventDetail = 'EventDetailModal',
  EventAnswers = 'EventAnswersModal',
  EventManage = 'EventManageModal',
  Replacement = 'ReplacementModal',
  Timer = 'TimerModal',
  DashboardEventList = 'DashboardEventListModal',
  DashboardPlanning = 'DashboardPlanningModal',
  DashboardEventRecurring = 'DashboardEventRecurringModal',
  ExpensesCreate = 'ExpensesModal',
  TimesheetCreate = 'TimesheetModal',
  TimesheetList = 'MyTimesheetModal',
  Clocking = 'ClockingFromPunchModal',
  ClockingAdjust = 'ClockingAdjustModal',
  ClockingCustomForm = 'ClockingCustomForm',
  Announcement = 'AnnouncementModal',
  LeaveRequestList = 'LeaveRequestListModal',
  LeaveRequestCreate = 'LeaveRequestCreateModal',
  LeaveRequestDetail = 'LeaveRequestDetail',
  Filters = 'FiltersNavigator',
  Availability = 'Availability',
  AvailabilityList = 'AvailabilitiesApprovalListModal',
  TipsAndTricks = 'TipsAndTricksModal',
  Support = 'SupportModal',
  Deactivation = 'Deactivation',
  CandidateModal = 'CandidateModal',
  CandidateListModal = 'CandidateListModal',
  SwapRequest = 'SwapRequestModal',
  SwapRequestApprove = 'SwapRequestApproveModal',
  SwapRequestFinalChoice = 'SwapRequestFinalChoiceModal',
}

export enum MainTabBarRoute {
  Dashboard = 'Dashboard',
  Schedule = 'Schedule',
  Notifications = 'Notifications',
  Chat = 'Chat',
  Settings = 'Settings',
}

/** Opens a navigator on its first screen, or on the one that is named. */
type Opening<Params extends object> = NavigatorScreenParams<Params> | undefined;

export type MainTabBarParams = {
  [MainTabBarRoute.Dashboard]: Opening<DashboardParams>;
  [MainTabBarRoute.Schedule]: Opening<ScheduleParams>;
  [MainTabBarRoute.Notifications]: Opening<NotificationsParams>;
  [MainTabBarRoute.Chat]: Opening<ChatParams>;
  [MainTabBarRoute.Settings]: Opening<SettingsParams>;
};

/** `EventAnswers` and `ClockingCustomForm` have no screen here: they stand in stacks of their own. */
export type MainParams = {
  [MainNavigatorRoute.Main]: Opening<MainTabBarParams>;
  [MainNavigatorRoute.EventDetail]: OfShift | NavigatorScreenParams<EventDetailParams>;
  /** A shift to edit, or the first screen with what a new one starts from. */
  [MainNavigatorRoute.EventManage]: OfShift | NavigatorScreenParams<EventManageParams>;
  [MainNavigatorRoute.Replacement]: OfReplacement;
  [MainNavigatorRoute.Timer]: undefined;
  [MainNavigatorRoute.DashboardEventList]: OfFigure;
  [MainNavigatorRoute.DashboardPlanning]: undefined;
  [MainNavigatorRoute.DashboardEventRecurring]: OfPeriod;
  [MainNavigatorRoute.ExpensesCreate]: undefined;
  [MainNavigatorRoute.TimesheetCreate]: undefined;
  [MainNavigatorRoute.TimesheetList]: OfMember | Opening<TimesheetParams>;
  [MainNavigatorRoute.Clocking]: undefined;
  [MainNavigatorRoute.ClockingAdjust]: OfShift;
  [MainNavigatorRoute.Announcement]: Opening<AnnouncementParams>;
  [MainNavigatorRoute.LeaveRequestList]: OfMember | undefined;
  [MainNavigatorRoute.LeaveRequestCreate]: ToRequestLeave & { isCreating?: boolean };
  [MainNavigatorRoute.LeaveRequestDetail]: OfLeaveRequest;
  [MainNavigatorRoute.Filters]: OfFilters;
  /** The parameters of any of its screens, or one that is named with its own. */
  [MainNavigatorRoute.Availability]:
    AvailabilityParams[AvailabilityModalRoute.Manage] | NavigatorScreenParams<AvailabilityParams>;
  [MainNavigatorRoute.AvailabilityList]: Opening<AvailabilityApprovalListParams>;
  [MainNavigatorRoute.TipsAndTricks]: undefined;
  [MainNavigatorRoute.Support]: undefined;
  [MainNavigatorRoute.Deactivation]: ToDeactivate;
  [MainNavigatorRoute.CandidateModal]: OfCandidate;
  [MainNavigatorRoute.CandidateListModal]: undefined;
  [MainNavigatorRoute.SwapRequest]: OfShift;
  [MainNavigatorRoute.SwapRequestApprove]: OfShift;
  [MainNavigatorRoute.SwapRequestFinalChoice]: OfShift;
};

/**
 * What a screen below the tabs or in a stack above them is given. It navigates in its own stack, to all
 * screens above the tabs, and with `popTo(MainNavigatorRoute.Main, { screen })` to a tab.
 */
export type ScreenProps<Params extends ParamListBase, Name extends keyof Params & string> = {
  route: RouteProp<Params, Name>;
  navigation: NativeStackNavigationProp<Params & MainParams, Name>;
};

declare global {
  namespace ReactNavigation {
    // `useNavigation()` knows these routes wherever it is called.
    interface RootParamList extends MainParams {}
  }
}
