import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useEventCommandContext } from '@/features/shifts/commands/EventCommandContext';
import { useCloseAfterAlert } from '@/features/shifts/events/useCloseAfterAlert';
import { useEvent } from '@/features/shifts/events/useEvent';
import type { EventRequest } from '@/model/scheduling/event/EventRequest';
import { MainNavigatorRoute } from '@/routes/main';

const isNotRefused = ({ isRefused }: EventRequest) => !isRefused;

/**
 * The shift that somebody would swap. When nothing is left to decide, because somebody else was faster,
 * the shift itself takes the place of the screen and shows what has become of it.
 */
export function useSwapRequest(eventId: string, isOpen = isNotRefused) {
  const navigation = useNavigation();
  const { dismissCommand } = useEventCommandContext();
  const [openedAt] = useState(Date.now);
  const { event, answeredAt, error, refreshEvent } = useEvent({
    eventId,
    // What is remembered from before may not know of the request yet.
    staleTime: 0,
    onError: useCloseAfterAlert(),
  });
  const isOver = !event?.request?.isSwap || !isOpen(event.request);
  const isLeft = isOver && answeredAt >= openedAt;
  const leave = useEffectEvent(() => {
    dismissCommand();
    navigation.dispatch(StackActions.popTo(MainNavigatorRoute.EventDetail, { eventId }));
  });
  useEffect(() => {
    if (isLeft) leave();
  }, [isLeft]);
  return { event: answeredAt && !isOver ? event : undefined, error, refresh: refreshEvent };
}
