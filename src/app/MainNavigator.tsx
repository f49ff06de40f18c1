import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { GroupFeatureFlagsContextProvider } from '@/session/company/GroupFeatureFlagsContextProvider';
import { GroupModulesProvider } from '@/session/company/GroupModulesProvider';
import { UserPermissionSettingsProvider } from '@/session/company/UserPermissionSettingsProvider';
import { WorkspaceProvider } from '@/session/company/WorkspaceProvider';
import { useSessionInitialization } from '@/session/useSessionInitialization';
import { LazyDashboardEventList } from '@/features/home/countedEvents/LazyDashboardEventList';
import { DashboardContextProvider } from '@/features/home/scope/DashboardContext';
import { LazyDashboardPlanning } from '@/features/home/mySchedule/LazyDashboardPlanning';
import { ScheduleContextProvider } from '@/features/home/schedule/ScheduleContext';
import { Prompts } from '@/features/prompts/Prompts';
import { EventCommandProvider } from '@/features/shifts/commands/EventCommandProvider';
import { lazyScreen } from '@/ui/lazyScreen';
import { barredScreenLayout, screenLayout } from '@/ui/screenLayout';
import { EventDetailModalNavigator } from './EventDetailModalNavigator';
import { MainTabBar } from './MainTabBar';
import { MainNavigatorRoute, type MainParams } from '@/routes/main';

const DashboardEventRecurringNavigator = lazyScreen(
  () => import('@/features/home/renewal/DashboardEventRecurringNavigator'),
);
const FiltersNavigator = lazyScreen(() => import('@/features/home/filters/FiltersModalNavigator'));
const DashboardClockingNavigator = lazyScreen(
  () => import('@/features/clocking/DashboardClockingNavigator'),
);
const ClockingFromPunchNavigator = lazyScreen(
  () => import('@/features/clocking/ClockingFromPunchNavigator'),
);
const ClockingAdjustNavigator = lazyScreen(
  () => import('@/features/clocking/ClockingAdjustNavigator'),
);
const TimesheetNavigator = lazyScreen(() => import('@/features/timesheet/TimesheetNavigator'));
const AddTimeEntryModalNavigator = lazyScreen(
  () => import('@/features/timesheet/AddTimeEntryModalNavigator'),
);
const LeaveRequestModalNavigator = lazyScreen(
  () => import('@/features/leave/LeaveRequestModalNavigator'),
);
const AvailabilityApprovalListModalScreen = lazyScreen(
  () => import('@/features/availability/approval/AvailabilityApprovalListModalScreen'),
);
const AvailabilityNavigator = lazyScreen(
  () => import('@/features/availability/AvailabilityNavigator'),
);
const EventManageModalNavigator = lazyScreen(
  () => import('@/features/editor/EventManageModalNavigator'),
);
const ReplacementModalNavigator = lazyScreen(() => import('./ReplacementModalNavigator'));
const AnnouncementNavigator = lazyScreen(
  () => import('@/features/announcements/AnnouncementNavigator'),
);
const CandidateModalNavigator = lazyScreen(
  () => import('@/features/candidates/CandidateModalNavigator'),
);
const CandidateListModalNavigator = lazyScreen(
  () => import('@/features/candidates/CandidateListModalNavigator'),
);
const SwapRequestScreen = lazyScreen(() => import('@/features/swaps/decide/SwapRequestScreen'));
const SwapRequestFinalChoiceScreen = lazyScreen(
  () => import('@/features/swaps/decide/SwapRequestFinalChoiceScreen'),
);
const SwapRequestApproveScreen = lazyScreen(
  () => import('@/features/swaps/decide/SwapRequestApproveScreen'),
);
const ExpensesModalNavigator = lazyScreen(
  () => import('@/features/expenses/ExpensesModalNavigator'),
);
const SettingsSupportNavigator = lazyScreen(
  () => import('@/features/settings/help/SettingsSupportNavigator'),
);
const SettingsTipsNavigator = lazyScreen(
  () => import('@/features/settings/help/SettingsTipsNavigator'),
);
const SettingsDeactivationNavigator = lazyScreen(
  () => import('@/features/settings/deactivation/SettingsDeactivationNavigator'),
);

const Stack = createNativeStackNavigator<MainParams>();

/** The screens of the open company, and what may ask for attention above them. */
export default function MainNavigator() {
  useSessionInitialization();
  return (
    <UserPermissionSettingsProvider>
      <GroupFeatureFlagsContextProvider>
        <GroupModulesProvider>
          <WorkspaceProvider>
            <DashboardContextProvider>
              <ScheduleContextProvider>
                <EventCommandProvider>
                  <Stack.Navigator
                    screenLayout={barredScreenLayout}
                    screenOptions={{ headerShown: false }}
                  >
                    <Stack.Screen name={MainNavigatorRoute.Main} component={MainTabBar} />
                    <Stack.Group
                      screenOptions={{ presentation: 'modal', animation: 'slide_from_bottom' }}
                    >
                      <Stack.Screen
                        name={MainNavigatorRoute.EventDetail}
                        component={EventDetailModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.EventManage}
                        component={EventManageModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Replacement}
                        component={ReplacementModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.DashboardEventList}
                        component={LazyDashboardEventList}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.DashboardPlanning}
                        component={LazyDashboardPlanning}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Filters}
                        component={FiltersNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.DashboardEventRecurring}
                        component={DashboardEventRecurringNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Timer}
                        layout={screenLayout}
                        component={DashboardClockingNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Clocking}
                        component={ClockingFromPunchNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.ClockingAdjust}
                        component={ClockingAdjustNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.TimesheetList}
                        component={TimesheetNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.TimesheetCreate}
                        component={AddTimeEntryModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.LeaveRequestList}
                        component={LeaveRequestModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.LeaveRequestCreate}
                        component={LeaveRequestModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.LeaveRequestDetail}
                        component={LeaveRequestModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.AvailabilityList}
                        component={AvailabilityApprovalListModalScreen}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Availability}
                        component={AvailabilityNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Announcement}
                        component={AnnouncementNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.CandidateModal}
                        layout={screenLayout}
                        component={CandidateModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.CandidateListModal}
                        component={CandidateListModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.SwapRequest}
                        layout={screenLayout}
                        component={SwapRequestScreen}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.SwapRequestFinalChoice}
                        layout={screenLayout}
                        component={SwapRequestFinalChoiceScreen}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.SwapRequestApprove}
                        layout={screenLayout}
                        component={SwapRequestApproveScreen}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.ExpensesCreate}
                        component={ExpensesModalNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Support}
                        component={SettingsSupportNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.TipsAndTricks}
                        component={SettingsTipsNavigator}
                      />
                      <Stack.Screen
                        name={MainNavigatorRoute.Deactivation}
                        component={SettingsDeactivationNavigator}
                      />
                    </Stack.Group>
                  </Stack.Navigator>
                </EventCommandProvider>
              </ScheduleContextProvider>
            </DashboardContextProvider>
            <Prompts />
          </WorkspaceProvider>
        </GroupModulesProvider>
      </GroupFeatureFlagsContextProvider>
    </UserPermissionSettingsProvider>
  );
}
