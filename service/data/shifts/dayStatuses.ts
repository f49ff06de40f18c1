/*
 * Turns the shifts a request selects into a record with one entry per day that has a shift. Each
 * shift is tested against the marks once, and the levels it earns are merged into the entry of
 * every day it is shown on. Days without a shift get no entry at all.
 */
import { DateTime, FixedOffsetZone } from 'luxon';
import { NotificationLevel } from '@/model/organisation/NotificationLevel';
import type { GetDayStatusesRequest } from '@/model/scheduling/event/endpoints';
import type { EventDayStatus } from '@/model/scheduling/event/EventDayStatuses';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { MINUTE } from '../../frame/durations';
import type { Viewer } from '../Viewer';
import { selectShifts } from './selectShifts';
import type { Shift } from './Shift';
import { countsAs } from './stats';

/** What a day is marked with, the most urgent first. */
const marks: [NotificationLevel, ...EventStats[]][] = [
  [NotificationLevel.HIGH, EventStats.UnfilledShifts],
  [
    NotificationLevel.MEDIUM,
    EventStats.ReplacementAndSwapRequestsToApprove,
    EventStats.ShiftsToApprove,
  ],
  [NotificationLevel.BLUE, EventStats.UserAvailableShifts],
];

/** The marks of a calendar strip, by "_" and the number of the day in its year. */
export function dayStatusesOf(
  viewer: Viewer,
  { timeZoneOffset, shiftOverTwoDaysDisplay, ...asked }: GetDayStatusesRequest,
): Record<string, EventDayStatus> {
  // Luxon takes the offset in minutes, so -14,400,000 milliseconds become -240, which is UTC-4.
  const zone = FixedOffsetZone.instance(timeZoneOffset / MINUTE);
  const keyOf = (ms: number) => `_${DateTime.fromMillis(ms, { zone }).ordinal}`;
  const { START, END } = ScheduleShiftOverTwoDaysDisplay;
  const daysOf = ({ startsAt, endsAt }: Shift) => {
    if (shiftOverTwoDaysDisplay === START) return [keyOf(startsAt)];
    // One millisecond is taken off so that a shift from 18:00 to midnight still belongs to the day
    // it began on.
    if (shiftOverTwoDaysDisplay === END) return [keyOf(endsAt - 1)];
    return [...new Set([keyOf(startsAt), keyOf(endsAt - 1)])];
  };

  const statuses: Record<string, EventDayStatus> = {};
  for (const shift of selectShifts(viewer, asked, asked)) {
    const levels = marks
      .filter(([, ...stats]) => stats.some((one) => countsAs(one, shift, viewer)))
      .map(([level]) => level);
    for (const day of daysOf(shift)) {
      const status = (statuses[day] ??= { isWorking: false, notifLevels: [] });
      // Once true it stays true, whatever shifts follow on that day.
      status.isWorking ||= shift.memberId === viewer.id && !shift.isCancelled;
      // Rebuilding the list from the marks keeps their order and drops duplicates: a day with BLUE
      // that then earns HIGH reads HIGH, BLUE.
      status.notifLevels = marks
        .map(([level]) => level)
        .filter((level) => levels.includes(level) || status.notifLevels.includes(level));
    }
  }
  return statuses;
}
