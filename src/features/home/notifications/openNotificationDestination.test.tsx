import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationProp,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, createContext, use } from 'react';
import { Text } from 'react-native';
import { deserialize } from '@/http/deserialize';
import { Notification, NotificationDestination as To } from '@/model/organisation/Notification';
import { NotificationType } from '@/model/organisation/NotificationType';
import { AvailabilityApprovalListModalRoute, AvailabilityModalRoute } from '@/routes/availability';
import { MainNavigatorRoute, type MainParams, MainTabBarRoute } from '@/routes/main';
import { SettingsRoute } from '@/routes/people';
import { openNotificationDestination } from './openNotificationDestination';

const Pressed = createContext(new Notification());

function Row() {
  const navigation = useNavigation<NavigationProp<MainParams>>();
  const notification = use(Pressed);
  return <Text onPress={() => openNotificationDestination(navigation, notification)}>Open</Text>;
}

type Screens = Record<string, ComponentType>;
const Blank = () => null;

/** The app's routes, in navigators like the app's, with nothing on their screens. */
function stackOf(routes: object, screens: Screens = {}) {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator>
      {Object.values(routes).map((name: string) => (
        <Stack.Screen key={name} name={name} component={screens[name] ?? Blank} />
      ))}
    </Stack.Navigator>
  );
}
const Tab = createBottomTabNavigator();
const tabs: Screens = {
  [MainTabBarRoute.Notifications]: Row,
  [MainTabBarRoute.Settings]: stackOf(SettingsRoute),
};
const Tabs = () => (
  <Tab.Navigator initialRouteName={MainTabBarRoute.Notifications}>
    {Object.values(MainTabBarRoute).map((name) => (
      <Tab.Screen key={name} name={name} component={tabs[name] ?? Blank} />
    ))}
  </Tab.Navigator>
);
const Main = stackOf(MainNavigatorRoute, {
  [MainNavigatorRoute.Main]: Tabs,
  [MainNavigatorRoute.Availability]: stackOf(AvailabilityModalRoute),
  [MainNavigatorRoute.AvailabilityList]: stackOf(AvailabilityApprovalListModalRoute),
});

/** The screen that two quick presses open, and those that one goes back to from it. */
function follow(notification: object): string[] {
  const container = createNavigationContainerRef();
  render(
    <Pressed value={deserialize(Notification, notification)}>
      <NavigationContainer ref={container}>
        <Main />
      </NavigationContainer>
    </Pressed>,
  );
  // A finger's second press arrives though the first has covered the row; `fireEvent` would drop it.
  const { onPress } = screen.getByText('Open').props as { onPress: () => void };
  act(onPress);
  act(onPress);
  const way = [];
  for (;;) {
    const { name = '', params } = container.getCurrentRoute() ?? {};
    way.push([name, ...Object.values(params ?? {})].join(' '));
    if (!container.canGoBack()) return way;
    act(() => container.goBack());
  }
}

const list = ['Notifications', 'Dashboard'];
const settings = ['SettingsMain', 'Dashboard'];
const profile = ['SettingsMember it', ...settings];
const ways: Record<To, string[]> = {
  ANNOUNCEMENT: ['AnnouncementModal', ...list],
  ASSIGNMENT_TO_APPROVE: ['DashboardEventListModal replacementAndSwapRequestsToApprove 7', ...list],
  BUDGET: list,
  CANDIDATE: ['CandidateModal it', ...list],
  CANDIDATES: ['CandidateListModal', ...list],
  CHAT: ['Chat', 'Dashboard'],
  CHAT_LIST: ['Chat', 'Dashboard'],
  COMPANY_SETTINGS: list,
  DASHBOARD: ['Dashboard'],
  DATE_AVAILABILITY: ['AvailabilityDetail it DateAvailability', ...list],
  DAY_AVAILABILITY: ['AvailabilityDetail it DayAvailability', ...list],
  EMPLOYEE_LIST: ['SettingsMembers', ...settings],
  EVENTS_TO_EXPIRE: ['DashboardEventRecurringModal', ...list],
  EVENT_DETAIL: ['EventDetailModal it', ...list],
  FORGOT_PASSWORD: ['SettingsPassword', ...settings],
  GROUP_MODULE_SETTINGS: list,
  LEAVE_REQUESTS: ['LeaveRequestDetail it', ...list],
  ONBOARDING: list,
  OPEN_SHIFTS: ['DashboardEventListModal unfilledShifts 7', ...list],
  PROFILE: profile,
  PROFILE_AVAILABILITIES: ['AvailabilityList it', ...profile],
  PUNCH: ['Dashboard'],
  RECRUITMENT_PAGE: list,
  ROLE: list,
  SCHEDULE_DAY: ['Schedule', 'Dashboard'],
  SCHEDULE_WEEK: ['Schedule', 'Dashboard'],
  SHIFTS_TO_APPROVE: ['DashboardEventListModal shiftsToApprove 7', ...list],
  STANDBYSHIFT: list,
  TEAM_SETTINGS: list,
  TIMESHEET: list,
  TIMESHEET_DETAIL: list,
};

it.each(Object.values(To))('leads to %s, once, and back', (destination) => {
  expect(follow({ destination, objectId: 'it' })).toEqual(ways[destination]);
});

it('leads from an answer about availability to the availability', () => {
  const { AVAILABILITY_REFUSED: type } = NotificationType;
  expect(follow({ type, destination: To.PROFILE, objectId: 'it' })).toEqual(
    ways.PROFILE_AVAILABILITIES,
  );
});
