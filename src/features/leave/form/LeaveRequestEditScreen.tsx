import { useCurrentGroup } from '@/model/account/SessionContext';
import { placeLeave } from '@/model/scheduling/leave/placeLeave';
import type { LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { useLeaveRequest } from '../useLeaveRequest';
import { LeaveRequestForm } from './LeaveRequestForm';

type Props = ScreenProps<LeaveRequestParams, LeaveRequestRoute.Edit>;

/** Changes a request that nobody has decided on yet. */
export function LeaveRequestEditScreen({ route: { params } }: Props) {
  const { leaveRequest, read } = useLeaveRequest(params.leaveRequestId);
  const { timeZone } = useCurrentGroup() ?? {};
  if (!leaveRequest) return <NotLoaded {...read} leadsBack />;
  const { from, to } = placeLeave(leaveRequest, timeZone);
  const { memberId, assignedManagerId, typeId, teamId, skillId, locationId } = leaveRequest;
  return (
    <LeaveRequestForm
      leaveRequest={leaveRequest}
      firstMemberId={memberId}
      initialValues={{
        managerId: assignedManagerId,
        typeId,
        fromDate: from,
        toDate: to,
        fromAllDay: leaveRequest.fromAllDay,
        toAllDay: leaveRequest.toAllDay,
        reason: leaveRequest.requestReason ?? '',
        teamId,
        skillId,
        locationId,
      }}
    />
  );
}
