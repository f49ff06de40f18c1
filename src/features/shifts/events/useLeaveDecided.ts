import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOpenedAt } from '@/http/useOpenedAt';
import { MainNavigatorRoute } from '@/routes/main';
import { useEventCommandContext } from '../commands/EventCommandContext';

interface Options {
  eventId: string;
  /** When the service has last told how the request stands. */
  answeredAt: number;
  isDecided: boolean;
}

/**
 * When nothing is left to decide, because somebody else was faster, the shift itself takes the place of the
 * screen and shows what has become of it.
 */
export function useLeaveDecided({ eventId, answeredAt, isDecided }: Options): void {
  const navigation = useNavigation();
  const { dismissCommand } = useEventCommandContext();
  const openedAt = useOpenedAt();
  // What is remembered from before may not know of the request yet.
  const isLeft = isDecided && answeredAt >= openedAt;
  const leave = useEffectEvent(() => {
    dismissCommand();
    navigation.dispatch(StackActions.popTo(MainNavigatorRoute.EventDetail, { eventId }));
  });
  useEffect(() => {
    if (isLeft) leave();
  }, [isLeft]);
}
