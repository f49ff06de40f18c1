import type { Json } from '@/http/Json';
import type { GetEventsToReassignResponse } from '@/model/scheduling/event/GetEventsToReassignResponse';
import type { Viewer } from '../Viewer';
import { selectShifts } from './selectShifts';
import type { Shift } from './Shift';
import { showShifts } from './showShifts';

/** The shifts that would lose their member, each with what could become of it. */
export function reassignable(
  viewer: Viewer,
  { memberId, ...period }: { memberId: string; fromDate?: number; toDate?: number },
  isMissed: (shift: Shift) => boolean = () => true,
): Json<GetEventsToReassignResponse> {
  const shifts = selectShifts(viewer, period, { forMemberIds: [memberId] }).filter(
    (shift) => !shift.isCancelled && shift.startsAt > viewer.now && isMissed(shift),
  );
  return {
    ...showShifts(shifts, viewer),
    reassignParams: shifts.map(({ _id: eventId }) => ({ eventId, memberId })),
  };
}
