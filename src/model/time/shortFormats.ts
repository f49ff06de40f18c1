import { DateTime, type DateTimeFormatOptions, type Duration } from 'luxon';
import { formatDurationToShort as formatByLength } from './formatDurationToShort';

const formats = { short: "d'd' h'h' m'm'", shortTime: "h'h' m'm'", shortMinutes: "m'm'" };
const frenchFormats = { ...formats, short: "d'j' h'h' m'm'" };

/** "45m", "2h 0m", "1d 1h 0m" */
export const formatDurationToShort = (duration: Duration, language: string): string =>
  formatByLength(duration, language === 'fr' ? frenchFormats : formats);

/** "Mar 3 - Apr 5, 2025": a year that both dates share is written once. */
export function formatDateSpan(
  start: DateTime,
  end: DateTime,
  format: DateTimeFormatOptions = DateTime.DATE_MED,
): string {
  const { year, ...withoutYear } = format;
  const startFormat = year && start.year === end.year ? withoutYear : format;
  return `${start.toLocaleString(startFormat)} - ${end.toLocaleString(format)}`;
}
