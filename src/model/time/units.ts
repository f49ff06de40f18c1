export const NUMBER_OF_DAYS_PER_WEEK = 7;
export const NUMBER_OF_MINUTES_PER_HOUR = 60;
export const NUMBER_OF_MINUTES_PER_DAY = 1440;
export const NUMBER_OF_SECONDS_PER_MINUTE = 60;
export const NUMBER_OF_MILLISECONDS_PER_SECOND = 1000;
export const NUMBER_OF_MILLISECONDS_PER_MINUTE = 60_000;
export const NUMBER_OF_MILLISECONDS_PER_HOUR = 3_600_000;
export const NUMBER_OF_MILLISECONDS_PER_DAY = 86_400_000;

/** The 24-hour clock, as a pattern of the date library. */
export const SHORT_TIME_FORMAT = 'H:mm';

export const minutesToMs = (minutes: number): number => minutes * NUMBER_OF_MILLISECONDS_PER_MINUTE;
