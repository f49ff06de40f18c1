import type { Call } from '@/http/Client';
import type { Endpoint } from '@/http/endpoint';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { eventActionEndpoints, eventEndpoints } from '@/model/scheduling/event/endpoints';
import type { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { companiesOf } from './data/companies';
import { possibleActions } from './data/shifts/actionRules';
import type { Shift } from './data/shifts/Shift';
import { shiftsOf } from './data/shifts/shifts';
import { Viewer } from './data/Viewer';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { sendDirectly } from './sendDirectly';

type Code = keyof typeof EventActionCode;
type Person = 'olivia' | 'genevieve' | 'marcus' | 'samira' | 'liam' | 'sofia' | 'emma';

const params = { groupId: 'lafleur' };

/** A bakery of its own, whose people press buttons. */
function openBakery() {
  const world = new World();
  const company = found(companiesOf(world).find(({ group }) => group._id === params.groupId));
  const shifts = shiftsOf({ world, company });
  const see = (person: Person) => {
    const member = found(company.members.find(({ _id }) => _id === `lafleur-${person}`));
    return new Viewer({ world, company, member, language: 'en' });
  };
  /** The first shift on which somebody has this button. */
  const find = (person: Person, code: Code, isMeant: (shift: Shift) => boolean = () => true) =>
    found(
      shifts.find(
        (shift) =>
          isMeant(shift) && (possibleActions(shift, see(person)) as string[]).includes(code),
      ),
    );
  const send = <Params, Query, Body, Result>(
    person: Person,
    endpoint: Endpoint<Params, Query, Body, Result>,
    { _id: eventId }: Shift,
    call: Partial<Call<object, Query, Body>> = {},
  ) =>
    sendDirectly(world, `${person}@lafleur.example`)(endpoint as Endpoint, {
      params: { ...params, eventId },
      ...(call as object),
    }) as Promise<Result>;
  const read = async (person: Person, shift: Shift) => {
    const query = { includeRelationships: true };
    const { events } = (await send(person, eventEndpoints.getById, shift, {
      query,
    })) as GetEventResponse;
    const actions = await send(person, eventEndpoints.getActions, shift, {
      query: { locale: 'en' },
    });
    return { event: found(events[0]), actions: actions.map(({ code }) => code as string) };
  };
  return { shifts, find, send, read };
}

const act = <Query, Body>(
  endpoint: Endpoint<{ groupId: string; eventId: string }, Query, Body>,
  call: Partial<Call<object, Query, Body>> = {},
) => ({ endpoint: endpoint as Endpoint, call: call as object });

const { approve, assign, cancel, confirm, publish, take, update } = eventActionEndpoints;

it.each<
  [Person, Code, ReturnType<typeof act>, text: string | undefined, then: Code, fields?: object]
>([
  [
    'marcus',
    'CANCEL_EVENT',
    act(cancel, { body: { isCancelled: true, reason: 'Storm' } }),
    'CANCELLED',
    'RESTORE_EVENT',
    { cancelledReason: 'Storm' },
  ],
  [
    'marcus',
    'RESTORE_EVENT',
    act(cancel, { body: { isCancelled: false } }),
    undefined,
    'CANCEL_EVENT',
    { isCancelled: false },
  ],
  [
    'marcus',
    'APPROVE_EVENT',
    act(approve, { body: { isApproved: true } }),
    undefined,
    'EDIT_EVENT',
    {
      approvalState: { status: ApprovalStatus.APPROVED },
      approvalUpdatedByMemberId: 'lafleur-marcus',
    },
  ],
  [
    'marcus',
    'DENY_EVENT',
    act(approve, { body: { isApproved: false, refusalReason: 'Too many' } }),
    'UNSCHEDULED_REFUSED',
    'EDIT_EVENT',
    { approvalState: { status: ApprovalStatus.REFUSED, refusalReason: 'Too many' } },
  ],
  [
    'genevieve',
    'CONFIRM_EVENT',
    act(confirm, { body: {} }),
    undefined,
    'REASSIGN',
    { isStandby: false },
  ],
  ['marcus', 'SET_DRAFT', act(update, { body: { isDraft: true } }), 'DRAFT', 'PUBLISH_EVENT'],
  [
    'olivia',
    'PUBLISH_EVENT',
    act(publish, { body: {} }),
    undefined,
    'SET_DRAFT',
    { isDraft: false },
  ],
  [
    'marcus',
    'SET_OPEN',
    act(update, { body: { memberIds: null } }),
    'OPEN_SHIFT_LOOKING_MANAGER',
    'ASSIGN',
  ],
  [
    'samira',
    'ANSWER_YES_AS_MANAGER',
    act(take, { body: {} }),
    undefined,
    'REASSIGN',
    { memberId: 'lafleur-samira' },
  ],
  [
    'marcus',
    'ASSIGN',
    act(assign, { body: { memberIds: ['lafleur-ben'] } }),
    undefined,
    'REASSIGN',
    { memberId: 'lafleur-ben' },
  ],
])('lets %s %s', async (person, code, { endpoint, call }, text, then, fields = {}) => {
  const { find, send, read } = openBakery();
  const shift = find(person, code);
  await send(person, endpoint, shift, call);
  const { event, actions } = await read(person, shift);
  expect(event.uiProperties?.text).toBe(text);
  expect(actions).toContain(then);
  expect(event).toMatchObject(fields);
});
