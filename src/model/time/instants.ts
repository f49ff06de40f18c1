import { DateTime, Duration } from 'luxon';

/** An instant that the service sent, in the device's zone; nothing when it sent none. */
export const toDateTime = (ms: number | null | undefined): DateTime | undefined =>
  ms == null ? undefined : DateTime.fromMillis(ms);

export const toDuration = (ms: number | null | undefined): Duration | undefined =>
  ms == null ? undefined : Duration.fromMillis(ms);

export function minutesToDuration(minutes: number): Duration;
export function minutesToDuration(minutes: number | null | undefined): Duration | undefined;
export function minutesToDuration(minutes: number | null | undefined): Duration | undefined {
  return minutes == null ? undefined : Duration.fromObject({ minutes });
}
