import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { punchFormEndpoints } from '../data/comingEndpoints';
import { payOf } from '../data/pay';
import { permit, tooLate } from '../data/shifts/actionRules';
import { clockingDetailsOf } from '../data/shifts/clockingDetails';
import { findClockInProblems, findClockOutProblems } from '../data/shifts/clockingProblems';
import { hygieneForm } from '../data/shifts/punchForm';
import { shiftsToClock } from '../data/shifts/shiftsToClock';
import { showShift } from '../data/shifts/showShifts';
import { sideListsFor } from '../data/sideLists';
import { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';
import { shiftIn } from './shifts';

/** The shift in the path; colleagues see it as if nobody had clocked. */
function clockedShiftIn(call: Call<{ eventId: string }>, viewer: Viewer) {
  const shift = shiftIn(call, viewer);
  const mayKnow = shift.memberId === viewer.id || viewer.leads(shift.teamId);
  return mayKnow ? shift : { ...shift, clocking: undefined, premiums: [] };
}

const punch = {
  body: {
    at: 'number',
    'latitude?': 'number',
    'longitude?': 'number',
    'accuracy?': 'number',
    'geoInfo?': 'unknown',
  },
} as const;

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

  handle(clockingEndpoints.dryRunClockIn, punch, (call) => {
    const viewer = new Viewer(call);
    const shift = shiftIn(call, viewer);
    const event = showShift(shift, viewer);
    const problems = findClockInProblems(shift, call.body, viewer);
    return { event, problems, ...sideListsFor(event, viewer) };
  }),
  handle(clockingEndpoints.dryRunClockOut, punch, (call) => {
    const viewer = new Viewer(call);
    const shift = shiftIn(call, viewer);
    const event = showShift(shift, viewer);
    const problems = findClockOutProblems(shift, call.body, viewer);
    return { results: [{ event, problems }], ...sideListsFor(event, viewer) };
  }),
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
  handle(punchFormEndpoints.get, ({ params }) =>
    found([hygieneForm].find(({ _id }) => _id === params.formId)),
  ),
];
