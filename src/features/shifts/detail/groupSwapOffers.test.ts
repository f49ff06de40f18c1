import { deserialize } from '@/http/deserialize';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { groupSwapOffers } from './groupSwapOffers';

const { OpenShift, Replacement, Swap } = EventRequestType;

/** "ana:1" offers shift 1, "ana:" nothing. */
const asked = (type: EventRequestType, ...offers: string[]) => ({
  type,
  answers: offers.map((_id) => {
    const [memberId, eventId] = _id.split(':');
    return { _id, memberId, eventId };
  }),
});

/** The offers by member, then how many answers there are. */
function group(shift: object): string {
  const [event] = mapWholeEvents(
    deserialize(GetEventResponse, {
      events: [{ _id: 'shift', ...shift }],
      linkedEvents: [{ _id: '1' }, { _id: '2' }, { _id: '3' }],
      members: [{ _id: 'ana' }, { _id: 'ben' }],
    }),
  );
  if (!event) return '';
  const { answers, groups } = groupSwapOffers(event);
  const texts = groups.map(({ member, offers }) => [member._id, ...offers.map((o) => o.event._id)]);
  return `${texts.map((text) => text.join(' ')).join(', ')} of ${answers.length}`;
}

const offers = asked(Swap, 'ana:1', 'ben:3', 'ana:2');

it.each([
  ['shifts by who offers them', { request: offers }, 'ana 1 2, ben 3 of 3'],
  ['none that nobody can see', { request: asked(Swap, 'ana:9', 'ben:', 'zoe:1') }, ' of 3'],
  ['those that the shift came from', { initialRequestInfo: offers }, 'ana 1 2, ben 3 of 3'],
  [
    'those before an answer to the next request',
    { request: asked(Swap), initialRequestInfo: offers },
    'ana 1 2, ben 3 of 3',
  ],
  [
    'none once a replacement is wanted',
    { request: asked(Replacement), initialRequestInfo: offers },
    ' of 0',
  ],
  ['none without a swap', { request: asked(OpenShift, 'ana:1') }, ' of 0'],
])('shows %s', (_, shift, expected) => {
  expect(group(shift)).toBe(expected);
});
