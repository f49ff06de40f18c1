/*
 * Builds on ApplicationCard: all props are handed on unchanged, and a bold label and, where known,
 * a place are put inside.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Chip } from '@/ui/display/Chip';
import { Text } from '@/ui/Text';
import { ApplicationCard, type ApplicationProps } from './ApplicationCard';

/** An application to the company, not to a shift. */
export function UnsolicitedApplicationCard(props: ApplicationProps) {
  const { t } = useTranslation();
  // An application without a marketEvent yields no locationName here rather than an exception, and
  // the chip is then left out.
  const { locationName } = props.application.marketEvent ?? {};
  return (
    <ApplicationCard {...props}>
      <Text weight="bold">{t('event:candidateDetail.application.unsolicited')}</Text>
      {!!locationName && <Chip fullWidth>{locationName}</Chip>}
    </ApplicationCard>
  );
}
