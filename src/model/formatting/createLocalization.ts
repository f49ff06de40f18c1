/*
 * Builds one object of formatters from a language with its texts and patterns, the company's own
 * time and date formats, and a phone number parser. All of that comes in as arguments, so nothing
 * here reads a catalogue or a session. Money, percentages, distances, relative times and names go
 * on to the neighbouring modules with the language filled in, while dates and times are written
 * here. The returned functions close over the arguments and use no `this`, so callers may
 * destructure them.
 */
import type { CountryCode, PhoneNumber } from 'libphonenumber-js';
import type { DateTime, DateTimeFormatOptions, Duration } from 'luxon';
import { formatDurationPattern, wholeMs } from '@/model/time/formatDurationPattern';
import {
  NUMBER_OF_MILLISECONDS_PER_DAY,
  NUMBER_OF_MILLISECONDS_PER_HOUR,
  SHORT_TIME_FORMAT,
} from '@/model/time/units';
import { getLocalizedName, type LocalizedNames } from '@/model/organisation/getLocalizedName';
import { dateFormats } from './dateFormats';
import { formatDistance } from './formatDistance';
import { type CurrencyDisplay, formatCurrencyShort, formatMoney } from './formatMoney';
import { formatPercentage } from './formatPercentage';
import { formatPostalCode } from './formatPostalCode';
import { formatTimeAgo } from './formatTimeAgo';

/** The language of the texts and the patterns it writes formats with. */
export type LocalizationFormats = {
  language: string;
  general: { notDefined: string };
  distanceFormats: { tokens: { km: string; m: string } };
  durationFormats: Record<
    'short' | 'shortHours' | 'shortMinutes' | 'shortTime' | 'default',
    string
  >;
  moneyFormats: { hourlyMoney: { short: string } };
};

/**
 * A time or short date pattern that is left out or empty falls back to `SHORT_TIME_FORMAT` or to
 * the date library's short date.
 */
export type GroupFormats = {
  timeFormat?: string;
  shortDateFormat?: string;
  preferredLocales?: readonly string[];
};

type MoneyOptions = [digits?: number, currency?: string, display?: CurrencyDisplay];
type ParsePhoneNumber = (text: string, country: CountryCode) => PhoneNumber | undefined;

/** Everything that a screen writes in the person's language and the company's formats. */
export function createLocalization(
  { language, general, distanceFormats, durationFormats, moneyFormats }: LocalizationFormats,
  { timeFormat, shortDateFormat, preferredLocales = [] }: GroupFormats = {},
  parsePhoneNumber: ParsePhoneNumber = () => undefined,
) {
  const locale = { locale: language };
  // The replacement is a function because a replacement string would have its "$" sequences
  // interpreted, and amounts carry that sign. If the pattern comes out empty, the bare amount is
  // shown.
  const hourly = (money: string) =>
    moneyFormats.hourlyMoney.short.replace('{{money}}', () => money) || money;

  const formatTime = (dateTime: DateTime) =>
    dateTime.toFormat(timeFormat || SHORT_TIME_FORMAT, locale);

  /** A text is a pattern, anything else a format of the date library, such as `dateFormats.full`. */
  const formatDate = (
    dateTime: DateTime,
    format: string | DateTimeFormatOptions = dateFormats.medium,
  ) =>
    typeof format === 'string'
      ? dateTime.toFormat(format)
      : dateTime.toLocaleString(format, locale);

  // Names the pattern that shows no needless units: 45 minutes take `shortMinutes`, 120 take
  // `shortHours`, 150 take `shortTime`. The test for a day comes before the one for whole hours,
  // or else exactly 24 hours would be written as hours.
  function durationFormatFor(duration: Duration): keyof typeof durationFormats {
    const ms = wholeMs(duration);
    if (ms < NUMBER_OF_MILLISECONDS_PER_HOUR) return 'shortMinutes';
    if (ms >= NUMBER_OF_MILLISECONDS_PER_DAY) return 'short';
    return ms % NUMBER_OF_MILLISECONDS_PER_HOUR === 0 ? 'shortHours' : 'shortTime';
  }

  return {
    formatMoney: (value: number, ...options: MoneyOptions) =>
      formatMoney(value, language, ...options),

    // Blanks, no-break ones included, leave the amount before the pattern is applied, so those of
    // the pattern itself survive: "15,50 $" becomes "15,50$/h".
    formatHourlyWage: (value: number, ...options: MoneyOptions) =>
      hourly(formatMoney(value, language, ...options).replace(/\s/g, '')),

    /** The range of the first two wages: "$15 - $18/h". */
    formatHourlyWages: (
      wages: readonly (number | null | undefined)[] | null | undefined,
      textLanguage = language,
    ) => {
      // The list is cut to two before gaps are dropped, so [12.5, null, 16] gives 12.5 alone.
      // Null, undefined and 0 count as no wage, and the set merges two equal wages into one.
      const amounts = [...new Set(wages?.slice(0, 2).flatMap((wage) => wage || []))];
      const texts = amounts
        .sort((a, b) => a - b)
        .map((amount) => formatCurrencyShort(amount, textLanguage));
      // After the ascending sort the last text is the highest wage, and it alone gets the hourly
      // pattern. With no wage left, `pop` gives undefined and the "not defined" text is shown.
      const highest = texts.pop();
      return highest ? [...texts, hourly(highest)].join(' - ') : general.notDefined;
    },

    formatPercentage: (ratio: number, digits?: number) =>
      Number.isNaN(ratio) ? '∞' : formatPercentage(ratio, language, digits),

    formatDistance: (metres: number) => formatDistance(metres, language, distanceFormats.tokens),

    /** As people of the number's country write it; a text that is no valid number stays. */
    formatPhoneNumber: (text: string, country: CountryCode = 'CA') => {
      // The default parser finds nothing, so without a real one the text comes back unchanged.
      const number = parsePhoneNumber(text, country);
      return number?.isValid() ? number.formatNational() : text;
    },

    formatPostalCode,
    formatTime,

    /** "9:30a" in companies with a 12-hour clock. */
    formatShortTime: (dateTime: DateTime) =>
      timeFormat === 'h:mm a'
        ? formatTime(dateTime).replace(' AM', 'a').replace(' PM', 'p')
        : dateTime.toFormat(SHORT_TIME_FORMAT, locale),

    formatShortDate: (dateTime: DateTime) =>
      shortDateFormat
        ? dateTime.toFormat(shortDateFormat, locale)
        : dateTime.toLocaleString(dateFormats.short, locale),

    formatDate,

    // A pattern writes the whole result, with no time added: "H" gives just "9" for 9:05. Library
    // options shape only the date, and the time follows after a comma.
    formatDateAndTime: (dateTime: DateTime, format?: string | DateTimeFormatOptions) =>
      typeof format === 'string'
        ? dateTime.toFormat(format)
        : `${formatDate(dateTime, format)}, ${formatTime(dateTime)}`,

    /** Without a format its length decides: "45m", "2h", "2h 30m", "1d 1h 0m". */
    formatDuration: (duration: Duration, format = durationFormatFor(duration)) =>
      formatDurationPattern(duration, durationFormats[format]),

    formatTimeAgo: (base: DateTime, dateTime: DateTime) => formatTimeAgo(base, dateTime, language),

    getLocalizedValue: (names: LocalizedNames | null | undefined) =>
      getLocalizedName(names, language, preferredLocales),
  };
}
