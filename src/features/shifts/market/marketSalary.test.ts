import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useForms } from '@/ui/form/useForms';
import {
  DisplayMarketSalaryOptions as Option,
  getMarketChanges,
  getMarketSalaryValues,
  keepChosenWages,
  validateMarketSalary,
} from './marketSalary';

const until = Date.UTC(2025, 11, 31, 23, 59, 59);
const publish = (marketRequest: object, rrule = 'FREQ=WEEKLY;UNTIL=20251231T235959Z') =>
  deserialize(ScheduleEvent, { rrule, marketRequest });
const wages = (fixed: number | null, range: (number | null)[] = [null, null]) => ({
  marketHourlyWages: { fixed, range },
});
const range = { displayMarketSalaryOption: Option.range };
const fixed = { displayMarketSalaryOption: Option.fixed };
const none = { displayMarketSalaryOption: Option.noDisplay };

it.each([
  [{}, {}, {}],
  [{ hourlyWages: null, recurrenceEndsAt: null }, {}, {}],
  [{ hourlyWages: [15] }, {}, {}],
  [{ hourlyWages: [15, 20] }, {}, {}],
  [{ hourlyWages: [15, 20] }, { ...fixed, ...wages(15) }, { hourlyWages: [15] }],
  [{ hourlyWages: [15, 20] }, none, { hourlyWages: null }],
  [{}, { ...range, ...wages(null, [12, null]) }, { hourlyWages: [12] }],
  [{ recurrenceEndsAt: until }, {}, {}],
  [{ recurrenceEndsAt: until }, { showMarketEndsAt: false }, { recurrenceEndsAt: null }],
  [{}, { showMarketEndsAt: true }, { recurrenceEndsAt: until }],
])('of %j with %j only sends what is new', (stored, typed, changes) => {
  const event = publish(stored);
  expect(getMarketChanges(event, { ...getMarketSalaryValues(event), ...typed })).toEqual(changes);
});

it.each([
  { ...range, ...wages(20, [15, 25]) },
  { ...range, ...wages(20, [15, null]) },
  { ...fixed, ...wages(20, [15, 25]) },
  { ...none, ...wages(20, [15, 25]) },
])('says of %j what the shift will say, too', (typed) => {
  const values = { showMarketEndsAt: false, ...typed };
  const saved = publish(getMarketChanges(publish({ hourlyWages: [9] }), values));
  expect(keepChosenWages(values)).toEqual(getMarketSalaryValues(saved));
});

it.each([
  [
    { recurrenceEndsAt: Date.UTC(2025, 11, 24) - 1 },
    'DTSTART:20251209T000000Z\nRRULE:FREQ=WEEKLY;COUNT=3',
  ],
  [{}, 'FREQ=WEEKLY;COUNT=3'],
  [{}, 'FREQ=WEEKLY'],
])('shows the end as %j of %s', (changes, rrule) => {
  const event = publish({}, rrule);
  const values = { ...getMarketSalaryValues(event), showMarketEndsAt: true };
  expect(getMarketChanges(event, values)).toEqual(changes);
});

it.each([
  [true, {}],
  [false, { recurrenceEndsAt: null }],
])('of a series that ends no longer shows the former end: %s', (showMarketEndsAt, changes) => {
  const event = publish({ recurrenceEndsAt: until }, 'FREQ=WEEKLY');
  const values = { ...getMarketSalaryValues(event), showMarketEndsAt };
  expect(getMarketChanges(event, values)).toEqual(changes);
});

it('minds the chosen option only', async () => {
  await startI18n('en');
  const { validatorsBuilder } = useForms();
  const check = (values: object) =>
    validateMarketSalary({ ...getMarketSalaryValues(publish({})), ...values }, validatorsBuilder);
  const both = wages(0.5, [20, 15]);
  expect(check({ ...none, ...both })).toEqual({});
  expect(check({ ...fixed, ...both })).toMatchObject({
    marketHourlyWages: { fixed: expect.stringContaining('minimum of 1') },
  });
  expect(check({ ...range, ...both })).toEqual({
    marketHourlyWages: { range: 'The provided range is invalid.' },
  });
});
