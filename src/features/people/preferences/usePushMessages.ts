import { ofDevice, queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { writeQuietly } from '@/http/writeQuietly';
import { getPushToken, requestNotificationPermission } from '@/platform/notifications';
import { useDeviceRegistration } from '@/session/useDeviceRegistration';

const queryKey = ['push-permission'];

/** Whether this device may show the signed-in person's messages; unknown until the person was asked. */
export function usePushMessages(enabled: boolean) {
  const { registerDevice } = useDeviceRegistration();
  const { data: isAllowed } = useRead({
    queryKey,
    queryFn: () => requestNotificationPermission().catch(() => false),
    enabled,
    meta: ofDevice,
  });
  return {
    isAllowed,
    /** Asks once more, and resolves with whether messages can come now. */
    async connect(): Promise<boolean> {
      const isNowAllowed = await requestNotificationPermission(true).catch(() => false);
      queryClient.setQueryData(queryKey, isNowAllowed);
      if (!isNowAllowed) return false;
      await writeQuietly(getPushToken().then((token) => token && registerDevice(token)));
      return true;
    },
  };
}
