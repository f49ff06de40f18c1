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
import { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { oneOf, orNull } from '../frame/fields';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';
import { shiftIn } from './shifts';

/** The shift in the path; colleagues see it as if nobody had clocked. */
function clockedShiftIn(call: Call<{ eventId: string }>, viewer: Viewer) {
  const shift = shiftIn(call, viewer);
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
    (call) => shiftsToClock(new Viewer(call)),
  ),
  handle(clockingEndpoints.get, (call) => {
    const viewer = new Viewer(call);
    return clockingDetailsOf(clockedShiftIn(call, viewer), viewer);
  }),
  handle(clockingEndpoints.getStatus, (call) => {
    const viewer = new Viewer(call);
    const { paidAmount, premiumsPaidAmount } = payOf(clockedShiftIn(call, viewer), viewer);
    return { paidAmount: paidAmount + premiumsPaidAmount };
  }),

  handle(clockingEndpoints.dryRunClockIn, { body: punchFields }, (call) => {
    const viewer = new Viewer(call);
    const shift = shiftIn(call, viewer);
    const event = showShift(shift, viewer);
    const problems = findClockInProblems(shift, call.body, viewer);
    return { event, problems, ...sideListsFor(event, viewer) };
  }),
  handle(clockingEndpoints.dryRunClockOut, { body: punchFields }, (call) => {
    const viewer = new Viewer(call);
    const shift = shiftIn(call, viewer);
    const event = showShift(shift, viewer);
    const problems = findClockOutProblems(shift, call.body, viewer);
    return { results: [{ event, problems }], ...sideListsFor(event, viewer) };
  }),
  handle(
    clockingEndpoints.clockIn,
    { body: { ...punchFields, 'corrections?': corrections, note: 'string' } },
    (call) => {
      const viewer = new Viewer(call);
      clockIn(shiftIn(call, viewer), call.body, viewer);
    },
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
    (call) => {
      const viewer = new Viewer(call);
      clockOut(shiftIn(call, viewer), call.body, viewer);
    },
  ),
  handle(clockingEndpoints.breakAt, { body: { at: 'number', isPaying: 'boolean' } }, (call) => {
    const viewer = new Viewer(call);
    switchBreak(shiftIn(call, viewer), call.body, viewer);
  }),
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
    (call) => {
      const viewer = new Viewer(call);
      return showShift(createFromPunch(call.body, viewer), viewer);
    },
  ),
  handle(clockingEndpoints.validate, (call) => {
    const viewer = new Viewer(call);
    const shift = shiftIn(call, viewer);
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
      const viewer = new Viewer(call);
      const shift = shiftIn(call, viewer);
      if (call.params.formType !== CustomFormType.IN_FORM)
        throw new Refusal(400, `There are no forms of the type "${call.params.formType}"`);
      const form = findForm(shift.clocking?.in?.formId ?? '');
      return { valid: answerForm(form, call.body.answers, shift, viewer) };
    },
  ),
];
