import { useTranslation } from '@/i18n/useTranslation';
import { EmptyBase } from '@/ui/display/EmptyBase';
import { EmptyPicture } from '@/ui/display/EmptyPicture';
import { Text } from '@/ui/Text';

/** Stands here until a weekly availability can be entered. */
export default function AvailabilityManageView() {
  const { t } = useTranslation();
  return (
    <EmptyBase picture={<EmptyPicture stats="availability" />}>
      <Text>{t('availability:comingSoon')}</Text>
    </EmptyBase>
  );
}
