import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ApprovableAvailability } from '@/model/scheduling/availability/ApprovableAvailability';
import { readInstant } from '@/model/time/instants';

/** Says how and when an availability was decided on; nothing as long as nobody has. */
export function useWriteDecision() {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  return ({ approval, isApproved, isPending }: ApprovableAvailability): string | undefined =>
    // What was changed after a refusal waits again.
    isPending || !approval?.updatedAt
      ? undefined
      : t(isApproved ? 'availability:approvedAt' : 'availability:declinedAt', {
          date: formatDateAndTime(readInstant(approval.updatedAt)),
        });
}
