import { DateTime, Settings } from 'luxon';
import type { Json } from '@/http/Json';
import { HolidayLeaveRequestWithRelations, readLeaveRequest } from './LeaveRequestWithRelations';

const read = (json: object) => readLeaveRequest(json as Json<HolidayLeaveRequestWithRelations>);

it.each([
  [{ holidayId: 'xmas' }, true],
  [{ holidayId: '' }, false],
  [{}, false],
])('%j is the leave of a holiday: %s', (json, expected) => {
  expect(read(json) instanceof HolidayLeaveRequestWithRelations).toBe(expected);
});

it.each([
  ['PRORATE', undefined, true],
  ['PRORATE_VARIABLE', 1, false],
  ['FIXED', undefined, false],
])('an amount by %s, worked out at %s, is still open: %s', (hoursCalculation, at, expected) => {
  expect(read({ holidayId: 'xmas', hoursCalculation, hoursCalculationAt: at })).toMatchObject({
    showCalculationNotAvailableMessage: expected,
  });
});

describe('looked at from Toronto', () => {
  beforeAll(() => {
    Settings.defaultZone = 'America/Toronto';
  });
  afterAll(() => {
    Settings.defaultZone = 'system';
  });

  it.each([
    ['is the same whole day', true, 'Europe/Paris', '2025-07-14 00:00'],
    [
      'is a whole day here where the device does not know its zone',
      true,
      'Mars',
      '2025-07-13 00:00',
    ],
    ['begins at the time here when it has one', false, 'Europe/Paris', '2025-07-13 18:00'],
  ])('leave from midnight in Paris %s', (_, fromAllDay, timeZone, expected) => {
    const from = DateTime.fromISO('2025-07-14', { zone: 'Europe/Paris' }).toMillis();
    const leave = read({ from, fromAllDay, timeZone });
    expect(leave.fromDateTime.toFormat('yyyy-MM-dd HH:mm')).toBe(expected);
    expect(leave.fromDateTime.zoneName).toBe('America/Toronto');
    expect(leave.toDateTime.isValid).toBe(false);
  });

  it('lasts until the end of a whole day, whatever time stands there', () => {
    const timeZone = 'Europe/Paris';
    const to = DateTime.fromISO('2025-07-14', { zone: timeZone }).toMillis();
    const leave = read({ to, toAllDay: true, timeZone });
    expect(leave.toDateTime.toFormat('yyyy-MM-dd HH:mm')).toBe('2025-07-14 23:59');
  });

  it('the period that pays for a holiday has the same days, too', () => {
    const timeZone = 'Europe/Paris';
    const calculationFrom = DateTime.fromISO('2025-06-16', { zone: timeZone }).toMillis();
    const holiday = read({ holidayId: 'xmas', calculationFrom, timeZone });
    expect(holiday).toMatchObject({ calculationToDateTime: undefined });
    expect((holiday as HolidayLeaveRequestWithRelations).calculationFromDateTime?.toISODate()).toBe(
      '2025-06-16',
    );
  });
});
