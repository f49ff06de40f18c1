import { useCloseSaved } from '@/ui/useCloseSaved';
import type { LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useLeaveRequest } from '../useLeaveRequest';
import { LeaveRequestForm } from './LeaveRequestForm';

type Props = ScreenProps<LeaveRequestParams, LeaveRequestRoute.Edit>;

/** Changes a request that nobody has decided on yet. */
export function LeaveRequestEditScreen({ route: { params } }: Props) {
  const close = useCloseScreen();
  const closeSaved = useCloseSaved();
  const { leaveRequest, read } = useLeaveRequest(params.leaveRequestId);
  if (!leaveRequest) return <NotLoaded {...read} leadsBack />;
  const { memberId, assignedManagerId, typeId, teamId, skillId, locationId } = leaveRequest;
  return (
    <LeaveRequestForm
      leaveRequest={leaveRequest}
      firstMemberId={memberId}
      initialValues={{
        managerId: assignedManagerId,
        typeId,
        fromDate: leaveRequest.fromDateTime,
        toDate: leaveRequest.toDateTime,
        fromAllDay: leaveRequest.fromAllDay,
        toAllDay: leaveRequest.toAllDay,
        reason: leaveRequest.requestReason ?? '',
        teamId,
        skillId,
        locationId,
      }}
      onDone={(isSaved) => (isSaved ? closeSaved() : close())}
    />
  );
}
