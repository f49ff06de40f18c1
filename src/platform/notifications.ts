import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

const CHANNEL = 'default';

/** Whether messages can reach this device at all. */
export const receivesMessages: boolean = true;

/** Whether notifications are allowed; asks the person when that is still open. */
export async function requestNotificationPermission(): Promise<boolean> {
  // Android shows the question only once a channel exists.
  if (Platform.OS === 'android')
    await Notifications.setNotificationChannelAsync(CHANNEL, {
      name: 'Tandro',
      importance: Notifications.AndroidImportance.HIGH,
    });
  const { granted, ios } = await Notifications.requestPermissionsAsync();
  return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
}

/** The address under which the service reaches this device. */
export async function getPushToken(): Promise<string | undefined> {
  const { data } = await Notifications.getDevicePushTokenAsync();
  return typeof data === 'string' ? data : undefined;
}

export function onPushTokenChange(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({ data }) => {
    if (typeof data === 'string') listener(data);
  });
  return () => subscription.remove();
}

/** The number on the app's icon; 0 takes it away. Not every phone can show one. */
export async function setBadgeCount(count: number): Promise<void> {
  await Notifications.setBadgeCountAsync(count).catch(() => false);
}
