import { DateTime } from 'luxon';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { getEndOfSeries, readLastDay } from '@/model/time/recurrence/getLastDay';

/**
 * How far a series could go on: at least a day beyond its present end, or planned shifts would be cut off.
 * The times are those of the shift, on the days at work.
 */
export function getRenewal(event: ScheduleEvent): { earliest: DateTime; proposed: DateTime } {
  const { startsAtDateTime: start } = event;
  const rule = event.getRecurrenceRule();
  const until = rule && getEndOfSeries(rule);
  const { year, month, day } = until ? readLastDay(until) : start;
  const end = DateTime.max(start, start.set({ year, month, day }));
  return { earliest: end.plus({ days: 1 }), proposed: end.plus({ weeks: 1 }) };
}
