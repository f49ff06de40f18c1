import type {
  EventReassignParams,
  GetEventsToReassignResponse,
} from '@/model/scheduling/event/GetEventsToReassignResponse';
import { LeaveRequestReassignOption } from '@/model/scheduling/leave/LeaveRequestType';

const { CANCEL, OPEN, REPLACEMENT, UNCHANGED } = LeaveRequestReassignOption;

function choose({ memberId, ...shift }: EventReassignParams, option: LeaveRequestReassignOption) {
  return {
    ...shift,
    ...(option !== OPEN && { memberId }),
    archive: false,
    cancel: option === CANCEL,
    unchanged: option === UNCHANGED,
    asReplacement: option === REPLACEMENT,
  };
}

/** What becomes of the shifts of somebody who is away, as the kind of leave says, or they are replaced. */
export function chooseForShifts(
  { events, reassignParams }: GetEventsToReassignResponse,
  option: LeaveRequestReassignOption | null | undefined,
): EventReassignParams[] {
  if (option && option !== REPLACEMENT) return reassignParams.map((shift) => choose(shift, option));
  const soughtIds = new Set<unknown>(
    events
      .filter(({ request }) => !!request?.isReplacement && request.isApproved)
      .map(({ _id }) => _id),
  );
  return (
    reassignParams
      // Each names its shift, in a field that is the service's own.
      .filter((shift) => !Object.values(shift).some((value) => soughtIds.has(value)))
      .map((shift) => (option ? choose(shift, option) : { ...shift, asReplacement: true }))
  );
}
