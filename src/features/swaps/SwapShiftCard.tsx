import { EventCardBase, type EventCardProps } from '@/features/shifts/card/EventCardBase';

/** A shift that is only talked about: it has no buttons, and no state but who works it. */
export const SwapShiftCard = (card: EventCardProps & { showDate?: boolean }) => (
  <EventCardBase showAvatar showName {...card} isVeiled={card.event.isCancelled} />
);
