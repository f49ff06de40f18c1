import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from '@/ui/display/EmptyState';

export function ChatListEmptyState() {
  const { t } = useTranslation();
  return (
    <EmptyState
      stats="conversations"
      title={t('chat:emptyStateTitle')}
      subtitle={t('chat:emptyStateSubtitle')}
    />
  );
}
