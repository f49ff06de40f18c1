import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';

/** Says who has decided on a request, and when; nothing as long as nobody has. */
export function useWriteDecision() {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  return (leave: LeaveRequestWithRelations): string | undefined => {
    const { approvalUpdatedByMember: by, approvalUpdatedAtDateTime: at } = leave;
    if (leave.isPending || !by || !at) return undefined;
    const text = leave.isApproved ? 'event:detail.shiftApprovedBy' : 'event:detail.declinedBy';
    return t(text, { name: by.fullName, date: formatDateAndTime(at) });
  };
}
