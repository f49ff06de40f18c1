import { useOpenedAt } from '@/http/useOpenedAt';
import { useCurrentGroup } from '@/model/account/SessionContext';
import type { LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { useLeaveRequest } from '../useLeaveRequest';
import { LeaveRequestForm } from './LeaveRequestForm';
import { readLeave } from './LeaveRequestFormValues';

type Props = ScreenProps<LeaveRequestParams, LeaveRequestRoute.Edit>;

/** Changes a request that nobody has decided on yet. */
export function LeaveRequestEditScreen({ route: { params } }: Props) {
  const openedAt = useOpenedAt();
  const { leaveRequest, read } = useLeaveRequest(params.leaveRequestId);
  const { timeZone } = useCurrentGroup() ?? {};
  if (!leaveRequest || read.answeredAt < openedAt) return <NotLoaded {...read} leadsBack />;
  return (
    <LeaveRequestForm
      leaveRequest={leaveRequest}
      firstMemberId={leaveRequest.memberId}
      initialValues={readLeave(leaveRequest, timeZone)}
    />
  );
}
