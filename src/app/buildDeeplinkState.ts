import type { NavigationState, PartialState } from '@react-navigation/native';
import { DateTime } from 'luxon';
import { onboardingService } from '@/model/account/onboardingService';
import { routeOnboarding } from '@/features/signin/join/routeOnboarding';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import { EventStats } from '@/model/scheduling/event/EventStats';
import type { DeepLink } from '@/platform/DeepLink';
import { getRecaptchaToken } from '@/platform/recaptcha';
import { DeeplinkDestination as To } from './DeeplinkDestination';
import {
  AvailabilityApprovalListModalRoute,
  ChatScreenRoute,
  LoginRoute,
  MainNavigatorRoute,
  MainTabBarRoute,
  SettingsRoute,
  TimesheetRoute,
} from '@/routes/names';

type State = PartialState<NavigationState>;
type Route = State['routes'][number];
type Build = (link: DeepLink, memberId?: string) => State | undefined | Promise<State>;

const main: Route = { name: MainNavigatorRoute.Main };

/** Routes from the bottom up: the last one is shown. */
const stack = (...routes: Route[]): State => ({ routes });

/** The tabs with one of them open, and in it these routes or its first screen. */
const tab = (name: MainTabBarRoute, ...routes: Route[]): Route => ({
  ...main,
  state: stack(routes.length ? { name, state: stack(...routes) } : { name }),
});

/** For what stands about one object: a link that names none leads nowhere. */
const about =
  (build: (objectId: string, memberId?: string) => State): Build =>
  ({ objectId }, memberId) =>
    objectId ? build(objectId, memberId) : undefined;

const shifts = (params: { filter: EventStats; nbOfDays?: number }) => () =>
  stack(main, { name: MainNavigatorRoute.DashboardEventList, params });

/** The list, and above it the one that the link is about, if it names one. */
const listed = (name: MainNavigatorRoute, objectId: string | undefined, detail: Route) =>
  stack(main, { name }, ...(objectId ? [detail] : []));

const approval =
  (availabilityType: AvailabilityType): Build =>
  ({ objectId: availabilityId }) => {
    const name = MainNavigatorRoute.AvailabilityList;
    const { Detail } = AvailabilityApprovalListModalRoute;
    const detail = { name: Detail, params: { availabilityId, availabilityType } };
    return listed(name, availabilityId, { name, state: stack(detail) });
  };

/** The date in a link's `detail`. */
export function parseDetailDate(detail: string | undefined): DateTime | undefined {
  const date = detail ? DateTime.fromMillis(Number(detail), { zone: 'utc' }) : undefined;
  return date?.isValid ? date : undefined;
}

const timesheet: Build = ({ objectId, detail }, memberId) => {
  const { TimesheetPeriodListView, TimesheetPeriodView, TimesheetWeekView } = TimesheetRoute;
  const isOwn = !!objectId && objectId === memberId;
  const profile = { name: SettingsRoute.Member, params: { memberId } };
  const routes: Route[] = [{ name: TimesheetPeriodListView }];
  const fromDate = parseDetailDate(detail);
  if (fromDate) {
    const week = { fromDate, toDate: fromDate.plus({ days: 6 }).endOf('day') };
    routes.push(
      { name: TimesheetPeriodView, params: week },
      { name: TimesheetWeekView, params: { weekTs: detail, ...week } },
    );
  }
  return stack(isOwn ? tab(MainTabBarRoute.Settings, profile) : main, {
    name: MainNavigatorRoute.TimesheetList,
    state: stack(...routes),
  });
};

const resetPassword: Build = ({ userName: username, code }) =>
  stack({ name: LoginRoute.Login }, { name: LoginRoute.ResetPassword, params: { username, code } });

const join: Build = async ({ accessCode: code = '' }) => {
  // The service may let an invitation pass without a token.
  const token = await getRecaptchaToken().catch(() => '');
  const route = routeOnboarding(await onboardingService.startSession(code, token), code);
  const login = { name: LoginRoute.Login };
  if (route.name === LoginRoute.Login) return stack(route);
  if (route.name === LoginRoute.CreateAccount) return stack(login, route);
  return stack(login, { name: LoginRoute.Join, params: { code } }, route);
};

const toSchedule = () => stack(tab(MainTabBarRoute.Schedule));
const toChat = () => stack(tab(MainTabBarRoute.Chat));
const toMain = () => stack(main);

const builds: Partial<Record<string, Build>> = {
  [To.Announcement]: () => stack(main, { name: MainNavigatorRoute.Announcement }),
  [To.AssignmentToApprove]: shifts({ filter: EventStats.SubstitutesToApprove, nbOfDays: 7 }),
  [To.Candidate]: about((candidateId) =>
    stack(main, { name: MainNavigatorRoute.CandidateModal, params: { candidateId } }),
  ),
  [To.Candidates]: () => stack(main, { name: MainNavigatorRoute.CandidateListModal }),
  [To.Chat]: ({ objectId: roomId }) =>
    roomId
      ? stack(
          tab(
            MainTabBarRoute.Chat,
            { name: ChatScreenRoute.RoomList },
            { name: ChatScreenRoute.Room, params: { roomId } },
          ),
        )
      : toChat(),
  [To.ChatList]: toChat,
  [To.Dashboard]: toMain,
  [To.DateAvailability]: approval(AvailabilityType.DateAvailability),
  [To.DayAvailability]: approval(AvailabilityType.DayAvailability),
  [To.EventDetail]: about((eventId) =>
    stack(main, { name: MainNavigatorRoute.EventDetail, params: { eventId } }),
  ),
  [To.ForgotPassword]: resetPassword,
  [To.JoinCompany]: join,
  [To.LeaveRequests]: ({ objectId: leaveRequestId }) =>
    listed(MainNavigatorRoute.LeaveRequestList, leaveRequestId, {
      name: MainNavigatorRoute.LeaveRequestDetail,
      params: { leaveRequestId },
    }),
  [To.OpenShifts]: shifts({ filter: EventStats.UserOpenShiftInvitations }),
  [To.Profile]: about((objectId, memberId) => {
    const member = { name: SettingsRoute.Member, params: { memberId: objectId } };
    const beneath = objectId === memberId ? [] : [{ name: SettingsRoute.Members }];
    return stack(tab(MainTabBarRoute.Settings, ...beneath, member));
  }),
  [To.Punch]: toMain,
  [To.ResetPassword]: resetPassword,
  [To.ScheduleDay]: toSchedule,
  [To.ScheduleWeek]: toSchedule,
  [To.ShiftsToApprove]: shifts({ filter: EventStats.ShiftsToApprove, nbOfDays: 7 }),
  [To.StandbyShift]: shifts({ filter: EventStats.StandbyShifts, nbOfDays: 7 }),
  [To.Timesheet]: toMain,
  [To.TimesheetDetail]: timesheet,
};

/** All the screens that a link opens, those on the way back included; nothing for an unknown link. */
export async function buildDeeplinkState(
  link: DeepLink,
  memberId: string | undefined,
): Promise<State | undefined> {
  const destination = link.action ?? link.destination ?? '';
  return Object.hasOwn(builds, destination) ? builds[destination]?.(link, memberId) : undefined;
}
