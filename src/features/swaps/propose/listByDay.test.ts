import { DateTime, IANAZone } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { listByDay } from './listByDay';

it('lists shifts under the days of one zone, and those of a day in their order', () => {
  const at = (_id: string, start: string, timeZone = 'America/Toronto') =>
    deserialize(ScheduleEventWithRelations, {
      _id,
      timeZone,
      startsAt: DateTime.fromISO(start).toMillis(),
    });
  const rows = listByDay(
    [
      at('wednesday', '2026-03-11T09:00-04:00'),
      at('late on tuesday', '2026-03-10T23:30-04:00'),
      at('early on tuesday', '2026-03-10T05:00-04:00'),
      at('abroad', '2026-03-11T01:00-03:00', 'America/Halifax'),
    ],
    IANAZone.create('America/Toronto'),
  );
  expect(rows.map(({ day, event }) => event?._id ?? day.toISODate())).toEqual([
    '2026-03-10',
    'late on tuesday',
    'early on tuesday',
    '2026-03-11',
    'wednesday',
    'abroad',
  ]);
});
