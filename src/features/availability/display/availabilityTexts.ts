import type { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import type { createLocalization } from '@/model/formatting/createLocalization';
import { dateFormats } from '@/model/formatting/dateFormats';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import { isDayAvailability } from '@/model/scheduling/availability/AvailabilityType';
import type { DateAvailability } from '@/model/scheduling/availability/DateAvailability';
import type {
  WeekDayAvailability,
  WeekDayAvailabilityDay,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { isSameDate } from '@/model/time/dates';
import { readDay } from '@/model/time/instants';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { getWeekDayNames } from '@/model/time/weekdays';

export type Availability = WeekDayAvailability | DateAvailability;
type Localization = ReturnType<typeof createLocalization>;

const { t } = i18n;

export function getFormattedAvailabilityType(availability: Availability): string {
  if (isDayAvailability(availability))
    return availability.name || t('availability:dayAvailability');
  return t(availability.available ? 'availability:available' : 'availability:unavailable');
}

export const getFormattedWeekDayAvailabilityDay = ({
  day,
}: Pick<WeekDayAvailabilityDay, 'day'>): string =>
  toCapFirstLetter(getWeekDayNames('long', i18n.language)[day] ?? '');

/** "8:00 - 12:00", or that it is the whole day. */
export const formatFrame = (
  { isAllDay, startDateTime, endDateTime }: TimeFrame,
  formatTime: Localization['formatTime'],
): string =>
  isAllDay ? t('availability:allDay') : `${formatTime(startDateTime)} - ${formatTime(endDateTime)}`;

/** From when to when it counts. The days of a weekly availability are those of the company's calendar. */
export function formatAvailabilityRange(
  availability: Availability,
  { formatDate, formatDateAndTime, formatTime }: Localization,
  companyZone?: string,
): string | undefined {
  if (isDayAvailability(availability)) {
    const { fromDate, toDate } = availability;
    const write = (ms: number) => formatDate(readDay(ms, companyZone), dateFormats.full);
    if (fromDate == null) return undefined;
    const dateStart = write(fromDate);
    return toDate == null
      ? t('availability:dateRangeNoEndDate', { dateStart })
      : t('availability:dateRange', {
          dateStart, // Some end with the midnight after their last day.
          dateEnd: write(toDate - 1),
        });
  }
  const { fromDateDateTime: from, toDateDateTime: to, isAllDay } = availability;
  const last = availability.toDateDateTimeNormalized;
  const isOneDay = isSameDate(from, last);
  const type = getFormattedAvailabilityType(availability);
  if (isAllDay && isOneDay) return type;
  const write = (end: DateTime) => {
    if (isAllDay) return formatDate(end);
    return isOneDay ? formatTime(end) : formatDateAndTime(end);
  };
  const range = t('availability:dateRange', {
    dateStart: write(from),
    dateEnd: write(isAllDay ? last : to),
  });
  return `${type} ${range.toLocaleLowerCase(i18n.language)}`;
}
