import type { NavigationProp, NavigatorScreenParams } from '@react-navigation/native';
import {
  type Notification,
  NotificationDestination as To,
} from '@/model/organisation/Notification';
import { NotificationType } from '@/model/organisation/NotificationType';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { AvailabilityApprovalListModalRoute, AvailabilityModalRoute } from '@/routes/availability';
import { MainNavigatorRoute, type MainParams, MainTabBarRoute } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';

type Open = (navigation: NavigationProp<MainParams>, about: Notification) => void;

const openTab =
  (screen: MainTabBarRoute): Open =>
  ({ navigate }) =>
    navigate(MainNavigatorRoute.Main, { screen });

/** Above the first screen of the settings, to which one then goes back. */
const openSetting = (
  { navigate }: NavigationProp<MainParams>,
  setting: Extract<NavigatorScreenParams<SettingsParams>, { screen: string }>,
) =>
  navigate(MainNavigatorRoute.Main, {
    screen: MainTabBarRoute.Settings,
    params: { ...setting, initial: false },
  });

const openShifts =
  (filter: EventStats): Open =>
  ({ navigate }) =>
    navigate(MainNavigatorRoute.DashboardEventList, { filter, nbOfDays: 7 });

const openApproval =
  (availabilityType: AvailabilityType): Open =>
  ({ navigate }, { objectId: availabilityId = '' }) =>
    navigate(MainNavigatorRoute.AvailabilityList, {
      screen: AvailabilityApprovalListModalRoute.Detail,
      params: { availabilityId, availabilityType },
    });

const openProfile: Open = (navigation, { objectId: memberId = '' }) =>
  openSetting(navigation, { screen: SettingsRoute.Member, params: { memberId } });

/** Above the profile, which says whose they are. */
const openAvailabilities: Open = (navigation, about) => {
  openProfile(navigation, about);
  navigation.navigate(MainNavigatorRoute.Availability, {
    screen: AvailabilityModalRoute.List,
    params: { forMemberId: about.objectId },
  });
};

const aboutAvailabilities = new Set([
  NotificationType.AVAILABILITY_APPROVED,
  NotificationType.AVAILABILITY_DEADLINE,
  NotificationType.AVAILABILITY_REFUSED,
]);

const destinations: Partial<Record<To, Open>> = {
  [To.ANNOUNCEMENT]: ({ navigate }) => navigate(MainNavigatorRoute.Announcement),
  [To.ASSIGNMENT_TO_APPROVE]: openShifts(EventStats.ReplacementAndSwapRequestsToApprove),
  [To.CANDIDATE]: ({ navigate }, { objectId = '' }) =>
    navigate(MainNavigatorRoute.CandidateModal, { candidateId: objectId }),
  [To.CANDIDATES]: ({ navigate }) => navigate(MainNavigatorRoute.CandidateListModal),
  [To.CHAT]: openTab(MainTabBarRoute.Chat),
  [To.CHAT_LIST]: openTab(MainTabBarRoute.Chat),
  [To.DASHBOARD]: openTab(MainTabBarRoute.Dashboard),
  [To.DATE_AVAILABILITY]: openApproval(AvailabilityType.DateAvailability),
  [To.DAY_AVAILABILITY]: openApproval(AvailabilityType.DayAvailability),
  [To.EMPLOYEE_LIST]: (navigation) => openSetting(navigation, { screen: SettingsRoute.Members }),
  [To.EVENTS_TO_EXPIRE]: ({ navigate }) => navigate(MainNavigatorRoute.DashboardEventRecurring),
  [To.EVENT_DETAIL]: ({ navigate }, { objectId = '' }) =>
    navigate(MainNavigatorRoute.EventDetail, { eventId: objectId }),
  [To.FORGOT_PASSWORD]: (navigation) => openSetting(navigation, { screen: SettingsRoute.Password }),
  [To.LEAVE_REQUESTS]: ({ navigate }, { objectId = '' }) =>
    navigate(MainNavigatorRoute.LeaveRequestDetail, { leaveRequestId: objectId }),
  [To.OPEN_SHIFTS]: openShifts(EventStats.UnfilledShifts),
  [To.PROFILE]: (navigation, about) =>
    (aboutAvailabilities.has(about.type) ? openAvailabilities : openProfile)(navigation, about),
  [To.PROFILE_AVAILABILITIES]: openAvailabilities,
  [To.PUNCH]: openTab(MainTabBarRoute.Dashboard),
  [To.SCHEDULE_DAY]: openTab(MainTabBarRoute.Schedule),
  [To.SCHEDULE_WEEK]: openTab(MainTabBarRoute.Schedule),
  [To.SHIFTS_TO_APPROVE]: openShifts(EventStats.ShiftsToApprove),
};

/** Opens what the notification speaks of; some speak of nothing that this app shows. */
export const openNotificationDestination: Open = (navigation, about) => {
  // The second of two quick presses would open it once more, with another set of tabs.
  if (!about.destination || !navigation.isFocused()) return;
  destinations[about.destination]?.(navigation, about);
};
