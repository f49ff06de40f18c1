import { deserialize } from '@/http/deserialize';
import { EventActionCode as Code } from '@/model/scheduling/event/EventActionCode';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { placeActions } from './placeActions';

const { ANSWER_NO, ANSWER_SWAP, ANSWER_YES, CANCEL_EVENT, CANCEL_SWAP_REQUEST } = Code;
const { CONFIRM_EVENT, DELETE_EVENT, EDIT_EVENT, REQUEST_SWAP } = Code;

const swap = { request: { type: EventRequestType.Swap } };

it.each([
  [
    'an invitation is answered at the bottom',
    {},
    [ANSWER_NO, ANSWER_YES, EDIT_EVENT],
    'bar',
    [0, 1],
  ],
  ['a swap is answered on a screen of its own', swap, [ANSWER_YES, ANSWER_SWAP], 'bar', []],
  ['and that opens under the state', swap, [ANSWER_YES, ANSWER_SWAP], 'status', [1]],
  ['a standby shift is confirmed or cancelled', {}, [CANCEL_EVENT, CONFIRM_EVENT], 'bar', [0, 1]],
  ['any other is cancelled in the menu', {}, [CANCEL_EVENT, DELETE_EVENT], 'bar', []],
  ['who asks for a swap takes it back', { memberId: 'me' }, [CANCEL_SWAP_REQUEST], 'more', [0]],
  ['nobody else does', { memberId: 'you' }, [CANCEL_SWAP_REQUEST, REQUEST_SWAP], 'more', [1]],
] as const)('%s', (_, shift, codes, place, expected) => {
  const actions = codes.map((code) => ({ code, actionText: '' }));
  const placed = placeActions(actions, deserialize(ScheduleEvent, shift), 'me');
  expect(placed[place]).toEqual(expected.map((index) => actions[index]));
});
