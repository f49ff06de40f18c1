import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { log } from '@/platform/log';
import { showMessages, stopMessages } from '@/platform/notifications';
import { AppSessionState, useAppContext } from '@/session/AppContext';

/** Whose push messages come to this device, and which of them show while the app is open. */
export function useIncomingMessages(
  navigation: NavigationContainerRefWithCurrent<ParamListBase>,
): void {
  const { sessionState } = useAppContext();
  useEffect(() => {
    // After a logout without a network, the next start makes up for it.
    if (sessionState === AppSessionState.NOT_AUTHENTICATED)
      stopMessages().catch(() => log.warn('Messages of the last person may still come'));
  }, [sessionState]);

  useEffect(
    () =>
      showMessages((link) => {
        const { roomId } = (navigation.getCurrentRoute()?.params ?? {}) as { roomId?: string };
        return !!roomId && roomId === link?.objectId;
      }),
    [navigation],
  );
}
