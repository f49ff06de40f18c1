/*
 * Checks how replacement forms are filled from a shift and turned into requests, and how a shift
 * tells whether a lost request was carried out after all. The cases share a shift of liam, the
 * form values drawn from it, and emma as the one who takes over.
 */
import { deserialize } from '@/http/deserialize';
import { Member } from '@/model/organisation/Member';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import {
  getAssignmentOptions,
  getInitialFormValuesFromEvent,
  getPostReplacementRequest,
  getPremiumsOfShift,
  getUpdateReplacementApprovalRequest,
  isCarriedOut,
  ReplacementFormMode,
  type ReplacementFormValues,
} from './replacementRequests';

const { CREATE_ASSIGNATION, CREATE_OPEN } = ReplacementFormMode;
/**
 * The given fields come last, so a case can replace the id or the member.
 */
const shift = (json: object) => deserialize(ScheduleEvent, { _id: 'e', memberId: 'liam', ...json });
const start = getInitialFormValuesFromEvent(shift({}), {});
const emma = deserialize(Member, { _id: 'emma' });

// The shift's own setting wins even when it is false, so the fallback must test for a missing
// value and not for a falsy one. With neither set, approval is needed.
it.each([
  [false, true, false],
  [undefined, false, false],
  [undefined, undefined, true],
])('with %j for the shift and %j for its place, approval is needed: %j', (own, ofPlace, needed) => {
  const place = { subsApproval: ofPlace === undefined ? undefined : { value: ofPlace } };
  const { subsApproval } = getInitialFormValuesFromEvent(
    shift({ settings: { subsApproval: own } }),
    place,
  );
  expect(subsApproval).toBe(needed);
});

it.each([
  [CREATE_ASSIGNATION, 'emma'],
  [CREATE_OPEN, undefined],
])('in mode %j, whoever was picked takes over as %j', (mode, memberId) => {
  // Emma stays picked in both modes: an open request must leave her out although the form still
  // holds her.
  const values: ReplacementFormValues = { ...start, mode, assignedMembers: [emma] };
  expect(getPostReplacementRequest(values, []).withMemberId).toBe(memberId);
  const { former, next } = getPremiumsOfShift(shift({}), values);
  expect([former?.memberId, next?.memberId]).toEqual(['liam', memberId]);
});

it('sends nothing of what the service calls null, but that no rule is chosen', () => {
  const settings = { invitationRuleId: null, subsApproval: null };
  const place = { divisionId: null, locationId: null, rrule: null, qualifications: null };
  const event = shift({ ...place, premiums: null, settings, request: { reason: null } });
  const values = getInitialFormValuesFromEvent(event, {});
  const sent = [
    getAssignmentOptions(event, null),
    getPremiumsOfShift(event, values),
    getUpdateReplacementApprovalRequest(values, [], event),
  ];
  // Looks at the serialized text, where undefined properties vanish and null ones remain. Exactly
  // one null may be left among the three results.
  expect(JSON.stringify(sent).match(/"\w+":null/g)).toEqual(['"invitationRuleId":null']);
});

describe('after a lost answer', () => {
  const { APPROVED, NEEDS_APPROVAL, REFUSED } = ApprovalStatus;
  const asked = (status: ApprovalStatus, reason?: string) => ({
    request: { type: EventRequestType.Replacement, approvalState: { status }, reason },
  });
  const toEmma = { mode: CREATE_ASSIGNATION, assignedMembers: [emma] };

  // The second entry serves the test's title. Values not named in a row come from the start
  // values.
  it.each<[isDone: boolean, string, object, Partial<ReplacementFormValues>, isNew: boolean]>([
    [true, 'the request', asked(NEEDS_APPROVAL, 'ill'), { reason: 'ill' }, true],
    [true, 'the request without a reason', asked(NEEDS_APPROVAL), {}, true],
    [false, 'the refused one before it', asked(REFUSED, 'ill'), { reason: 'ill' }, true],
    [false, 'what somebody else asked', asked(APPROVED, 'away'), { reason: 'ill' }, true],
    [true, 'the approval', asked(APPROVED, 'ill'), {}, false],
    [false, 'a request that still waits', asked(NEEDS_APPROVAL, 'ill'), {}, false],
    [true, 'the new member', { memberId: 'emma' }, toEmma, true],
    [false, 'the former member', asked(APPROVED), toEmma, false],
  ])('it is %j that %s counts for it', (isDone, _, now, values, isNew) => {
    // A new request counts when it waits with the same reason, an approval when the status is
    // approved. With emma assigned, the shift must already be hers: liam's approved shift does not
    // count.
    expect(isCarriedOut(shift(now), { ...start, ...values }, isNew)).toBe(isDone);
  });
});
