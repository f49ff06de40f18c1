import { deserialize } from '@/http/deserialize';
import { ClockInResponse, ClockOutResponse } from '@/model/scheduling/clocking/ClockingResponse';
import { type Explanations, listIssues, toCorrections } from './issues';

const clockIn = (...types: string[]) =>
  deserialize(ClockInResponse, {
    event: { _id: 'bar' },
    problems: types.map((type) => ({ type })),
  });

/** The issues of each shift that ends with the punch. */
const clockOut = (shifts: Record<string, string[]>) =>
  deserialize(ClockOutResponse, {
    results: Object.entries(shifts).map(([_id, types]) => ({
      event: { _id },
      problems: types.map((type) => ({ type })),
    })),
  });

const reason = (text: string) => ({ reason: text });

it.each<[string, ClockInResponse | ClockOutResponse, Explanations, unknown]>([
  [
    'in the order of the questions',
    clockIn('EARLY', 'GEO_LOCATION'),
    { 'bar GEO_LOCATION': reason('Delivery'), 'bar EARLY': { isOvertime: false } },
    [['bar', 'EARLY', 'GEO_LOCATION']],
  ],
  ['without what was only noted', clockIn('ODD'), { 'bar ODD': undefined }, []],
  [
    'by shift, without those that have none',
    clockOut({ bar: ['LATE'], till: ['UNCOMPLETED_TASKS'], van: [] }),
    { 'bar LATE': reason('Guests'), 'till UNCOMPLETED_TASKS': undefined },
    [['bar', 'LATE']],
  ],
  [
    'without what is no longer the case',
    clockIn('LATE'),
    { 'bar EARLY': { isOvertime: true }, 'bar LATE': reason('') },
    [['bar', 'LATE']],
  ],
])('sends explanations %s', (_, dryRun, explanations, expected) => {
  const sent = toCorrections(listIssues(dryRun), explanations);
  expect(
    sent.map(({ eventId, corrections }) => [eventId, ...corrections.map(({ type }) => type)]),
  ).toEqual(expected);
});
