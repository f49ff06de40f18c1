import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type {
  EventAnswerWithRelations,
  ScheduleEventWithRelations,
} from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { LinkedEventCard } from './LinkedEventCard';
import { SwapSelectButton } from './SwapSelectButton';

interface Props {
  event: ScheduleEventWithRelations;
  answer: EventAnswerWithRelations;
  acceptSwap: (answerId: string, checkAffinity: boolean) => void;
}

/** What an invited member offers in exchange, if anything, with what is left to be said about it. */
export function OfferedShift({ event, answer, acceptSwap }: Props) {
  const { t } = useTranslation();
  const memberId = useCurrentMember()?._id;
  const offered = event.linkedEvents?.find(({ _id }) => _id === answer.eventId);
  if (!offered) return null;

  const isOwn = answer.memberId === memberId;
  const accept = (isChecked: boolean) => () => acceptSwap(answer._id, isChecked);
  const choose = () => {
    if (!event.hasSwapRequest) return undefined;
    if (isOwn && answer.needsApproval)
      return (
        <Text weight="bold" color={theme.colors.primary[500]}>
          {t('event:detail.pending_approval')}
        </Text>
      );
    if (isOwn && !answer.isRefused)
      return <SwapSelectButton title={t('event:detail.swap')} onPress={accept(true)} />;
    if (event.memberId === memberId && !answer.needsApproval)
      return <SwapSelectButton title={t('common:select')} onPress={accept(false)} />;
    return undefined;
  };
  return <LinkedEventCard event={offered} rightContent={choose()} />;
}
