import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import {
  EventsToClockTimer,
  EventsToClockTimerStatus as Status,
} from '@/model/scheduling/clocking/EventsToClockTimer';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { isInExcess } from './isInExcess';

const end = DateTime.local(2027, 3, 9, 17);

it.each([
  ['works in the last minute', Status.WORKING, {}, 59, false],
  ['works on', Status.WORKING, {}, 60, true],
  ['works until nobody knows when', Status.WORKING, { hideEndsAt: true }, 60, false],
  ['takes a long break', Status.IN_UNPAID_BREAK, {}, 0, true],
  ['takes one in an unplanned shift', Status.IN_UNPAID_BREAK, { fromPunch: true }, 0, false],
])('who %s', (_, status, given, seconds, expected) => {
  const event = deserialize(ScheduleEvent, { endsAt: end.toMillis(), ...given });
  const timer = deserialize(EventsToClockTimer, { status, unpaidBreakDurationRemaining: -1 });
  expect(isInExcess(timer, event, end.plus({ seconds }))).toBe(expected);
});
