import type { Duration } from 'luxon';
import {
  NUMBER_OF_MILLISECONDS_PER_DAY,
  NUMBER_OF_MILLISECONDS_PER_HOUR,
  NUMBER_OF_MILLISECONDS_PER_MINUTE,
} from './units';

const LENGTHS: Record<string, number> = {
  d: NUMBER_OF_MILLISECONDS_PER_DAY,
  h: NUMBER_OF_MILLISECONDS_PER_HOUR,
  m: NUMBER_OF_MILLISECONDS_PER_MINUTE,
};

/** Whole milliseconds: 2.3 hours are a hair less than 2 hours and 18 minutes in floating point. */
export const wholeMs = (duration: Duration): number => Math.round(duration.toMillis());

/**
 * Writes a duration by a pattern such as "h'h' m'm'", larger units first. The date library knows these
 * patterns too, but parses them for every text, which a long list feels.
 */
export function formatDurationPattern(duration: Duration, pattern: string): string {
  let rest = wholeMs(duration);
  return pattern.replace(/'([^']*)'|[dhm]/g, (unit, literal?: string) => {
    const length = LENGTHS[unit];
    if (!length) return literal ?? '';
    const count = Math.trunc(rest / length);
    rest -= count * length;
    return String(count);
  });
}
