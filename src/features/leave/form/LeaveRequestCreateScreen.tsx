import { useState } from 'react';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useMember } from '@/model/organisation/members/useMember';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import type { LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { LeaveRequestForm } from './LeaveRequestForm';

type Props = ScreenProps<LeaveRequestParams, LeaveRequestRoute.Create>;

/** A new request, for a whole day unless it starts from a shift. */
export function LeaveRequestCreateScreen({ route: { params = {} } }: Props) {
  const viewer = useCurrentMember();
  const { fromDate, toDate, approbation } = params;
  const memberId = params.forMemberId ?? viewer?._id;
  const { member: loaded, read } = useMember(memberId);
  const member = loaded ?? (viewer?._id === memberId ? viewer : undefined);
  const readTime = useCompanyTime();
  const [today] = useState(() => readTime(Date.now()));
  if (!member) return <NotLoaded {...read} />;
  return (
    <LeaveRequestForm
      key={member._id}
      member={member}
      firstMemberId={member._id}
      initialValues={{
        fromDate: fromDate ? readTime(fromDate.toMillis()) : today.startOf('day'),
        toDate: toDate ? readTime(toDate.toMillis()) : today.endOf('day'),
        fromAllDay: !fromDate,
        toAllDay: !toDate,
        reason: '',
        approbation,
      }}
    />
  );
}
