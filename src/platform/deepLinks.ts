import * as Linking from 'expo-linking';
import * as Notifications from 'expo-notifications';
import { type DeepLink, readDeepLink } from './DeepLink';

/** Anybody can write one: what cannot be read leads nowhere. */
function ofAddress(address: string | null): DeepLink | undefined {
  try {
    return readDeepLink(Object.fromEntries(new URL(address ?? '').searchParams));
  } catch {
    return undefined;
  }
}

/** A push message brings what it leads to along, under the names that links use. */
const ofMessage = (response: Notifications.NotificationResponse | null) =>
  readDeepLink(response?.notification.request.content.data);

/** Calls back with the link or push message that opened the app, then with each one pressed. */
export function onDeepLink(listener: (link: DeepLink) => void): () => void {
  const report = (link: DeepLink | undefined) => link && listener(link);

  report(ofAddress(Linking.getLinkingURL()));
  report(ofMessage(Notifications.getLastNotificationResponse()));
  Linking.clearInitialURL();
  Notifications.clearLastNotificationResponse();

  const links = Linking.addEventListener('url', ({ url }) => report(ofAddress(url)));
  const messages = Notifications.addNotificationResponseReceivedListener((response) =>
    report(ofMessage(response)),
  );
  return () => {
    links.remove();
    messages.remove();
  };
}
