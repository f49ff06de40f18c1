import type { DateTime, ToRelativeUnit } from 'luxon';
import {
  NUMBER_OF_MILLISECONDS_PER_DAY,
  NUMBER_OF_MILLISECONDS_PER_HOUR,
  NUMBER_OF_MILLISECONDS_PER_MINUTE,
} from '@/model/time/units';

// The library tries every unit from years down, at a price for each one that counts calendar days.
function unitsWithin(ms: number): ToRelativeUnit[] | undefined {
  if (ms < 23 * NUMBER_OF_MILLISECONDS_PER_HOUR) return ['hours', 'minutes'];
  if (ms < 27 * NUMBER_OF_MILLISECONDS_PER_DAY) return ['days', 'hours'];
  return undefined;
}

/** "2 days ago", "in 3 hours", "now": the moment as seen from the base, which runs by minutes. */
export function formatTimeAgo(base: DateTime, dateTime: DateTime, language: string): string {
  // Heavy on phones: it runs with the first of these texts.
  require('@/platform/relativeTimes');
  const distance = Math.abs(dateTime.toMillis() - base.toMillis());
  if (distance < NUMBER_OF_MILLISECONDS_PER_MINUTE)
    return new Intl.RelativeTimeFormat(language, { numeric: 'auto' }).format(0, 'second');
  const unit = unitsWithin(distance);
  return dateTime.toRelative({ base, locale: language, unit }) ?? '';
}
