import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { deserialize } from '@/http/deserialize';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { findSwapShifts } from './findSwapShifts';

const { Needs_approval, Refused, Selected } = EventAnswerStatus;

const offered = ['a', 'b', 'c'].map((_id) => deserialize(ScheduleEvent, { _id }));
function makeSwap(request: object) {
  const events = [deserialize(ScheduleEvent, { _id: 'own', request })];
  const [event] = eventsRelationsMapper.mapEventsWithRelations(
    { events },
    { linkedEvents: offered },
  );
  return event!;
}
const answers = [
  { status: Refused, eventId: 'a' },
  { status: Needs_approval, eventId: 'c' },
  { status: Selected, eventId: 'b' },
  { status: Selected, eventId: 'gone' },
  { status: Selected },
];

it.each<[string, object, Parameters<typeof findSwapShifts>[1], string[]]>([
  ['all that were asked for', { swapEventIds: ['c', 'gone', 'a'] }, undefined, ['c', 'a']],
  ['none that nobody asked for', {}, undefined, []],
  ['none in lists that are null', { answers: null, swapEventIds: null }, () => true, []],
  ['those whose answers are meant', { answers }, ({ isRefused }) => !isRefused, ['c', 'b']],
  [
    'those in the order of the request',
    { answers, swapEventIds: ['a', 'b', 'c'] },
    ({ isRefused }) => !isRefused,
    ['b', 'c'],
  ],
])('finds %s', (_, request, isMeant, ids) => {
  expect(findSwapShifts(makeSwap(request), isMeant).map(({ _id }) => _id)).toEqual(ids);
});
