import { EventCardBase, type EventCardProps } from '@/features/shifts/card/EventCardBase';

interface Props extends EventCardProps {
  showDate?: boolean;
  showStatus?: boolean;
}

/** A shift that is only talked about: it has no buttons. */
export const SwapShiftCard = (card: Props) => (
  <EventCardBase showAvatar showName {...card} isVeiled={card.event.isCancelled} />
);
