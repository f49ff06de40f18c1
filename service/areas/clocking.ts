import { CustomFormType, customFormEndpoints } from '@/features/clocking/questionnaire/endpoints';
import { ClockInIssueType, ClockOutIssueType } from '@/model/scheduling/clocking/ClockingProblem';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { payOf } from '../data/pay';
import { permit, tooLate } from '../data/shifts/actionRules';
import { clockingDetailsOf } from '../data/shifts/clockingDetails';
import { findClockInProblems, findClockOutProblems } from '../data/shifts/clockingProblems';
import { hygieneForm } from '../data/shifts/punchForm';
import {
  answerForm,
  clockIn,
  clockOut,
  createFromPunch,
  switchBreak,
} from '../data/shifts/punching';
import { shiftsToClock } from '../data/shifts/shiftsToClock';
import { showShift } from '../data/shifts/showShifts';
import { sideListsFor } from '../data/sideLists';
import type { Call } from '../frame/call';
import { oneOf, orNull } from '../frame/fields';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';
import { shiftIn } from './shifts';

/** The shift in the path; colleagues see it as if nobody had clocked. */
function clockedShiftIn(call: Call<{ eventId: string }>) {
  const { viewer } = call;
  const shift = shiftIn(call);
  const mayKnow = shift.memberId === viewer.id || viewer.leads(shift.teamId);
  return mayKnow ? shift : { ...shift, clocking: undefined, premiums: [] };
}

const punchFields = {
  at: 'number',
  'latitude?': 'number',
  'longitude?': 'number',
  'accuracy?': 'number',
  'geoInfo?': 'unknown',
} as const;

const corrections = [
  {
    type: oneOf(...Object.values({ ...ClockInIssueType, ...ClockOutIssueType })),
    value: {
      'reason?': 'string',
      'isOvertime?': 'boolean',
      'hasTakenBreak?': 'boolean',
      'customDuration?': 'number',
    },
  },
] as const;

const findForm = (id: string) => found([hygieneForm].find(({ _id }) => _id === id));

export const clocking = [
  handle(
    clockingEndpoints.getEventsToClock,
    { query: { memberId: 'string', timeZone: 'string', locale: 'string' } },
    (call) => shiftsToClock(call.viewer),
  ),
  handle(clockingEndpoints.get, (call) => clockingDetailsOf(clockedShiftIn(call), call.viewer)),
  handle(clockingEndpoints.getStatus, (call) => {
    const { viewer } = call;
    const { paidAmount, premiumsPaidAmount } = payOf(clockedShiftIn(call), viewer);
    return { paidAmount: paidAmount + premiumsPaidAmount };
  }),

  handle(clockingEndpoints.dryRunClockIn, { body: punchFields }, (call) => {
    const { viewer } = call;
    const shift = shiftIn(call);
    const event = showShift(shift, viewer);
    const problems = findClockInProblems(shift, call.body, viewer);
    return { event, problems, ...sideListsFor(event, viewer) };
  }),
  handle(clockingEndpoints.dryRunClockOut, { body: punchFields }, (call) => {
    const { viewer } = call;
    const shift = shiftIn(call);
    const event = showShift(shift, viewer);
    const problems = findClockOutProblems(shift, call.body, viewer);
    return { results: [{ event, problems }], ...sideListsFor(event, viewer) };
  }),
  handle(
    clockingEndpoints.clockIn,
    { body: { ...punchFields, 'corrections?': corrections, note: 'string' } },
    (call) => clockIn(shiftIn(call), call.body, call.viewer),
  ),
  handle(
    clockingEndpoints.clockOut,
    {
      body: {
        ...punchFields,
        'issuesCorrections?': [{ eventId: 'string', corrections }],
        note: 'string',
      },
    },
    (call) => clockOut(shiftIn(call), call.body, call.viewer),
  ),
  handle(clockingEndpoints.breakAt, { body: { at: 'number', isPaying: 'boolean' } }, (call) =>
    switchBreak(shiftIn(call), call.body, call.viewer),
  ),
  handle(
    clockingEndpoints.createFromPunch,
    {
      body: {
        memberId: 'string',
        startsAt: 'number',
        skillId: 'string',
        teamId: 'string',
        'locationId?': 'string',
        'subLocationId?': 'string',
        note: 'string',
      },
    },
    (call) => showShift(createFromPunch(call.body, call.viewer), call.viewer),
  ),
  handle(clockingEndpoints.validate, (call) => {
    const { viewer } = call;
    const shift = shiftIn(call);
    permit(EventActionCode.EDIT_EVENT, shift, viewer);
    if (shift.startsAt > viewer.now || shift.clocking?.status === EventClockingStatus.VALIDATED)
      throw tooLate(shift, viewer);
    shift.clocking = {
      ...shift.clocking,
      status: EventClockingStatus.VALIDATED,
      validatedAt: viewer.now,
      validatedByMemberId: viewer.id,
    };
  }),
  handle(customFormEndpoints.get, ({ params }) => findForm(params.formId)),
  handle(
    customFormEndpoints.postAnswers,
    {
      body: { answers: [{ questionId: 'string', valid: 'boolean', 'answer?': orNull('string') }] },
    },
    (call) => {
      const { viewer } = call;
      const shift = shiftIn(call);
      if (call.params.formType !== CustomFormType.IN_FORM)
        throw new Refusal(400, `There are no forms of the type "${call.params.formType}"`);
      const form = findForm(shift.clocking?.in?.formId ?? '');
      return { valid: answerForm(form, call.body.answers, shift, viewer) };
    },
  ),
];
