import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { listDaysToClock } from './listDaysToClock';

const today = DateTime.local(2027, 3, 9);
const shift = (_id: string, startsIn: number, hours = 8) =>
  deserialize(ScheduleEvent, {
    _id,
    startsAt: today.plus({ hours: startsIn }).toMillis(),
    endsAt: today.plus({ hours: startsIn + hours }).toMillis(),
  });
const yesterday = shift('yesterday', -10);
const noon = shift('noon', 12);
const morning = shift('morning', 6);
const tomorrow = shift('tomorrow', 30);

it.each([
  [
    'days and their shifts in order',
    [noon, yesterday, morning],
    false,
    ['8 yesterday', '9 morning noon'],
  ],
  ['nothing', [], false, []],
  ['today for who may start a shift', [], true, ['9']],
  ['the same between other days', [tomorrow, yesterday], true, ['8 yesterday', '9', '10 tomorrow']],
])('lists %s', (_, events, fromPunchEnabled, expected) => {
  const days = listDaysToClock(
    events,
    ScheduleShiftOverTwoDaysDisplay.START,
    today,
    fromPunchEnabled,
  );
  const lines = days.map(({ day, events: ofDay }) =>
    [day.day, ...ofDay.map(({ _id }) => _id)].join(' '),
  );
  expect(lines).toEqual(expected);
});
