/*
 * Works out when members can work, as frames of minutes that fill each day from 0 to 1440. The
 * days of the period are listed once. Then, for each member, the approved weekly pattern is laid
 * over an unavailable day, and the exceptions over that. isAvailable asks for a single day in the
 * same way and looks for unavailable frames in it, so the drawn schedule and the check follow the
 * same rules.
 */
import { DateTime } from 'luxon';
import type { ScheduleMemberAvailability } from '@/model/scheduling/availability/scheduleAvailability';
import { getTimeOfDay } from '@/model/time/wallClock';
import { DAY, MINUTE } from '../frame/durations';
import { approvedOf, exceptionsOf, findAt, isInForce, type Weekly } from './availabilities';
import { weekOf as startOfWeek } from './calendar';
import type { Company } from './companies';
import { EVERY_DAY, weekOf } from './createAvailabilities';
import type { Workplace } from './perCompany';

/**
 * The week that stands in where a member has no weekly pattern in force.
 */
const always = weekOf(EVERY_DAY);

type Period = { fromDate: number; toDate: number; timeZone: string };

function daysOf({ fromDate, toDate, timeZone }: Period, company: Company) {
  const days = [];
  let day = DateTime.fromMillis(fromDate, { zone: timeZone }).startOf('day');
  // A day that starts exactly at toDate still counts, so a period whose two ends are equal gives
  // one day.
  while (day.toMillis() <= toDate) {
    const { ordinal, weekday } = day;
    const startsAt = day.toMillis();
    const week = countWeeks(startsAt, company);
    // Moving on before the push makes endsAt the next local midnight. Adding a calendar day, not
    // 24 hours, keeps this right on days when the clocks change.
    day = day.plus({ days: 1 });
    // Luxon counts Monday as 1 to Sunday as 7; the remainder turns Sunday into 0.
    days.push({ ordinal, week, weekday: weekday % 7, startsAt, endsAt: day.toMillis() });
  }
  return days;
}

/** The number of the company's week, which goes on over the ends of years: so do weeks that alternate. */
function countWeeks(ms: number, company: Company): number {
  // Takes the local date of the week's start as if it were UTC, so clock changes cannot shift the
  // count. Monday 1 January 2024 is day 19723 since 1970, which gives week 2817, and the Monday
  // after it gives 2818. Luxon counts months from 1, Date.UTC from 0.
  const { year, month, day } = startOfWeek(company, ms);
  return Math.floor(Date.UTC(year, month - 1, day) / (7 * DAY));
}

/** When members can work, day by day, as the schedule draws it. */
export function scheduleAvailabilitiesOf(
  place: Workplace,
  memberIds: string[],
  period: Period,
  /** One that counts as if it were approved. */
  assumedId?: string,
): Record<string, ScheduleMemberAvailability> {
  // Worked out once for all: a large company has thousands of members.
  const days = daysOf(period, place.company);
  const exceptions = exceptionsOf(place).filter((one) => isInForce(one, assumedId));

  const availabilityOf = (memberId: string): ScheduleMemberAvailability => {
    const known = approvedOf(place, memberId, assumedId);
    // The note and the "preferred" fields come from the pattern in force at the start of the
    // period, even if another one follows within it.
    const { note, ...weekly } = findAt(known, period.fromDate) ?? {};
    const own = exceptions.filter((one) => one.memberId === memberId);
    const preferences = Object.entries(weekly).filter(([field]) => field.startsWith('preferred'));
    const usualOn = ({ startsAt, week, weekday }: (typeof days)[number]) => {
      const { weeks = [always], fromDate } = findAt(known, startsAt) ?? {};
      const isOnlyOne = weeks.length === 1 || !fromDate;
      // Counts the weeks since the pattern began, to pick one of its alternating weeks. With two
      // weeks, the third week after the first gives 3 % 2 = 1, the second of them.
      const passed = isOnlyOne ? 0 : week - countWeeks(fromDate, place.company);
      return usualFrames(weeks[passed % weeks.length]?.days.find(({ day }) => day === weekday));
    };
    // The order of the layers matters, as a later one wins. From 0–1440 unavailable, a usual frame
    // of 540–1020 leaves 0–540 and 1020–1440 around it, and an exception then cuts into those. An
    // exception that reaches over midnight is cut to the day, and one that ends a millisecond
    // before midnight still fills it to 1440.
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

/**
 * A day that is off or not found adds no frame, so it stays unavailable unless an exception covers
 * it.
 */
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

/** Whether the member can work all that time, also if a change were approved. */
export function isAvailable(
  place: Workplace,
  memberId: string,
  from: number,
  to: number,
  assumedId?: string,
): boolean {
  const timeZone = place.company.group.timeZone ?? 'utc';
  // Both ends are the same moment, so the answer holds just the day on which `from` falls.
  const period = { fromDate: from, toDate: from, timeZone };
  const { days = {} } =
    scheduleAvailabilitiesOf(place, [memberId], period, assumedId)[memberId] ?? {};
  const frames = Object.values(days)[0] ?? [];
  const start = minutesAt(from, timeZone);
  // Frames end at 1440, so the end is capped there: 22:00 plus four hours would be 1560.
  const end = Math.min(start + Math.round((to - from) / MINUTE), 1440);
  // Frames that merely touch do not clash: work from 540 fits a day that is unavailable until 540.
  return !frames.some((one) => !one.available && one.start < end && one.end > start);
}
