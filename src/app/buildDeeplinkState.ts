import { onboardingService } from '@/model/account/onboardingService';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { routeOnboarding } from '@/features/signin/join/routeOnboarding';
import { refreshKeys } from '@/http/refreshQueries';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { readInstant } from '@/model/time/instants';
import type { DeepLink } from '@/platform/DeepLink';
import { getRecaptchaToken } from '@/platform/recaptcha';
import { AvailabilityApprovalListModalRoute } from '@/routes/availability';
import { type TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import type { OfFigure } from '@/routes/home';
import {
  MainNavigatorRoute,
  type MainParams,
  type MainTabBarParams,
  MainTabBarRoute,
} from '@/routes/main';
import { ChatScreenRoute } from '@/routes/messaging';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import type { ScreenIn, StackState } from '@/routes/ScreenState';
import { type LoginParams, LoginRoute } from '@/routes/signin';
import { DeeplinkDestination as To } from './DeeplinkDestination';

export type LinkState = StackState<MainParams> | StackState<LoginParams>;
/** Who follows a link, and the zone of the company that is open. */
type Reader = { memberId?: string; timeZone?: string };
type Build = (link: DeepLink, reader: Reader) => LinkState | undefined | Promise<LinkState>;

/** The tabs, and these screens above them. */
const main = (...above: ScreenIn<MainParams>[]): LinkState => ({
  routes: [{ name: MainNavigatorRoute.Main }, ...above],
});

/** One of the tabs, and these screens above it. */
const tab = (open: ScreenIn<MainTabBarParams>, ...above: ScreenIn<MainParams>[]): LinkState => ({
  routes: [{ name: MainNavigatorRoute.Main, state: { routes: [open] } }, ...above],
});

/** For what stands about one object: a link that names none leads nowhere. */
const about =
  (build: (objectId: string, reader: Reader) => LinkState): Build =>
  ({ objectId }, reader) =>
    objectId ? build(objectId, reader) : undefined;

const shifts = (params: OfFigure) => () =>
  main({ name: MainNavigatorRoute.DashboardEventList, params });

const approval =
  (availabilityType: AvailabilityType): Build =>
  ({ objectId: availabilityId }) => {
    const name = MainNavigatorRoute.AvailabilityList;
    const { Detail } = AvailabilityApprovalListModalRoute;
    if (!availabilityId) return main({ name });
    const params = { availabilityId, availabilityType };
    return main({ name }, { name, state: { routes: [{ name: Detail, params }] } });
  };

/** A member's profile above the settings, with the list of members between unless it is one's own. */
function profile(objectId: string, { memberId }: Reader): ScreenIn<MainTabBarParams> {
  const routes: ScreenIn<SettingsParams>[] = [{ name: SettingsRoute.Main }];
  if (objectId !== memberId) routes.push({ name: SettingsRoute.Members });
  routes.push({ name: SettingsRoute.Member, params: { memberId: objectId } });
  return { name: MainTabBarRoute.Settings, state: { routes } };
}

/** Only one's own hours have a screen; those of others are a manager's, who finds them on their profile. */
const timesheet: Build = ({ objectId, detail }, reader) => {
  if (objectId && objectId !== reader.memberId) return tab(profile(objectId, reader));
  const routes: ScreenIn<TimesheetParams>[] = [{ name: TimesheetRoute.TimesheetPeriodListView }];
  const fromDate = readInstant(Number(detail), reader.timeZone);
  if (detail && fromDate.isValid) {
    const week = { fromDate, toDate: fromDate.plus({ weeks: 1 }).minus(1) };
    routes.push(
      { name: TimesheetRoute.TimesheetPeriodView, params: week },
      { name: TimesheetRoute.TimesheetWeekView, params: { weekTs: detail, ...week } },
    );
  }
  const list: ScreenIn<MainParams> = { name: MainNavigatorRoute.TimesheetList, state: { routes } };
  return objectId ? tab(profile(objectId, reader), list) : main(list);
};

const resetPassword: Build = ({ userName: username, code }) => ({
  routes: [
    { name: LoginRoute.Login },
    { name: LoginRoute.ResetPassword, params: { username, code } },
  ],
});

const join: Build = async ({ accessCode: code = '' }) => {
  // The service may let an invitation pass without a token.
  const token = await getRecaptchaToken().catch(() => '');
  const next = routeOnboarding(await onboardingService.startSession(code, token), code);
  const login = { name: LoginRoute.Login } as const;
  if (next.name === LoginRoute.Login) return { routes: [next] };
  if (next.name === LoginRoute.CreateAccount) return { routes: [login, next] };
  return { routes: [login, { name: LoginRoute.Join, params: { code } }, next] };
};

const toMain = () => main();
const toSchedule = () => tab({ name: MainTabBarRoute.Schedule });
const toChat = () => tab({ name: MainTabBarRoute.Chat });

const builds: Partial<Record<string, Build>> = {
  [To.Announcement]: () => main({ name: MainNavigatorRoute.Announcement }),
  [To.AssignmentToApprove]: shifts({ filter: EventStats.SubstitutesToApprove, nbOfDays: 7 }),
  [To.Candidate]: about((candidateId) =>
    main({ name: MainNavigatorRoute.CandidateModal, params: { candidateId } }),
  ),
  [To.Candidates]: () => main({ name: MainNavigatorRoute.CandidateListModal }),
  [To.Chat]: ({ objectId: roomId }) =>
    roomId
      ? tab({
          name: MainTabBarRoute.Chat,
          state: {
            routes: [
              { name: ChatScreenRoute.RoomList },
              { name: ChatScreenRoute.Room, params: { roomId } },
            ],
          },
        })
      : toChat(),
  [To.ChatList]: toChat,
  [To.Dashboard]: toMain,
  [To.DateAvailability]: approval(AvailabilityType.DateAvailability),
  [To.DayAvailability]: approval(AvailabilityType.DayAvailability),
  [To.EventDetail]: about((eventId) =>
    main({ name: MainNavigatorRoute.EventDetail, params: { eventId } }),
  ),
  [To.ForgotPassword]: resetPassword,
  [To.JoinCompany]: join,
  [To.LeaveRequests]: ({ objectId: leaveRequestId }) => {
    const { LeaveRequestList, LeaveRequestDetail } = MainNavigatorRoute;
    if (!leaveRequestId) return main({ name: LeaveRequestList });
    return main(
      { name: LeaveRequestList },
      { name: LeaveRequestDetail, params: { leaveRequestId } },
    );
  },
  [To.OpenShifts]: shifts({ filter: EventStats.UserOpenShiftInvitations }),
  [To.Profile]: about((objectId, reader) => tab(profile(objectId, reader))),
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
  reader: Reader,
): Promise<LinkState | undefined> {
  // What a message speaks of is newer than the last lists.
  void refreshKeys(listKeys);
  const destination = link.action ?? link.destination ?? '';
  return Object.hasOwn(builds, destination) ? builds[destination]?.(link, reader) : undefined;
}
