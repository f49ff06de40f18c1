import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { makeLegible } from '@/model/organisation/colors';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { EventCardBase, type EventCardProps, groundOf } from './EventCardBase';
import { StatusLine } from './EventStatus';

const { highlight } = theme.colors;

interface Props extends EventCardProps {
  selected?: boolean;
  /** Somebody would take it. */
  interested?: boolean;
  declined?: boolean;
  /** Steps back unless it is selected. */
  ghost?: boolean;
}

/** A shift among those that may be exchanged. */
export function SwapEventCard({
  selected = false,
  interested = false,
  declined = false,
  ghost = false,
  showName = false,
  ...card
}: Props) {
  const { t } = useTranslation();
  const currentMember = useCurrentMember();
  const { isCancelled, memberId } = card.event;
  const ground = groundOf(card.event);
  return (
    <EventCardBase
      {...card}
      showDate
      showDuration
      showSubLocation
      showName={showName || memberId !== currentMember?._id}
      isVeiled={isCancelled || (ghost && !selected)}
      marks={
        <>
          {selected && (
            <Mark icon="material/check-circle" color={highlight.good} ground={ground}>
              {t('event:detail.answers.answerStatus.selected')}
            </Mark>
          )}
          {interested && (
            <Mark icon="custom/raised-hand-circle" color={highlight.good} ground={ground}>
              {t('event:detail.answers.answerStatus.needs_approval')}
            </Mark>
          )}
          {declined && (
            <Mark icon="material-community/close-circle" color={highlight.high} ground={ground}>
              {t('event:detail.answers.answerStatus.refused')}
            </Mark>
          )}
        </>
      }
    />
  );
}

interface MarkProps {
  icon: string;
  color: string;
  ground: string;
  children: string;
}

const Mark = ({ icon, color, ground, children }: MarkProps) => (
  <StatusLine icon={icon} iconColor={color}>
    <Text size={13} weight="semiBold" color={makeLegible(color, ground)}>
      {children}
    </Text>
  </StatusLine>
);
