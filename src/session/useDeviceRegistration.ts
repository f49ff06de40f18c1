import { useAccountApi } from '@/model/account/AccountApi';
import { iOSPlatform } from '@/startup/platform';

const deviceOs = iOSPlatform ? 'iOS' : 'FCM';

/** Tells the service where the account's push messages go. */
export function useDeviceRegistration() {
  const { registerDevice, unregisterDevice } = useAccountApi();
  return {
    registerDevice: (pushId: string) => registerDevice(pushId, deviceOs),
    unregisterDevice: (pushId: string) => unregisterDevice(pushId, deviceOs),
  };
}
