import { InfoRow } from '@/features/shifts/detail/InfoRow';
import { useTranslation } from '@/i18n/useTranslation';
import type { EventRequest } from '@/model/scheduling/event/EventRequest';

export function SwapReason({ request }: { request?: EventRequest }) {
  const { t } = useTranslation();
  return (
    <InfoRow
      leftIcon="material-community/message-reply-text-outline"
      title={t('event:swap.requestReason')}
    >
      {request?.reason || t('event:swap.noReasonPlaceholder')}
    </InfoRow>
  );
}
