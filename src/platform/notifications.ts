import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { type DeepLink, readDeepLink } from './DeepLink';

const CHANNEL = 'default';

/** Whether messages can reach this device at all. */
export const receivesMessages: boolean = true;

let wasAsked = false;

/**
 * Whether notifications are allowed. Asks the person when that is still open: once in each run, and whenever they
 * want them. Android pauses the app for the question, also where nothing is left to decide, which it does not tell.
 */
export async function requestNotificationPermission(isWanted = false): Promise<boolean> {
  // Android shows the question only once a channel exists.
  if (Platform.OS === 'android')
    await Notifications.setNotificationChannelAsync(CHANNEL, {
      name: 'Tandro',
      importance: Notifications.AndroidImportance.HIGH,
    });
  const known = await Notifications.getPermissionsAsync();
  const isAsked = !known.granted && (isWanted || !wasAsked);
  wasAsked ||= isAsked;
  const { granted, ios } = isAsked ? await Notifications.requestPermissionsAsync() : known;
  return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
}

let stopping: Promise<void> = Promise.resolve();

/**
 * Ends the messages to this device, also where the service still sends them, and takes those away that are there:
 * they are not for the next person. Without a network Android cannot end them.
 */
export async function stopMessages(): Promise<void> {
  stopping = Notifications.unregisterForNotificationsAsync();
  await Promise.all([stopping, Notifications.dismissAllNotificationsAsync()]);
}

let lastToken: unknown;

/** The address under which the service reaches this device. */
export async function getPushToken(): Promise<string | undefined> {
  // The messages of whoever was signed in before would go on coming to the same one.
  await stopping.catch(stopMessages);
  const { data } = await Notifications.getDevicePushTokenAsync();
  lastToken = data;
  return typeof data === 'string' ? data : undefined;
}

export function onPushTokenChange(listener: (token: string) => void): () => void {
  const subscription = Notifications.addPushTokenListener(({ data }) => {
    // Phones report each one that is read as if it were new.
    if (typeof data !== 'string' || data === lastToken) return;
    lastToken = data;
    listener(data);
  });
  return () => subscription.remove();
}

/** A push message brings what it leads to along, under the names that links use. */
export function linkOf(message: Notifications.Notification | undefined): DeepLink | undefined {
  const { content, trigger } = message?.request ?? {};
  // An iPhone takes for data only what the message holds under "body".
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return readDeepLink({ ...payload, ...content?.data });
}

/** Messages that come while the app is open show as at other times, unless the person is looking at theirs. */
export function showMessages(isLookingAt: (link: DeepLink | undefined) => boolean): void {
  Notifications.setNotificationHandler({
    async handleNotification(message) {
      const isShown = !isLookingAt(linkOf(message));
      return {
        shouldShowBanner: isShown,
        shouldShowList: isShown,
        // Android takes a silent one for one without a banner.
        shouldPlaySound: isShown,
        shouldSetBadge: false,
      };
    },
  });
}

/** The number on the app's icon; 0 takes it away. Not every phone can show one. */
export async function setBadgeCount(count: number): Promise<void> {
  await Notifications.setBadgeCountAsync(count).catch(() => false);
}
