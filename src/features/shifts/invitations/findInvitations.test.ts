import { deserialize } from '@/http/deserialize';
import { Member } from '@/model/organisation/Member';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { InvitationPhaseMode } from '@/model/scheduling/invitation/InvitationRule';
import { findInvitations, groupByPhase } from './findInvitations';

const { OpenShift, Swap } = EventRequestType;

/** "ana:A" was invited in phase A. */
const asked = (type: EventRequestType, ...answers: string[]) => ({
  type,
  answers: answers.map((_id) => {
    const [memberId, phase] = _id.split(':');
    return { _id, memberId, workflowData: phase ? { groupingNames: { en: phase } } : undefined };
  }),
});

function read(shift: object) {
  const [event] = mapWholeEvents(deserialize(GetEventResponse, { events: [shift], members: [] }));
  return event ?? new ScheduleEventWithRelations();
}

it.each([
  ['that are open', { request: asked(OpenShift, 'ana', 'ben') }, 'ana ben'],
  ['that have led to somebody', { initialRequestInfo: asked(OpenShift, 'ana', 'ben') }, 'ana ben'],
  [
    'of the present request, though there is none',
    { request: asked(OpenShift), initialRequestInfo: asked(OpenShift, 'ana') },
    '',
  ],
  [
    'by member, with the last offer of each, after a swap',
    { request: { type: OpenShift }, initialRequestInfo: asked(Swap, 'ana:1', 'ben', 'ana:2') },
    'ana:2 ben',
  ],
])('finds the invitations %s', (_, shift, expected) => {
  expect(
    findInvitations(read(shift))
      .map(({ _id }) => _id)
      .join(' '),
  ).toBe(expected);
});

it.each([
  [InvitationPhaseMode.CUSTOM, ['A: ana:A cleo:A', 'Others: ben', ': dan']],
  [InvitationPhaseMode.CLASSIC, ['A: ana:A cleo:A', ': ben dan']],
])('puts %s invitations under their phases', (phaseMode, expected) => {
  const event = read({
    settings: { phaseMode },
    request: asked(OpenShift, 'ana:A', 'ben', 'cleo:A'),
  });
  const entries = [...findInvitations(event), deserialize(Member, { _id: 'dan' })];
  const groups = groupByPhase(entries, event, ({ en = '' }) => en, 'Others');
  expect(
    groups.map(({ header, data }) => `${header}: ${data.map(({ _id }) => _id).join(' ')}`),
  ).toEqual(expected);
});
