/*
 * Checks the formatters in three ways. Most tests call `createLocalization` with the fixed
 * patterns below and need neither catalogue nor session. Some compare the app's own duration and
 * relative time code with what luxon writes for the same value. The last two render components
 * through `useLocalization`, to see that phone numbers are redrawn and that the catalogue's
 * formats arrive.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DateTime, Duration } from 'luxon';
import { Text } from 'react-native';
import { startI18n } from '@/i18n/i18n';
import { formatDurationPattern } from '@/model/time/formatDurationPattern';
import { loadPhoneNumbers } from './phoneNumbers';
import {
  createLocalization,
  type GroupFormats,
  type LocalizationFormats,
} from './createLocalization';
import { dateFormats } from './dateFormats';
import { formatCurrencyShort, formatMoney } from './formatMoney';
import { AppLocalizationContextProvider } from './LocalizationContext';
import { useLocalization } from './useLocalization';

/**
 * `durationFormatFor` does not pick `default`, so its text plays no part in these tests.
 */
const formats = (language: string): LocalizationFormats => ({
  language,
  general: { notDefined: 'ND' },
  distanceFormats: { tokens: { km: 'km', m: 'm' } },
  durationFormats: {
    short: "d'd' h'h' m'm'",
    shortHours: "h'h'",
    shortMinutes: "m'm'",
    shortTime: "h'h' m'm'",
    default: '',
  },
  moneyFormats: { hourlyMoney: { short: '{{money}}/h' } },
});
/**
 * No phone number parser is passed, so phone numbers would stay as typed here.
 */
const localization = (language = 'en', group?: GroupFormats) =>
  createLocalization(formats(language), group);
/** Numbers and dates hold no-break blanks of several kinds. */
const plain = (text: string) => text.replace(/\s/g, ' ');
/**
 * A fixed zone keeps the results independent of the machine and gives the tests a known clock
 * change.
 */
const at = (iso: string) => DateTime.fromISO(iso, { zone: 'America/Toronto' });

describe('money', () => {
  // With one digit the minimum is none, hence "$15.5". Two digits leave the currency its own
  // default, so yen get no decimals. Only the Canadian mark is stripped, and "US" stays.
  it.each([
    [15.5, 'en', 2, 'CAD', '$15.50'],
    [15.5, 'en', 1, 'CAD', '$15.5'],
    [15, 'en', 0, 'CAD', '$15'],
    [15.5, 'fr', 2, 'CAD', '15,50 $'],
    [15.5, 'es', 2, 'CAD', '15,50 $'],
    [15.5, 'fr', 2, 'USD', '15,50 $ US'],
    [15, 'en', 2, 'JPY', 'JP¥15'],
  ])('%s in %s with %s digits of %s is %s', (value, language, digits, currency, expected) => {
    expect(plain(formatMoney(value, language, digits, currency))).toBe(expected);
  });

  it('is short without the decimals of whole amounts', () => {
    expect([15, 15.5].map((value) => formatCurrencyShort(value, 'en'))).toEqual(['$15', '$15.50']);
  });

  // The order given does not matter, equal wages merge, and only the first two places are looked
  // at: 16 is ignored although the second is null. A wage of 0 counts as none.
  it.each([
    [[18, 15], '$15 - $18/h'],
    [[15, 15], '$15/h'],
    [[12.5, null, 16], '$12.50/h'],
    [[0], 'ND'],
    [undefined, 'ND'],
  ])('gives the wages %j as %s', (wages, expected) => {
    expect(localization().formatHourlyWages(wages)).toBe(expected);
  });

  it('stays an hourly wage in French', () => {
    expect(localization('fr').formatHourlyWage(15.5)).toBe('15,50$/h');
  });
});

it('writes ratios and distances', () => {
  const { formatPercentage, formatDistance } = localization();
  expect([formatPercentage(0.1234), formatPercentage(0.1234, 0), formatPercentage(NaN)]).toEqual([
    '12.34%',
    '12%',
    '∞',
  ]);
  // `map` also passes the index and the list, which the formatter ignores as it takes only the
  // metres.
  expect([999.4, 999.5, 12345].map(formatDistance)).toEqual(['999 m', '1 km', '12.3 km']);
});

describe('dates and times', () => {
  const morning = at('2025-10-14T09:05');

  // An empty format counts as none. Only exactly "h:mm a" gives the short "9:05a"; "hh:mm a" falls
  // back to the 24-hour form for the short time.
  it.each([
    [undefined, 'en', '9:05', '9:05'],
    ['', 'fr', '9:05', '9:05'],
    ['h:mm a', 'en', '9:05 AM', '9:05a'],
    ['hh:mm a', 'en', '09:05 AM', '9:05'],
  ])('follow the time format %j in %s', (timeFormat, language, time, shortTime) => {
    const { formatTime, formatShortTime } = localization(language, { timeFormat });
    expect([formatTime(morning), formatShortTime(morning)]).toEqual([time, shortTime]);
  });

  it.each([
    ['en', 'Oct 14, 2025', 'Tue, Oct 14, 2025', '10/14/2025', '2 days ago'],
    ['fr', '14 oct. 2025', 'mar. 14 oct. 2025', '14/10/2025', 'il y a 2 jours'],
    ['es', '14 oct 2025', 'mar, 14 oct 2025', '14/10/2025', 'hace 2 días'],
  ])('are written in %s', (language, medium, withWeekday, short, ago) => {
    const { formatDate, formatShortDate, formatTimeAgo } = localization(language);
    expect(formatDate(morning)).toBe(medium);
    expect(formatDate(morning, dateFormats.mediumWithWeekday)).toBe(withWeekday);
    expect(formatShortDate(morning)).toBe(short);
    // The base is the later moment, so the text looks back, and the five hours beyond two days are
    // dropped.
    expect(formatTimeAgo(morning.plus({ days: 2, hours: 5 }), morning)).toBe(ago);
  });

  it('take a pattern in place of a format', () => {
    const { formatDate, formatDateAndTime, formatShortDate } = localization('en', {
      shortDateFormat: 'yyyy/MM/dd',
    });
    expect(formatDate(morning, 'yyyy-MM')).toBe('2025-10');
    expect(formatDateAndTime(morning, 'H')).toBe('9');
    expect(formatDateAndTime(morning)).toBe('Oct 14, 2025, 9:05');
    expect(formatShortDate(morning)).toBe('2025/10/14');
  });

  it.each([
    ['en', 'now'],
    ['fr', 'maintenant'],
    ['es', 'ahora'],
  ])('count no seconds in %s', (language, now) => {
    // 59 seconds are under the minute from which units are counted, so the text is that for zero
    // seconds.
    expect(localization(language).formatTimeAgo(morning.plus({ seconds: 59 }), morning)).toBe(now);
  });

  // The cases lie on both sides of the limits in `unitsWithin`: 30 minutes are asked for in hours
  // and minutes, 23 and 24 hours in days and hours, and the last three with every unit.
  it.each([
    { minutes: -30 },
    { hours: 23 },
    { hours: 24 },
    { days: 27, hours: 23 },
    { months: 1 },
    { years: -2 },
  ])('tell the distance of %j as the date library does', (distance) => {
    // A month that skips an hour.
    const base = at('2025-02-10T12:00');
    // Because of the skipped hour, one month is 27 days and 23 hours of elapsed time. A limit of
    // 28 days would therefore write it in days, not as a month.
    const moment = base.plus(distance);
    expect(localization().formatTimeAgo(base, moment)).toBe(moment.toRelative({ base }));
  });
});

describe('durations', () => {
  // Parts of a minute are cut off, not rounded: 59.9 minutes are "59m". 1500 minutes are 25 hours,
  // and from a day on the minutes stay even when they are 0.
  it.each([
    [{ minutes: 0 }, '0m'],
    [{ minutes: 59.9 }, '59m'],
    [{ minutes: 60 }, '1h'],
    [{ hours: 2.3 }, '2h 18m'],
    [{ minutes: 1500 }, '1d 1h 0m'],
  ])('%j chooses its format: %s', (duration, expected) => {
    expect(localization().formatDuration(Duration.fromObject(duration))).toBe(expected);
  });

  it('are written as the date library does', () => {
    const pattern = "d'd' h 'hours and' m'm'";
    // These cover 90 minutes that carry into hours, a negative length, and a week that must turn
    // into days because the pattern has no weeks.
    for (const duration of [{ days: 1, minutes: 90 }, { minutes: -95 }, { weeks: 1 }]) {
      const value = Duration.fromObject(duration);
      expect(formatDurationPattern(value, pattern)).toBe(value.toFormat(pattern));
    }
  });
});

it('writes a phone number properly as soon as the numbering plans are there', async () => {
  const Phone = ({ of }: { of: string }) => <Text>{useLocalization().formatPhoneNumber(of)}</Text>;
  render(
    <>
      <Phone of="+15145550123" />
      <Phone of="extension 12" />
    </>,
  );
  // Rendering already asks for the numbering plans, but they load asynchronously, so the first
  // drawing still shows the raw text. The loaded library stays in its module, so a test that loads
  // it earlier in this file would break this line.
  expect(screen.getByText('+15145550123')).toBeTruthy();
  // `act` waits for the load and for the redraw that its listeners set off.
  await act(loadPhoneNumbers);
  expect(screen.getByText('(514) 555-0123')).toBeTruthy();
  expect(screen.getByText('extension 12')).toBeTruthy();
});

it('takes language and formats from the catalogue', async () => {
  await startI18n('fr-CA');
  const Wage = () => {
    const { formatHourlyWage, formatDuration, formatDistance } = useLocalization();
    const duration = formatDuration(Duration.fromObject({ minutes: 90 }));
    return <Text>{[formatHourlyWage(15.5), duration, formatDistance(1500)].join('; ')}</Text>;
  };
  // The wrapper supplies the catalogue's formats. The 90 minutes choose `shortTime` by themselves,
  // and 1500 metres show the French decimal comma.
  render(<Wage />, { wrapper: AppLocalizationContextProvider });
  expect(screen.getByText('15,50$/h; 1h 30m; 1,5 km')).toBeTruthy();
});
