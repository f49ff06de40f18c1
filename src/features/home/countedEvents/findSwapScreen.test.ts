import { deserialize } from '@/http/deserialize';
import { Member } from '@/model/organisation/Member';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { MainNavigatorRoute } from '@/routes/main';
import { findSwapScreen } from './findSwapScreen';

const { EventDetail, SwapRequest, SwapRequestApprove, SwapRequestFinalChoice } = MainNavigatorRoute;

const member = (_id: string, rights: object = {}) => deserialize(Member, { _id, ...rights });
const manager = member('max', { managedTeamIds: ['kitchen'] });
const waiting = { approvalState: { status: ApprovalStatus.NEEDS_APPROVAL } };
const offeredTo = (memberId: string, status = EventAnswerStatus.Waiting) => ({
  answers: [{ _id: 'answer', memberId, status }],
});
const interested = offeredTo('leo', EventAnswerStatus.Needs_approval);

it.each([
  ['an employee waits for a manager', member('ana'), waiting, EventDetail],
  ['a colleague is offered the shift', member('leo'), offeredTo('leo'), SwapRequest],
  ['a manager is offered it', manager, { ...waiting, ...offeredTo('max') }, SwapRequest],
  ['a manager has to approve', manager, waiting, SwapRequestApprove],
  ['the requester may choose', member('ana'), interested, SwapRequestFinalChoice],
  ['nobody has answered the requester', member('ana'), offeredTo('leo'), EventDetail],
  ['it is no swap', manager, { ...waiting, type: EventRequestType.Replacement }, EventDetail],
])('when %s', (_, who, request, expected) => {
  const swap = { type: EventRequestType.Swap, memberId: 'ana', ...request };
  expect(findSwapScreen(deserialize(ScheduleEvent, { request: swap }), who)).toBe(expected);
});
