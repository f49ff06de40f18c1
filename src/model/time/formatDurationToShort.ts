import type { Duration } from 'luxon';
import { formatDurationPattern, wholeMs } from './formatDurationPattern';
import { NUMBER_OF_MILLISECONDS_PER_DAY, NUMBER_OF_MILLISECONDS_PER_HOUR } from './units';

export function formatDurationToShort(
  duration: Duration,
  formats: { short: string; shortTime: string; shortMinutes: string },
): string {
  const ms = wholeMs(duration);
  if (ms < NUMBER_OF_MILLISECONDS_PER_HOUR)
    return formatDurationPattern(duration, formats.shortMinutes);
  if (ms < NUMBER_OF_MILLISECONDS_PER_DAY)
    return formatDurationPattern(duration, formats.shortTime);
  return formatDurationPattern(duration, formats.short);
}
