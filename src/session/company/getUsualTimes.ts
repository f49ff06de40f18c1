import type { DateTime } from 'luxon';
import { nextTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import type { ScheduleSettings } from './settings';

const EIGHT = 8 * 60;
const HOUR = { hours: 1 };

/** When people of the company usually work; a night shift ends on the next day, one without an end in an hour. */
export function getUsualTimes(
  day: DateTime,
  { defaultWorkStartsAtInM, defaultWorkEndsAtInM }: ScheduleSettings,
) {
  const startsAt = setTimeOfDay(day, defaultWorkStartsAtInM?.value || EIGHT);
  const end = defaultWorkEndsAtInM?.value;
  return { startsAt, endsAt: end ? nextTimeOfDay(startsAt, end) : startsAt.plus(HOUR) };
}
