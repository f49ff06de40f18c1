import type {
  EventReassignParams,
  GetEventsToReassignResponse,
} from '@/model/scheduling/event/GetEventsToReassignResponse';
import { LeaveRequestReassignOption } from '@/model/scheduling/leave/LeaveRequestType';

const { CANCEL, OPEN, REPLACEMENT, UNCHANGED } = LeaveRequestReassignOption;

/** What becomes of the shifts of somebody who is away, as the kind of leave says, or they are replaced. */
export function chooseForShifts(
  { events, reassignParams }: GetEventsToReassignResponse,
  wanted: LeaveRequestReassignOption | null | undefined,
): EventReassignParams[] {
  const option = wanted ?? REPLACEMENT;
  const isSought = (place: number) => {
    const { request } = events[place] ?? {};
    return !!request?.isReplacement && request.isApproved;
  };
  return reassignParams
    .filter((_, place) => option !== REPLACEMENT || !isSought(place))
    .map(({ memberId, ...shift }) => ({
      ...shift,
      ...(option !== OPEN && { memberId }),
      archive: false,
      cancel: option === CANCEL,
      unchanged: option === UNCHANGED,
      asReplacement: option === REPLACEMENT,
    }));
}
