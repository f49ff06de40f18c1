/*
 * Makes the availabilities a company starts with: weekly patterns and exceptions for single days,
 * some approved, some waiting and some refused. Both creators count from the start of the day they
 * are given, so the data stays the same distance from today. The types come from the module that
 * calls these functions, but as a type-only import, which leaves no circular import at run time.
 */
import type { DateTime } from 'luxon';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { Exception, Weekly } from './availabilities';
import { memberIdOf } from './bakery';
import { spanOf } from './calendar';

const { APPROVED, NEEDS_APPROVAL, REFUSED } = ApprovalStatus;

/**
 * The position is the day's number, with Sunday as 0, so 'MO,TU' switches on days 1 and 2. Hours
 * are minutes since midnight: 360 to 1260 is 06:00 to 21:00.
 */
const WEEKDAYS = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];

/** A week with the same hours on each day that is on; 24 hours when none are given. */
export const weekOf = (days: string, startInMin = 0, endInMin = 1440, preferred = false) => ({
  days: WEEKDAYS.map((name, day) => ({
    day,
    isOn: days.includes(name),
    timeFrames: [{ startInMin, endInMin, preferred }],
  })),
});

export const EVERY_DAY = WEEKDAYS.join();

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

export function createWeekly(today: DateTime): Weekly[] {
  // These patterns began three months ago and have no toDate, which findAt reads as no end.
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
  // Order matters, because findAt takes the last match. Liam's summer week stands after his term
  // week, so once approved, or assumed to be, it wins from its start in two months although the
  // term week never ends. Diego's refused week is not in force and limits nothing.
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

export function createExceptions(today: DateTime): Exception[] {
  // The id is made of person and day, so one person can have a single exception per day here. What
  // is passed in more replaces whole fields: the waiting approval drops updatedAt too.
  const exception = (
    person: string,
    days: number,
    more: Partial<Exception>,
    from = '00:00',
    to = '00:00',
  ): Exception => {
    // With both times left at 00:00 the end is not after the start, so spanOf moves it to the next
    // day and the exception covers one full day: Liam's exam runs from midnight on day 10 to
    // midnight on day 11.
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
