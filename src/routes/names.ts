/**
 * Gathers the route names of several navigators as plain string enums, without parameter types or
 * imports, so using a name from here loads no other module. Several of these enums also stand
 * beside the parameters of their screens, such as `MainNavigatorRoute` in `main.ts`, with the same
 * strings. React Navigation matches screens by string, so a value changed in one place must change
 * in the other, or a call names a screen that no navigator has registered.
 */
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

/**
 * Tabs sit one level below `MainNavigatorRoute.Main`, so from outside a tab is named as the
 * `screen` of that route.
 */
export enum MainTabBarRoute {
  Dashboard = 'Dashboard',
  Schedule = 'Schedule',
  Notifications = 'Notifications',
  Chat = 'Chat',
  Settings = 'Settings',
}

export enum ChatScreenRoute {
  Room = 'ChatRoom',
  RoomList = 'ChatRoomList',
  RoomInfo = 'ChatRoomInfo',
  Manage = 'ChatManage',
  MembersViewedList = 'ChatMembersViewedList',
  MembersList = 'ChatMembersList',
}

/**
 * `List` has the same string as `AvailabilityModalRoute.List`, so the stack in which it is used
 * decides which screen opens.
 */
export enum AvailabilityApprovalListModalRoute {
  List = 'AvailabilityList',
  Detail = 'AvailabilityDetail',
}

export enum AvailabilityApprovalTabRoute {
  Pending = 'AvailabilityApprovalPending',
  Approved = 'AvailabilityApprovalApproved',
  Declined = 'AvailabilityApprovalDeclined',
}

export enum SettingsRoute {
  Main = 'SettingsMain',
  Teams = 'SettingsTeams',
  Skills = 'SettingsSkills',
  Locations = 'SettingsLocations',
  RolesList = 'SettingsRolesList',
  RolesAdd = 'SettingsRolesAdd',
  RolesEdit = 'SettingsRolesEdit',
  RolesSelect = 'SettingsRolesSelect',
  Member = 'SettingsMember',
  Members = 'SettingsMembers',
  MemberTimesheet = 'SettingsMemberTimesheet',
  MemberQualification = 'SettingsMemberQualification',
  MemberExpenses = 'SettingsMemberExpenses',
  MemberExpensesDetail = 'SettingsMemberExpensesDetail',
  MemberSearch = 'SettingsMemberSearch',
  DeviceInfo = 'SettingsDeviceInfo',
  Password = 'SettingsPassword',
}

/**
 * `EventDetail` is the string 'EventDetail' here, but 'EventDetailModal' in `MainNavigatorRoute`;
 * swapping the two enums names a different screen.
 */
export enum TimesheetRoute {
  EditTimeEntry = 'EditTimeEntry',
  TimesheetPeriodListView = 'TimesheetPeriodListView',
  TimesheetPeriodView = 'TimesheetPeriodView',
  TimesheetWeekView = 'TimesheetWeekView',
  AddTimeEntry = 'AddTimeEntry',
  Timesheet = 'Timesheet',
  EventDetail = 'EventDetail',
}

/**
 * Some strings are shorter than their member names: `ForgotPassword` is 'Forgot' and
 * `ResetPassword` is 'Reset', so a literal typed from the member name matches nothing.
 */
export enum LoginRoute {
  Login = 'Login',
  ForgotPassword = 'Forgot',
  ResetPassword = 'Reset',
  Join = 'Join',
  CreateAccount = 'CreateAccount',
  NewPassword = 'NewPassword',
  Enterprise = 'Enterprise',
  JoinEnterprise = 'JoinEnterprise',
}

export enum AvailabilityModalRoute {
  List = 'AvailabilityList',
}

export enum NotificationsScreenRoute {
  List = 'NotificationsList',
}
