import { DateTime } from 'luxon';
import { NUMBER_OF_MINUTES_PER_DAY, NUMBER_OF_MINUTES_PER_HOUR } from './units';

/*
 * Times of day are minutes as a clock on the wall shows them, whatever hour was skipped or repeated
 * that night. Counting elapsed minutes from midnight is an hour off on those days.
 */

/** The moment of that calendar day when the clock shows hour and minute; 1440 is the next midnight. */
export function setTimeOfDay(day: DateTime, minutes: number): DateTime {
  const days = Math.floor(minutes / NUMBER_OF_MINUTES_PER_DAY);
  const rest = minutes - days * NUMBER_OF_MINUTES_PER_DAY;
  return day
    .startOf('day')
    .plus({ days })
    .set({
      hour: Math.floor(rest / NUMBER_OF_MINUTES_PER_HOUR),
      minute: rest % NUMBER_OF_MINUTES_PER_HOUR,
    });
}

/**
 * A time of day that belongs to no date, for showing and picking it. In UTC every one exists, which the night
 * of a clock change cannot say.
 */
export const onAnyDay = (minutes: number): DateTime => setTimeOfDay(DateTime.utc(2025), minutes);

export const getTimeOfDay = (dateTime: DateTime): number =>
  dateTime.hour * NUMBER_OF_MINUTES_PER_HOUR + dateTime.minute;

/** The first moment after the given one when the clock shows that time. */
export function nextTimeOfDay(after: DateTime, minutes: number): DateTime {
  const sameDay = setTimeOfDay(after, minutes);
  return sameDay > after ? sameDay : setTimeOfDay(after.plus({ days: 1 }), minutes);
}

/** The moment when clocks in the zone show that date and time. */
export const wallClockIn = (dateTime: DateTime, zone: string): DateTime =>
  dateTime.setZone(zone, { keepLocalTime: true });
