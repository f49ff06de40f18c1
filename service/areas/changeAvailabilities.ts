import { DateTime } from 'luxon';
import {
  availabilityEndpoints,
  memberAvailabilityEndpoints,
  type WeekDayAvailabilityBody,
} from '@/model/scheduling/availability/endpoints';
import type { Json } from '@/http/Json';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { setTimeOfDay } from '@/model/time/wallClock';
import {
  availabilitiesOf,
  type Exception,
  exceptionIn,
  showWeekly,
  type Weekly,
  weeklyIn,
} from '../data/availabilities';
import type { Viewer } from '../data/Viewer';
import { oneOf, orNull } from '../frame/fields';
import { handle } from '../frame/handle';
import type { Texts } from '../frame/languages';
import { alreadyDecided, found, Refusal } from '../frame/Refusal';

const { APPROVED, NEEDS_APPROVAL, REFUSED } = ApprovalStatus;

const tooLate: Texts = {
  en: 'The deadline has passed.',
  fr: 'La date limite est dépassée.',
  es: 'La fecha límite ha pasado.',
};
const endsTooSoon: Texts = {
  en: 'The end must be after the start.',
  fr: 'La fin doit suivre le début.',
  es: 'El final debe ser posterior al inicio.',
};

const preference = orNull('number');
const weeklyFields = {
  weeks: [
    {
      days: [
        {
          day: 'number',
          isOn: 'boolean',
          timeFrames: [{ startInMin: 'number', endInMin: 'number', preferred: 'boolean' }],
        },
      ],
    },
  ],
  'fromDate?': preference,
  'toDate?': preference,
  'allowReplacementsOutsideAvailabilities?': 'boolean',
  'name?': 'string',
  'note?': 'string',
  'preferredMinHoursPerWeek?': preference,
  'preferredMaxHoursPerWeek?': preference,
  'preferredMaxHoursPerPayPeriod?': preference,
  'preferredMaxRestingHours?': preference,
  'preferredMaxWeekDays?': preference,
  'preferredMaxWeekendDays?': preference,
  'preferredMaxShiftsPerDay?': preference,
  'preferredMaxShiftsPerWeek?': preference,
  'preferredTeamIds?': ['string'],
  'preferredSkillIds?': ['string'],
  'preferredLocationIds?': ['string'],
} as const;

const decision = { body: { status: oneOf(APPROVED, REFUSED), 'reason?': 'string' } } as const;

/** Until the deadline people change what is their own; their managers always do, and need nobody's word. */
function approvalFor(viewer: Viewer, memberId: string): Weekly['approval'] {
  if (viewer.answersFor(memberId)) return { status: APPROVED, updatedAt: viewer.now };
  if (viewer.now > availabilitiesOf(viewer).deadlineAt)
    throw new Refusal(403, tooLate[viewer.language]);
  return { status: NEEDS_APPROVAL };
}

function checkWeekly({ weeks, fromDate, toDate }: Json<WeekDayAvailabilityBody>, viewer: Viewer) {
  const frames = weeks.flatMap(({ days }) => days).flatMap(({ timeFrames }) => timeFrames);
  const isInOrder = frames.every(({ startInMin, endInMin }) => startInMin < endInMin);
  if (!isInOrder || (toDate ?? Infinity) <= (fromDate ?? 0))
    throw new Refusal(400, endsTooSoon[viewer.language]);
}

function decide(
  one: Weekly | Exception,
  { status, reason }: { status: typeof APPROVED | typeof REFUSED; reason?: string },
  viewer: Viewer,
) {
  if (!viewer.answersFor(one.memberId)) throw new Refusal(403, 'Managers decide');
  if (one.approval?.status !== NEEDS_APPROVAL)
    throw new Refusal(409, alreadyDecided[viewer.language]);
  one.approval = { status, reason, updatedAt: viewer.now };
}

/** People take back what waits; what counts already is their manager's to delete. */
function remove<One extends Weekly | Exception>(list: One[], one: One, viewer: Viewer) {
  // Approved leave is taken back where it was asked for.
  if (!list.includes(one)) throw new Refusal(409, alreadyDecided[viewer.language]);
  if (one.approval?.status !== NEEDS_APPROVAL && !viewer.answersFor(one.memberId))
    throw new Refusal(403, alreadyDecided[viewer.language]);
  list.splice(list.indexOf(one), 1);
}

function addExceptions(
  viewer: Viewer,
  memberId: string,
  periods: Pick<Exception, 'fromDate' | 'toDate' | 'timeZone' | 'available' | 'note'>[],
) {
  const { _id } = found(viewer.findKnown(memberId));
  if (periods.some(({ fromDate, toDate }) => fromDate >= toDate))
    throw new Refusal(400, endsTooSoon[viewer.language]);
  const approval = approvalFor(viewer, _id);
  const { exceptions } = availabilitiesOf(viewer);
  for (const period of periods)
    exceptions.push({
      ...period,
      _id: `exception-${exceptions.length + 1}-${viewer.now}`,
      memberId: _id,
      createdAt: viewer.now,
      approval,
    });
}

export const changeAvailabilities = [
  handle(memberAvailabilityEndpoints.createWeekDayAvailability, { body: weeklyFields }, (call) => {
    const { viewer } = call;
    const { _id } = found(viewer.findKnown(call.params.memberId));
    checkWeekly(call.body, viewer);
    const { weekly } = availabilitiesOf(call);
    weekly.push({
      ...call.body,
      _id: `weekly-${weekly.length + 1}-${viewer.now}`,
      memberId: _id,
      createdAt: viewer.now,
      approval: approvalFor(viewer, _id),
    });
  }),
  handle(availabilityEndpoints.updateWeekDayAvailability, { body: weeklyFields }, (call) => {
    const { viewer } = call;
    const one = weeklyIn(call);
    checkWeekly(call.body, viewer);
    const approval = approvalFor(viewer, one.memberId);
    return showWeekly(Object.assign(one, call.body, { approval }), viewer);
  }),
  handle(availabilityEndpoints.decideWeekDayAvailability, decision, (call) =>
    decide(weeklyIn(call), call.body, call.viewer),
  ),
  handle(availabilityEndpoints.deleteWeekDayAvailability, (call) =>
    remove(availabilitiesOf(call).weekly, weeklyIn(call), call.viewer),
  ),

  handle(
    memberAvailabilityEndpoints.createDateAvailabilities,
    {
      body: {
        dates: ['number'],
        fromInM: 'number',
        toInM: 'number',
        timeZone: 'string',
        available: 'boolean',
        note: 'string',
      },
    },
    (call) => {
      const { dates, fromInM, toInM, timeZone, available, note } = call.body;
      const periods = dates.map((date) => {
        const day = DateTime.fromMillis(date, { zone: timeZone });
        const at = (minutes: number) => setTimeOfDay(day, minutes).toMillis();
        return { fromDate: at(fromInM), toDate: at(toInM), timeZone, available, note };
      });
      addExceptions(call.viewer, call.params.memberId, periods);
    },
  ),
  handle(availabilityEndpoints.decideDateAvailability, decision, (call) =>
    decide(exceptionIn(call), call.body, call.viewer),
  ),
  handle(availabilityEndpoints.deleteDateAvailability, (call) =>
    remove(availabilitiesOf(call).exceptions, exceptionIn(call), call.viewer),
  ),
];
