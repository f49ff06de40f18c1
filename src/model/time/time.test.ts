import { DateTime, Duration } from 'luxon';
import { getDatesBetweenDates, isSameDate } from './dates';
import { formatDurationToShort } from './formatDurationToShort';
import { readDay, readInstant } from './instants';
import { TimeFrame } from './TimeFrame';
import { formatDateSpan, formatDurationToShort as formatShort } from './shortFormats';
import { getTimeOfDay, onAnyDay, setTimeOfDay } from './wallClock';
import { getWeekDayNames, toMondayFirstDay, toSundayFirstWeekday } from './weekdays';

const toronto = (iso: string) => DateTime.fromISO(iso, { zone: 'America/Toronto' });
const short = (dateTime: DateTime) => dateTime.toFormat('MM-dd HH:mm:ss');

describe('the clock on the wall', () => {
  it.each([
    ['an ordinary day', '2025-06-10', 540, '06-10 09:00:00'],
    ['the day that skips an hour', '2025-03-09', 540, '03-09 09:00:00'],
    ['the day that repeats an hour', '2025-11-02', 540, '11-02 09:00:00'],
    ['the midnight after the short day', '2025-03-09', 1440, '03-10 00:00:00'],
    ['a time of the following day', '2025-11-02', 1530, '11-03 01:30:00'],
  ])('is set on %s', (_, day, minutes, expected) => {
    expect(short(setTimeOfDay(toronto(`${day}T17:45:12`), minutes))).toBe(expected);
  });

  it('is read as it shows', () => {
    expect(getTimeOfDay(toronto('2025-03-09T09:05'))).toBe(545);
    expect(getTimeOfDay(toronto('2025-11-02T23:59'))).toBe(1439);
  });

  it('bounds a time frame by its times of day', () => {
    expect(new TimeFrame().isAllDay).toBe(true);
    expect(new TimeFrame(0, 1439).isAllDay).toBe(false);
    const { startDateTime, endDateTime } = new TimeFrame(480, 1440);
    expect(getTimeOfDay(startDateTime)).toBe(480);
    expect(endDateTime.diff(startDateTime.startOf('day'), 'days').days).toBe(1);
  });
});

it('reads an instant in its own zone, else in that of the device', () => {
  const noon = Date.UTC(2025, 5, 10, 12);
  expect(readInstant(noon, 'Asia/Tokyo').hour).toBe(21);
  const here = DateTime.fromMillis(noon).hour;
  expect(['Mars/Olympus', '', null].map((zone) => readInstant(noon, zone).hour)).toEqual([
    here,
    here,
    here,
  ]);
  expect(readInstant(undefined as never).isValid).toBe(false);
});

it('writes days and times of no zone as they are while a phone that has flown knows two zones', () => {
  const count = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-14 * 60);
  const noon = toronto('2025-06-10T12:00').toMillis();
  const day = readDay(noon, 'America/Toronto').startOf('day');
  expect(day.toLocaleString(DateTime.DATE_MED)).toBe('Jun 10, 2025');
  expect(onAnyDay(480).toFormat('h:mm a', { locale: 'fr' })).toBe('8:00 AM');
  count.mockRestore();
});

it('compares calendar dates, each in its own zone', () => {
  const late = toronto('2025-06-10T23:00');
  expect(isSameDate(late, toronto('2025-06-10T00:00'))).toBe(true);
  expect(isSameDate(late, late.setZone('Europe/Paris'))).toBe(false);
});

it.each([
  ['2025-03-12T08:00', ['03-10', '03-11']],
  ['2025-03-12T09:00', ['03-10', '03-11', '03-12']],
  ['2025-03-01T09:00', ['03-10']],
])('lists the days from Monday at nine to %s', (end, expected) => {
  const dates = getDatesBetweenDates(toronto('2025-03-10T09:00'), toronto(end));
  expect(dates.map((date) => date.toFormat('MM-dd'))).toEqual(expected);
});

it('converts between the numberings of weekdays', () => {
  expect([1, 3, 7].map(toSundayFirstWeekday)).toEqual([1, 3, 0]);
  expect([0, 1, 6].map(toMondayFirstDay)).toEqual([6, 0, 5]);
  expect(getWeekDayNames('long', 'en')[0]).toBe('Sunday');
  expect(getWeekDayNames('long', 'fr', [0, 6])).toEqual(['lundi', 'dimanche']);
});

it('names weekdays also where the parts of a date hold no name that stands alone', () => {
  const { formatToParts } = Intl.DateTimeFormat.prototype;
  const parts = jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts');
  // As on iPhones.
  parts.mockImplementation(function (this: Intl.DateTimeFormat, date) {
    const all = formatToParts.call(this, date);
    return all.length > 1 ? all : all.map((part) => ({ ...part, type: 'literal' }));
  });
  expect(getWeekDayNames('short', 'es', [1, 2])).toEqual(['mar', 'mié']);
  parts.mockRestore();
});

it.each([
  [59, '59m'],
  [60, '1h 0m'],
  [1440, '1d 0h 0m'],
])('writes %s minutes as %s', (minutes, expected) => {
  const formats = { short: "d'd' h'h' m'm'", shortTime: "h'h' m'm'", shortMinutes: "m'm'" };
  expect(formatDurationToShort(Duration.fromObject({ minutes }), formats)).toBe(expected);
});

it('writes days in French, and hours the same everywhere', () => {
  const day = Duration.fromObject({ hours: 25 });
  expect(['fr', 'es'].map((language) => formatShort(day, language))).toEqual([
    '1j 1h 0m',
    '1d 1h 0m',
  ]);
});

it.each([
  ['2025-03-03', '2025-04-05', 'Mar 3 - Apr 5, 2025'],
  ['2025-12-30', '2026-01-02', 'Dec 30, 2025 - Jan 2, 2026'],
])('writes a year once where it can: %s to %s', (start, end, expected) => {
  expect(formatDateSpan(toronto(start), toronto(end))).toBe(expected);
});
