import { DateTime, Settings } from 'luxon';
import { type DateFilterValue, endOn, startOn, toPeriod } from './dateFilter';

const on = (day: number) => DateTime.local(2026, 3, day, { zone: 'America/Toronto' });

it.each<[string, DateFilterValue, (number | undefined)[]]>([
  ['a new start before the end', startOn(on(3), { startDate: on(1), endDate: on(5) }), [3, 5]],
  [
    'a new start after the end',
    startOn(on(6), { startDate: on(1), endDate: on(5) }),
    [6, undefined],
  ],
  ['an end after the start', endOn(on(5), { startDate: on(3) }), [3, 5]],
  ['an end on the day of the start', endOn(on(3), { startDate: on(3) }), [3, 3]],
  ['an end before the start', endOn(on(1), { startDate: on(3), endDate: on(9) }), [undefined, 1]],
  ['an end, then a start', startOn(on(3), endOn(on(5), {})), [3, 5]],
])('makes a range of %s', (_, { startDate, endDate }, days) => {
  expect([startDate?.day, endDate?.day]).toEqual(days);
});

it('reaches from the first to the last moment of its days, where they are', () => {
  Settings.defaultZone = 'Asia/Tokyo';
  const read = ({ fromDate, toDate }: ReturnType<typeof toPeriod>) =>
    [fromDate, toDate].map((ms) => ms && new Date(ms).toISOString());
  expect(read(toPeriod({}))).toEqual([undefined, undefined]);
  expect(read(toPeriod({ startDate: on(7) }))).toEqual([
    '2026-03-07T05:00:00.000Z',
    '2026-03-08T04:59:59.999Z',
  ]);
  // That night the clocks change.
  expect(read(toPeriod({ startDate: on(7), endDate: on(8) }))).toEqual([
    '2026-03-07T05:00:00.000Z',
    '2026-03-09T03:59:59.999Z',
  ]);
  Settings.defaultZone = 'system';
});
