/*
 * Checks the sentence written for an exception and the choice of weekly availabilities still to
 * come. Both work on records that went through the same deserialization, with instants built in
 * one fixed zone while the default zone is another, so a result that leaned on the default zone
 * would show a wrong date or hour.
 */
import { DateTime, Settings } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import {
  DateAvailability,
  DateAvailabilityTypes,
} from '@/model/scheduling/availability/DateAvailability';
import { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { describePeriod } from './describePeriod';
import { listUpcoming } from './listUpcoming';

const timeZone = 'America/Toronto';
const { LEAVE_REQUEST } = DateAvailabilityTypes;
/**
 * Reads the text as wall clock time in Toronto; a bare date means its midnight there.
 */
const at = (text: string) => DateTime.fromISO(text, { zone: timeZone }).toMillis();

beforeAll(async () => {
  await startI18n('en');
  // Whoever looks is on the other side of the date line.
  Settings.defaultZone = 'Asia/Tokyo';
});
afterAll(() => {
  Settings.defaultZone = 'system';
});

// The cases cover one day with times, an end at midnight, one whole day, several whole days, a
// night across New Year, and a leave request that ends a millisecond before midnight.
it.each([
  ['2025-01-06T08:00', '2025-01-06T17:00', undefined, 'On Mon, Jan 6, 2025 From 8:00 To 17:00'],
  ['2025-01-06T18:00', '2025-01-07T00:00', undefined, 'Mon, Jan 6, 2025 From 18:00 To 0:00'],
  ['2025-01-06T00:00', '2025-01-07T00:00', undefined, 'Mon, Jan 6, 2025 all day'],
  ['2024-12-30T00:00', '2025-01-02T00:00', undefined, 'From Mon, Dec 30, 2024 To Wed, Jan 1, 2025'],
  ['2024-12-31T22:00', '2025-01-01T06:00', undefined, 'From Tue, Dec 31, 2024 To Wed, Jan 1, 2025'],
  ['2025-01-06T00:00', '2025-01-06T23:59:59.999', LEAVE_REQUEST, 'On Mon, Jan 6, 2025 all day'],
])('an exception from %s to %s (%s) reads as at work', (from, to, type, expected) => {
  const exception = deserialize(DateAvailability, {
    fromDate: at(from),
    toDate: at(to),
    timeZone,
    type,
  });
  expect(describePeriod(exception, (time) => time.toFormat('H:mm'))).toBe(expected);
});

it('tells what is still to come, and what should have begun', () => {
  // Four days before the moment asked about, so well within the 30 days for which a refusal is
  // still listed.
  const refused = { status: 'refused', updatedAt: at('2025-02-25') };
  const weeklies = deserialize(WeekDayAvailabilityWithRelations, [
    { name: 'in April', fromDate: at('2025-04-01') },
    { name: 'in force', fromDate: at('2025-01-01'), approval: { status: 'approved' } },
    { name: 'waiting', fromDate: at('2025-02-23'), approval: { status: 'needs_approval' } },
    { name: 'refused lately', fromDate: at('2025-02-24'), approval: refused },
    {
      name: 'refused long ago',
      fromDate: at('2024-11-01'),
      approval: { ...refused, updatedAt: at('2024-11-01') },
    },
    {
      name: 'over',
      fromDate: at('2025-01-01'),
      toDate: at('2025-02-01'),
      approval: { status: 'needs_approval' },
    },
    { name: 'in March', fromDate: at('2025-03-09') },
  ]);
  // April is given first but expected last, which proves the sorting. The approved one has begun,
  // one refusal is 120 days old, and the waiting one ended in February, so all three drop out.
  expect(listUpcoming(weeklies, at('2025-03-01')).map(({ name }) => name)).toEqual([
    'waiting',
    'refused lately',
    'in March',
    'in April',
  ]);
});
