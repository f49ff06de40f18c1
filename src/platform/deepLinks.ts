import * as Linking from 'expo-linking';
import * as Notifications from 'expo-notifications';
import { type DeepLink, readDeepLink } from './DeepLink';
import { linkOf } from './notifications';

/** Anybody can write one: what cannot be read leads nowhere. */
function ofAddress(address: string | null): DeepLink | undefined {
  try {
    return readDeepLink(Object.fromEntries(new URL(address ?? '').searchParams));
  } catch {
    return undefined;
  }
}

/** Calls back with the link or push message that opened the app, then with each one pressed. */
export function onDeepLink(listener: (link: DeepLink) => void): () => void {
  function report(link: DeepLink | undefined) {
    // The phone keeps the last one for whoever asks later, such as an app that it has drawn anew.
    Linking.clearInitialURL();
    Notifications.clearLastNotificationResponse();
    if (link) listener(link);
  }
  const [address, response] = [
    Linking.getLinkingURL(),
    Notifications.getLastNotificationResponse(),
  ];
  report(ofAddress(address));
  report(linkOf(response?.notification));

  const links = Linking.addEventListener('url', ({ url }) => report(ofAddress(url)));
  const messages = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    report(linkOf(notification)),
  );
  return () => {
    links.remove();
    messages.remove();
  };
}
