import { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import {
  type DateAvailability,
  DateAvailabilityTypes,
  type DateAvailabilityWithRelations,
} from '@/model/scheduling/availability/DateAvailability';
import type { ScheduleMemberAvailability } from '@/model/scheduling/availability/scheduleAvailability';
import type {
  WeekDayAvailability,
  WeekDayAvailabilityWithRelations,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { getTimeOfDay } from '@/model/time/wallClock';
import { DAY, MINUTE } from '../frame/durations';
import { found } from '../frame/Refusal';
import { isBakery, memberIdOf } from './bakery';
import { atCompany, spanOf, weekOf as startOfWeek } from './calendar';
import { leaveOf } from './leave';
import type { Company } from './companies';
import { perCompany, separate, type Workplace } from './perCompany';
import type { Viewer } from './Viewer';
import { withIds } from './withIds';

export type Weekly = Json<WeekDayAvailability>;
export type Exception = Json<DateAvailability>;

const { APPROVED, NEEDS_APPROVAL, REFUSED } = ApprovalStatus;

const WEEKDAYS = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];

/** A week with the same hours on each day that is on; 24 hours when none are given. */
const weekOf = (days: string, startInMin = 0, endInMin = 1440, preferred = false) => ({
  days: WEEKDAYS.map((name, day) => ({
    day,
    isOn: days.includes(name),
    timeFrames: [{ startInMin, endInMin, preferred }],
  })),
});

const EVERY_DAY = WEEKDAYS.join();

/** What people have entered: anybody else can always work. */
const entered: [person: string, weeks: Weekly['weeks'], more?: Partial<Weekly>][] = [
  [
    'liam',
    [weekOf('SU,MO,TU,FR,SA', 360, 1260, true)],
    {
      name: 'College term',
      note: 'Classes on Wednesdays and Thursdays.',
      preferredMinHoursPerWeek: 20,
      preferredMaxHoursPerWeek: 40,
      preferredMaxShiftsPerDay: 1,
      preferredTeamIds: ['team-old-port'],
      preferredSkillIds: ['barista'],
      preferredLocationIds: ['old-port'],
    },
  ],
  [
    'samira',
    [weekOf('WE,TH,FR,SA,SU', 360, 960), weekOf('WE,TH,FR,SA,SU', 360, 1080)],
    { name: 'Garde partagée', preferredMaxWeekendDays: 1, preferredMaxHoursPerPayPeriod: 75 },
  ],
  ['ines', [weekOf(EVERY_DAY, 1200, 1440, true)], { preferredMaxRestingHours: 12 }],
  ['sofia', [weekOf('MO,TU,WE,TH,FR')], { allowReplacementsOutsideAvailabilities: false }],
];

function createWeekly(today: DateTime): Weekly[] {
  const since = today.minus({ months: 3 }).toMillis();
  const inForce = entered.map(([person, weeks, more]): Weekly => ({
    _id: `weekly-${person}`,
    memberId: memberIdOf(person),
    weeks,
    fromDate: since,
    createdAt: since,
    approval: { status: APPROVED, updatedAt: since },
    ...more,
  }));
  return [
    ...inForce,
    {
      _id: 'weekly-liam-summer',
      memberId: memberIdOf('liam'),
      weeks: [weekOf(EVERY_DAY, 300, 1320)],
      fromDate: today.plus({ months: 2 }).toMillis(),
      name: 'After the exams',
      createdAt: today.minus({ days: 2 }).toMillis(),
      approval: { status: NEEDS_APPROVAL },
    },
    {
      _id: 'weekly-diego-evenings',
      memberId: memberIdOf('diego'),
      weeks: [weekOf('MO,TU,WE', 900, 1440)],
      fromDate: today.plus({ weeks: 2 }).toMillis(),
      toDate: today.plus({ weeks: 8 }).toMillis(),
      createdAt: today.minus({ days: 5 }).toMillis(),
      approval: {
        status: REFUSED,
        reason: 'Faltan personas los fines de semana.',
        updatedAt: today.minus({ days: 4 }).toMillis(),
      },
    },
  ];
}

function createExceptions(today: DateTime): Exception[] {
  const exception = (
    person: string,
    days: number,
    more: Partial<Exception>,
    from = '00:00',
    to = '00:00',
  ): Exception => {
    const { startsAt, endsAt } = spanOf(today.plus({ days }), from, to);
    return {
      _id: `exception-${person}-${days}`,
      memberId: memberIdOf(person),
      fromDate: startsAt,
      toDate: endsAt,
      timeZone: today.zoneName ?? undefined,
      available: false,
      createdAt: today.minus({ days: 1, hours: days }).toMillis(),
      approval: { status: APPROVED, updatedAt: today.toMillis() },
      ...more,
    };
  };
  const waiting = { approval: { status: NEEDS_APPROVAL } };
  return [
    exception('liam', 10, { note: 'Exam' }),
    exception('liam', 16, { available: true, ...waiting }, '08:00', '17:00'),
    exception('samira', 8, { note: 'Rendez-vous', ...waiting }, '06:00', '12:00'),
    exception('emma', 4, { available: true, note: 'Happy to cover' }, '12:00', '20:00'),
    exception('ben', 11, {
      approval: { status: REFUSED, reason: 'Grand Prix weekend', updatedAt: today.toMillis() },
    }),
  ];
}

export const availabilitiesOf = perCompany(({ world, company }) => {
  const today = atCompany(company, world.now()).startOf('day');
  return separate({
    weekly: isBakery(company) ? createWeekly(today) : [],
    exceptions: isBakery(company) ? createExceptions(today) : [],
    /** After it only managers change anything. */
    deadlineAt: startOfWeek(company, world.now()).plus({ weeks: 2 }).toMillis(),
  });
});

/** The exceptions, and approved leave, which leaves a trace among them. */
export const exceptionsOf = (place: Workplace): Exception[] => [
  ...availabilitiesOf(place).exceptions,
  ...leaveOf(place)
    .requests.filter(({ approbation }) => approbation === LeaveRequestApprobation.APPROVED)
    .map(({ _id, memberId, from, to, createdAt }) => ({
      _id: `exception-${_id}`,
      memberId,
      fromDate: from,
      toDate: to,
      timeZone: place.company.group.timeZone,
      available: false,
      type: DateAvailabilityTypes.LEAVE_REQUEST,
      parentId: _id,
      createdAt,
      approval: { status: APPROVED },
    })),
];

/** A request about one of them. */
type ById = Workplace & { params: { availabilityId: string }; viewer: Viewer };

export function weeklyIn(call: ById) {
  const weekly = availabilitiesOf(call).weekly.find(
    ({ _id }) => _id === call.params.availabilityId,
  );
  return found(call.viewer.findKnown(weekly?.memberId) && weekly);
}

export function exceptionIn(call: ById) {
  const exception = exceptionsOf(call).find(({ _id }) => _id === call.params.availabilityId);
  return found(call.viewer.findKnown(exception?.memberId) && exception);
}

const isInForce = ({ approval }: Pick<Weekly, 'approval'>) =>
  !approval || approval.status === APPROVED;

/** Those of a member that a manager has approved, or that need nobody's word. */
const approvedOf = (place: Workplace, memberId: string): Weekly[] =>
  availabilitiesOf(place).weekly.filter((one) => one.memberId === memberId && isInForce(one));

/** Of several the one that was entered last. */
const findAt = (known: Weekly[], at: number) =>
  known.findLast(({ fromDate, toDate }) => (fromDate ?? 0) <= at && at < (toDate ?? Infinity));

/** The weekly availability for a moment, if one was ever entered: without it the member can always work. */
export const weeklyAt = (place: Workplace, memberId: string, at: number): Weekly | undefined =>
  findAt(approvedOf(place, memberId), at);

const always = weekOf(EVERY_DAY);

type Period = { fromDate: number; toDate: number; timeZone: string };

function daysOf({ fromDate, toDate, timeZone }: Period, company: Company) {
  const days = [];
  let day = DateTime.fromMillis(fromDate, { zone: timeZone }).startOf('day');
  while (day.toMillis() <= toDate) {
    const { ordinal, weekday } = day;
    const startsAt = day.toMillis();
    const week = countWeeks(startsAt, company);
    day = day.plus({ days: 1 });
    days.push({ ordinal, week, weekday: weekday % 7, startsAt, endsAt: day.toMillis() });
  }
  return days;
}

/** The number of the company's week, which goes on over the ends of years: so do weeks that alternate. */
function countWeeks(ms: number, company: Company): number {
  const { year, month, day } = startOfWeek(company, ms);
  return Math.floor(Date.UTC(year, month - 1, day) / (7 * DAY));
}

/** When members can work, day by day, as the schedule draws it. */
export function scheduleAvailabilitiesOf(
  place: Workplace,
  memberIds: string[],
  period: Period,
): Record<string, ScheduleMemberAvailability> {
  // Worked out once for all: a large company has thousands of members.
  const days = daysOf(period, place.company);
  const exceptions = exceptionsOf(place).filter(isInForce);

  const availabilityOf = (memberId: string): ScheduleMemberAvailability => {
    const known = approvedOf(place, memberId);
    const { note, ...weekly } = findAt(known, period.fromDate) ?? {};
    const own = exceptions.filter((one) => one.memberId === memberId);
    const preferences = Object.entries(weekly).filter(([field]) => field.startsWith('preferred'));
    const usualOn = ({ startsAt, week, weekday }: (typeof days)[number]) => {
      const { weeks = [always], fromDate } = findAt(known, startsAt) ?? {};
      const isOnlyOne = weeks.length === 1 || !fromDate;
      const passed = isOnlyOne ? 0 : week - countWeeks(fromDate, place.company);
      return usualFrames(weeks[passed % weeks.length]?.days.find(({ day }) => day === weekday));
    };
    return {
      days: Object.fromEntries(
        days.map((day) => [
          day.ordinal,
          [
            ...usualOn(day),
            ...own
              .filter(({ fromDate, toDate }) => fromDate < day.endsAt && toDate > day.startsAt)
              .map(({ fromDate, toDate, available }) => ({
                start: fromDate <= day.startsAt ? 0 : minutesAt(fromDate, period.timeZone),
                end: toDate >= day.endsAt - 1 ? 1440 : minutesAt(toDate, period.timeZone),
                available,
                preferred: false,
              })),
          ].reduce(layOver, [{ start: 0, end: 1440, available: false, preferred: false }]),
        ]),
      ),
      note,
      ...Object.fromEntries(preferences),
    };
  };
  return Object.fromEntries(memberIds.map((id) => [id, availabilityOf(id)]));
}

type Frame = { start: number; end: number; available: boolean; preferred: boolean };

/** A frame takes the place of whatever was there: together they fill the day. */
const layOver = (frames: Frame[], top: Frame): Frame[] =>
  [
    ...frames.flatMap((one) => [
      { ...one, end: Math.min(one.end, top.start) },
      { ...one, start: Math.max(one.start, top.end) },
    ]),
    top,
  ]
    .filter(({ start, end }) => start < end)
    .sort((a, b) => a.start - b.start);

const usualFrames = (day?: Weekly['weeks'][number]['days'][number]): Frame[] =>
  day?.isOn
    ? day.timeFrames.map(({ startInMin: start, endInMin: end, preferred }) => ({
        start,
        end,
        available: true,
        preferred,
      }))
    : [];

const minutesAt = (ms: number, zone: string) => getTimeOfDay(DateTime.fromMillis(ms, { zone }));

/** Whether the member can work all that time. */
export function isAvailable(place: Workplace, memberId: string, from: number, to: number): boolean {
  const timeZone = place.company.group.timeZone ?? 'utc';
  const period = { fromDate: from, toDate: from, timeZone };
  const { days = {} } = scheduleAvailabilitiesOf(place, [memberId], period)[memberId] ?? {};
  const frames = Object.values(days)[0] ?? [];
  const start = minutesAt(from, timeZone);
  const end = Math.min(start + Math.round((to - from) / MINUTE), 1440);
  return !frames.some((one) => !one.available && one.start < end && one.end > start);
}

/** With the member, and with what the wishes name. */
export function showWeekly(weekly: Weekly, viewer: Viewer): Json<WeekDayAvailabilityWithRelations> {
  const { teams, skills, locations } = viewer.company;
  return {
    ...weekly,
    member: viewer.findKnown(weekly.memberId),
    preferredTeams: withIds(teams, weekly.preferredTeamIds),
    preferredSkills: withIds(skills, weekly.preferredSkillIds),
    preferredLocations: withIds(locations, weekly.preferredLocationIds),
  };
}

export const showException = (
  exception: Exception,
  viewer: Viewer,
): Json<DateAvailabilityWithRelations> => ({
  ...exception,
  member: viewer.findKnown(exception.memberId),
});
