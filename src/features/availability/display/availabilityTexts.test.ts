import { DateTime, Settings } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { createLocalization } from '@/model/formatting/createLocalization';
import { readLocalizationFormats } from '@/model/formatting/LocalizationContext';
import { DateAvailability } from '@/model/scheduling/availability/DateAvailability';
import { WeekDayAvailability } from '@/model/scheduling/availability/WeekDayAvailability';
import { formatAvailabilityRange } from './availabilityTexts';

const timeZone = 'America/Toronto';
const at = (text?: string) => text && DateTime.fromISO(text, { zone: timeZone }).toMillis();

beforeAll(async () => {
  await startI18n('en');
  // Whoever looks is further west.
  Settings.defaultZone = 'America/Vancouver';
});
afterAll(() => {
  Settings.defaultZone = 'system';
});

it.each([
  ['2027-01-04T09:00', '2027-01-04T17:00', 'Not available from 9:00 to 17:00'],
  [
    '2027-01-04T22:00',
    '2027-01-05T06:00',
    'Not available from jan 4, 2027, 22:00 to jan 5, 2027, 6:00',
  ],
  ['2027-01-04T18:00', '2027-01-05T00:00', 'Not available from 18:00 to 0:00'],
  ['2027-01-04T00:00', '2027-01-05T00:00', 'Not available'],
  ['2027-01-04T00:00', '2027-01-07T00:00', 'Not available from jan 4, 2027 to jan 6, 2027'],
])('an exception from %s to %s reads as at work', (from, to, expected) => {
  const fields = { fromDate: at(from), toDate: at(to), timeZone, available: false };
  const exception = deserialize(DateAvailability, fields);
  const localization = createLocalization(readLocalizationFormats());
  expect(formatAvailabilityRange(exception, localization)).toBe(expected);
});

it.each([
  ['2027-01-04', undefined, 'From January 4, 2027 - Without end date'],
  ['2027-01-04', '2027-02-28T23:59:59.999', 'From January 4, 2027 to February 28, 2027'],
  ['2027-01-04', '2027-03-01', 'From January 4, 2027 to February 28, 2027'],
  [undefined, undefined, undefined],
])('usual weeks from %s to %s keep the days of the company', (from, to, expected) => {
  const weekly = deserialize(WeekDayAvailability, { fromDate: at(from), toDate: at(to) });
  const localization = createLocalization(readLocalizationFormats());
  expect(formatAvailabilityRange(weekly, localization, timeZone)).toBe(expected);
});
