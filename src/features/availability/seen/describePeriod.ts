/*
 * Turns an exception into one sentence, choosing between two dates, one date with two times, and
 * one date marked as all day. The caller decides how a time is written, while dates and words
 * follow the current language.
 */
import type { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import { dateFormats } from '@/model/formatting/dateFormats';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import type { DateAvailability } from '@/model/scheduling/availability/DateAvailability';
import { isSameDate } from '@/model/time/dates';

const { t } = i18n;

/** "On Mon, Jan 6, 2025 From 8:00 To 17:00": when an exception counts, by the clock of its own zone. */
export function describePeriod(
  exception: DateAvailability,
  formatTime: (time: DateTime) => string,
): string {
  const { fromDateDateTime: from, toDateDateTime: to, isAllDay } = exception;
  const last = exception.toDateDateTimeNormalized;
  const write = (date: DateTime) =>
    date.toLocaleString(dateFormats.mediumWithWeekday, { locale: i18n.language });
  const range = (start: string, end: string) =>
    `${t('availability:fromTime')} ${start} ${t('availability:toTime')} ${end}`;

  // Whole days close with the normalized end: Dec 30 to Jan 2 at 0:00 reads "To Wed, Jan 1".
  if (!isSameDate(from, last))
    return toCapFirstLetter(range(write(from), write(isAllDay ? last : to)));
  // Ending at midnight puts the raw end on the next date, so 18:00 to 0:00 gets no "On".
  const prefix = isSameDate(from, to) ? `${toCapFirstLetter(t('on'))} ` : '';
  const time = isAllDay
    ? t('availability:allDay').toLocaleLowerCase(i18n.language)
    : range(formatTime(from), formatTime(to));
  return `${prefix}${write(from)} ${time}`;
}
