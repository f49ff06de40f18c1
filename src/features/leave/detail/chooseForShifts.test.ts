import { deserialize } from '@/http/deserialize';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { GetEventsToReassignResponse } from '@/model/scheduling/event/GetEventsToReassignResponse';
import { LeaveRequestReassignOption } from '@/model/scheduling/leave/LeaveRequestType';
import { chooseForShifts } from './chooseForShifts';

const { OPEN, REPLACEMENT } = LeaveRequestReassignOption;

const answer = deserialize(GetEventsToReassignResponse, {
  events: [{ _id: 'sought', request: { type: EventRequestType.Replacement } }, { _id: 'late' }],
  reassignParams: [
    { eventId: 'late', memberId: 'liam', cancel: true },
    { eventId: 'unlisted', memberId: 'liam' },
    { eventId: 'sought', memberId: 'liam' },
  ],
});
const flags = { archive: false, cancel: false, unchanged: false, asReplacement: false };

it.each([
  [
    REPLACEMENT,
    [
      { ...flags, eventId: 'late', memberId: 'liam', asReplacement: true },
      { ...flags, eventId: 'unlisted', memberId: 'liam', asReplacement: true },
    ],
  ],
  [
    undefined,
    [
      { eventId: 'late', memberId: 'liam', cancel: true, asReplacement: true },
      { eventId: 'unlisted', memberId: 'liam', asReplacement: true },
    ],
  ],
  [OPEN, ['late', 'unlisted', 'sought'].map((eventId) => ({ ...flags, eventId }))],
])('%s: whatever the order, only who is replaced already stays', (option, expected) => {
  expect(chooseForShifts(answer, option)).toEqual(expected);
});
