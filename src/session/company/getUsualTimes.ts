import type { DateTime } from 'luxon';
import { nextTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import type { ScheduleSettings } from './settings';

const EIGHT = 8 * 60;
const NINE = 9 * 60;

/** When people of the company usually work; a night shift ends on the next day. */
export function getUsualTimes(
  day: DateTime,
  { defaultWorkStartsAtInM, defaultWorkEndsAtInM }: ScheduleSettings,
) {
  const startsAt = setTimeOfDay(day, defaultWorkStartsAtInM?.value || EIGHT);
  return { startsAt, endsAt: nextTimeOfDay(startsAt, defaultWorkEndsAtInM?.value || NINE) };
}
