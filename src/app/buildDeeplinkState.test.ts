import { DateTime, Settings } from 'luxon';
import { IdentityProvider, type OnboardingSession } from '@/model/account/onboarding';
import { onboardingService } from '@/model/account/onboardingService';
import type { DeepLink } from '@/platform/DeepLink';
import { getRecaptchaToken } from '@/platform/recaptcha';
import { buildDeeplinkState } from './buildDeeplinkState';

jest.mock('@/model/account/onboardingService', () => ({
  onboardingService: { startSession: jest.fn() },
}));
jest.mock('@/platform/recaptcha', () => ({ getRecaptchaToken: jest.fn(async () => 'token') }));

const startSession = jest.mocked(onboardingService.startSession);
/** The clocks go back in it. */
const WEEK = String(Date.UTC(2023, 9, 30, 4));

type State = { routes: { name: string; params?: object; state?: object }[] };

/** "Main(Schedule) > EventDetailModal eventId=7": nested routes in brackets, the last one is shown. */
const draw = ({ routes }: State): string =>
  routes
    .map(({ name, params = {}, state }) => {
      const values = Object.entries(params).map(
        ([key, value]) => ` ${key}=${DateTime.isDateTime(value) ? value.toISO() : String(value)}`,
      );
      return name + values.join('') + (state ? `(${draw(state as State)})` : '');
    })
    .join(' > ');

async function follow(link: DeepLink) {
  const state = await buildDeeplinkState(link, { memberId: 'me', timeZone: 'America/Toronto' });
  return state && draw(state as State);
}

it.each<[DeepLink, string | undefined]>([
  [{ destination: 'ANNOUNCEMENT' }, 'Main > AnnouncementModal'],
  [
    { destination: 'ASSIGNMENT_TO_APPROVE' },
    'Main > DashboardEventListModal filter=substitutesToApprove nbOfDays=7',
  ],
  [
    { destination: 'OPEN_SHIFTS' },
    'Main > DashboardEventListModal filter=userOpenShiftInvitations',
  ],
  [
    { destination: 'SHIFTS_TO_APPROVE' },
    'Main > DashboardEventListModal filter=shiftsToApprove nbOfDays=7',
  ],
  [
    { destination: 'STANDBYSHIFT' },
    'Main > DashboardEventListModal filter=standbyShifts nbOfDays=7',
  ],
  [{ destination: 'CHAT' }, 'Main(Chat)'],
  [{ destination: 'CHAT', objectId: 'r' }, 'Main(Chat(ChatRoomList > ChatRoom roomId=r))'],
  [{ destination: 'CHAT_LIST', objectId: 'r' }, 'Main(Chat)'],
  [{ destination: 'CANDIDATE', objectId: 'c' }, 'Main > CandidateModal candidateId=c'],
  [{ destination: 'CANDIDATES' }, 'Main > CandidateListModal'],
  [{ destination: 'PUNCH', objectId: 'e' }, 'Main'],
  [
    { destination: 'DAY_AVAILABILITY', objectId: 'a' },
    'Main > AvailabilitiesApprovalListModal > AvailabilitiesApprovalListModal' +
      '(AvailabilityDetail availabilityId=a availabilityType=DayAvailability)',
  ],
  [{ action: 'EVENT_DETAIL', objectId: 'e' }, 'Main > EventDetailModal eventId=e'],
  [
    { action: 'EVENT_DETAIL', destination: 'CHAT', objectId: 'e' },
    'Main > EventDetailModal eventId=e',
  ],
  [{ destination: 'EVENT_DETAIL' }, undefined],
  [
    { destination: 'LEAVE_REQUESTS', objectId: 'l' },
    'Main > LeaveRequestListModal > LeaveRequestDetail leaveRequestId=l',
  ],
  [{ destination: 'LEAVE_REQUESTS' }, 'Main > LeaveRequestListModal'],
  [
    { destination: 'PROFILE', objectId: 'me' },
    'Main(Settings(SettingsMain > SettingsMember memberId=me))',
  ],
  [
    { destination: 'PROFILE', objectId: 'she' },
    'Main(Settings(SettingsMain > SettingsMembers > SettingsMember memberId=she))',
  ],
  [{ destination: 'SCHEDULE_WEEK' }, 'Main(Schedule)'],
  [
    { destination: 'TIMESHEET_DETAIL', detail: 'soon' },
    'Main > MyTimesheetModal(TimesheetPeriodListView)',
  ],
  [
    { destination: 'TIMESHEET_DETAIL', objectId: 'she', detail: WEEK },
    'Main(Settings(SettingsMain > SettingsMembers > SettingsMember memberId=she))',
  ],
  [
    { destination: 'passwordReset', userName: 'me@x.org', code: '42' },
    'Login > Reset username=me@x.org code=42',
  ],
  [{ destination: 'EMPLOYEE_LIST' }, undefined],
  [{ destination: 'constructor' }, undefined],
])('%j opens %s', async (link, expected) => {
  expect(await follow(link)).toBe(expected);
});

it('opens a week of the timesheet by the calendar of the company', async () => {
  Settings.defaultZone = 'Asia/Tokyo';
  const dates = 'fromDate=2023-10-30T00:00:00.000-04:00 toDate=2023-11-05T23:59:59.999-05:00';
  expect(await follow({ destination: 'TIMESHEET_DETAIL', objectId: 'me', detail: WEEK })).toBe(
    'Main(Settings(SettingsMain > SettingsMember memberId=me)) > MyTimesheetModal(TimesheetPeriodListView > ' +
      `TimesheetPeriodView ${dates} > TimesheetWeekView weekTs=${WEEK} ${dates})`,
  );
});

describe('an invitation', () => {
  const link = { destination: 'join', accessCode: 'X1' };
  const names = async () => (await buildDeeplinkState(link, {}))?.routes.map((r) => r.name);

  it.each([
    [{ identityProviders: [IdentityProvider.MICROSOFT] }, ['Login', 'Join', 'JoinEnterprise']],
    [{ hasAccount: true }, ['Login']],
    [{ hasAccount: false }, ['Login', 'CreateAccount']],
  ])('of a person with %j opens %j', async (session, expected) => {
    startSession.mockResolvedValue(session as OnboardingSession);
    expect(await names()).toEqual(expected);
  });

  it('is followed without a token, too', async () => {
    jest.mocked(getRecaptchaToken).mockRejectedValue(new Error('offline'));
    await names();
    expect(startSession).toHaveBeenLastCalledWith('X1', '');
  });
});
