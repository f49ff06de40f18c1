import { DateTime, Duration } from 'luxon';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from './units';
import { findZone } from './zones/findZone';

/** An instant that the service sent, in the device's zone; nothing when it sent none. */
export const toDateTime = (ms: number | null | undefined): DateTime | undefined =>
  ms == null ? undefined : DateTime.fromMillis(ms);

/**
 * An instant in the zone it belongs to, or in the device's where the device does not know that zone.
 * A record without the instant has an invalid date, which takes no screen down.
 */
export function readInstant(ms: number, zone?: string | null): DateTime {
  if (!Number.isFinite(ms)) return DateTime.invalid('no instant');
  const there = DateTime.fromMillis(ms, { zone: zone ? findZone(zone) : undefined });
  return there.isValid ? there : DateTime.fromMillis(ms);
}

/**
 * A time of a whole day, which is the same day wherever somebody looks at it. It stands in UTC: after a flight,
 * what counts in the device's zone and what writes its dates may go by different ones until the app starts anew.
 */
export const readDay = (ms: number, zone?: string | null): DateTime =>
  readInstant(ms, zone).setZone('utc', { keepLocalTime: true });

export const toDuration = (ms: number | null | undefined): Duration | undefined =>
  ms == null ? undefined : Duration.fromMillis(ms);

export function minutesToDuration(minutes: number): Duration;
export function minutesToDuration(minutes: number | null | undefined): Duration | undefined;
export function minutesToDuration(minutes: number | null | undefined): Duration | undefined {
  return minutes == null ? undefined : Duration.fromObject({ minutes });
}

type Instant = { valueOf(): number };
const minuteOf = (instant: Instant) => Math.floor(+instant / NUMBER_OF_MILLISECONDS_PER_MINUTE);

/**
 * How long it is between two times that stand beside it: they are written without their seconds, so those do
 * not count. Nothing while one of them is unknown.
 */
export const lengthBetweenTimes = (start: Instant, end: Instant): Duration =>
  minutesToDuration(minuteOf(end) - minuteOf(start) || 0);
