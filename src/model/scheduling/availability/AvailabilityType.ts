import type { DateAvailability } from './DateAvailability';
import type { WeekDayAvailability } from './WeekDayAvailability';

/** Which kind an id belongs to where nothing but the id travels. */
export enum AvailabilityType {
  DateAvailability = 'DateAvailability',
  DayAvailability = 'DayAvailability',
}

/** The same choice in a list of what comes next. */
export enum UpcomingItemType {
  weekDay = 'weekDay',
  availability = 'availability',
}

export const isDayAvailability = (
  record: Partial<WeekDayAvailability | DateAvailability>,
): record is WeekDayAvailability => 'weeks' in record && record.weeks != null;

export const isDateAvailability = (
  record: Partial<WeekDayAvailability | DateAvailability>,
): record is DateAvailability => 'available' in record && record.available != null;
