import { randomUUID } from 'node:crypto';
import { DateTime } from 'luxon';
import type { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { DAY } from '../../frame/durations';
import { separate, type Workplace } from '../perCompany';
import type { Viewer } from '../Viewer';
import { possibleActions } from './actionRules';
import { createShift, type Shift } from './Shift';
import { shiftsOf } from './shifts';

/** More than a year of days. */
const MOST_SHIFTS = 400;

/** People know a series by its code. */
const seriesOf = (shift: Shift, place: Workplace): Shift[] =>
  shift.rrule && shift.code ? shiftsOf(place).filter(({ code }) => code === shift.code) : [shift];

/** The shift, and those of its series that the scope names and with which the same is possible. */
export function shiftsInScope(
  code: EventActionCode,
  shift: Shift,
  { andTheFollowing, all, toDate = Infinity }: RecurrenceRequest,
  viewer: Viewer,
): Shift[] {
  if (!andTheFollowing && !all) return [shift];
  const others = seriesOf(shift, viewer).filter(
    (one) =>
      one !== shift &&
      (all || (one.startsAt > shift.startsAt && one.startsAt <= toDate)) &&
      possibleActions(one, viewer).includes(code),
  );
  return [shift, ...others];
}

/** The rest of the series. Rules count in the times of the wall clock, which the library takes for UTC. */
function readRule({
  rrule = '',
  startsAt,
  timeZone,
}: Pick<Shift, 'rrule' | 'startsAt' | 'timeZone'>) {
  const start = DateTime.fromMillis(startsAt, { zone: timeZone })
    .setZone('utc', { keepLocalTime: true })
    .toJSDate();
  const { origOptions } = RRuleExtended.fromString(rrule);
  return { start, rule: new RRuleExtended({ ...origOptions, dtstart: start }) };
}

export function isLastOfSeries(shift: Shift): boolean {
  if (!shift.rrule?.includes('UNTIL=')) return false;
  const { start, rule } = readRule(shift);
  return !rule.after(start);
}

/** When the shifts are that follow this one in its series. */
export function spansAfter(
  shift: Pick<Shift, 'startsAt' | 'endsAt' | 'timeZone' | 'rrule'>,
): Pick<Shift, 'startsAt' | 'endsAt'>[] {
  const { start, rule } = readRule(shift);
  const move = (ms: number, days: number) =>
    DateTime.fromMillis(ms, { zone: shift.timeZone }).plus({ days }).toMillis();
  return rule
    .all((_, count) => count < MOST_SHIFTS)
    .map((next) => Math.round((next.getTime() - start.getTime()) / DAY))
    .filter((days) => days > 0)
    .map((days) => ({
      startsAt: move(shift.startsAt, days),
      endsAt: move(shift.endsAt, days),
    }));
}

const WEEK = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];

/** The rule of a series that moves with this shift, perhaps to other days of the week. */
export function moveRule({ rrule, startsAt, timeZone }: Shift, to: number): string | undefined {
  const weekdayAt = (ms: number) => DateTime.fromMillis(ms, { zone: timeZone }).weekday;
  const days = weekdayAt(to) - weekdayAt(startsAt) + WEEK.length;
  return rrule?.replace(
    /(?<=BYDAY=|,)[A-Z]{2}/g,
    (day) => WEEK[(WEEK.indexOf(day) + days) % WEEK.length] ?? day,
  );
}

const nextCode = (shifts: readonly Shift[]): string =>
  `LF-${shifts.reduce((last, { code }) => Math.max(last, Number(code?.slice(3)) || 0), 0) + 1}`;

/** Makes a series of the shift. What followed it so far stays as it is on the days that are still in it. */
export function repeatShift(shift: Shift, place: Workplace, toDate = Infinity): Shift[] {
  const shifts = shiftsOf(place);
  const dayOf = ({ startsAt }: Pick<Shift, 'startsAt'>) =>
    DateTime.fromMillis(startsAt, { zone: shift.timeZone }).toISODate();
  const isMeant = ({ startsAt }: Pick<Shift, 'startsAt'>) =>
    startsAt > shift.startsAt && startsAt <= toDate;
  const spans = spansAfter(shift).filter(isMeant);
  const days = new Set(spans.map(dayOf));
  const former = seriesOf(shift, place).filter(isMeant);
  for (const one of former)
    if (days.has(dayOf(one))) one.rrule = shift.rrule;
    else shifts.splice(shifts.indexOf(one), 1);
  shift.code ??= nextCode(shifts);
  const { seenAt: _seenAt, clocking: _clocking, ...first } = shift;
  const taken = new Set(former.map(dayOf));
  const copies = spans
    .filter((span) => !taken.has(dayOf(span)))
    .map((span) => createShift({ ...separate(first), _id: randomUUID(), ...span }));
  shifts.push(...copies);
  return copies;
}

/** Goes on with the series that ends with this shift: for eight weeks, or until a date within a year. */
export function renewSeries(last: Shift, until: number | undefined, place: Workplace): void {
  const { startsAt, rrule = '', timeZone, tasks } = last;
  const { teamId, skillId, locationId, subLocationId, memberId, code } = last;
  const { qualifications, settings, premiums, createdByMemberId } = last;
  const read = (ms: number) => DateTime.fromMillis(ms, { zone: timeZone });
  const end = read(Math.min(until ?? startsAt + 56 * DAY, startsAt + 366 * DAY));
  const endless = rrule.replace(/;UNTIL=[^;]*/, '');
  for (const shift of seriesOf(last, place))
    shift.rrule = `${endless};UNTIL=${end.toFormat('yyyyMMdd')}T235959Z`;

  for (const span of spansAfter(last)) {
    const shift = createShift({
      _id: randomUUID(),
      ...span,
      rrule: last.rrule,
      timeZone,
      teamId,
      skillId,
      locationId,
      subLocationId,
      memberId,
      code,
      qualifications,
      settings,
      premiums,
      createdByMemberId,
      tasks: tasks?.map(({ taskId }) => ({ taskId, completed: false })),
    });
    shiftsOf(place).push(separate(shift));
  }
}
