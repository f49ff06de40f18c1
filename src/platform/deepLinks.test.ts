import * as Linking from 'expo-linking';
import * as Notifications from 'expo-notifications';
import { onDeepLink } from './deepLinks';

jest.mock('expo-linking', () => ({
  getLinkingURL: jest.fn(),
  clearInitialURL: jest.fn(),
  addEventListener: jest.fn(),
}));
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
}));

const message = (data: unknown, trigger: unknown = null) =>
  ({
    notification: { request: { content: { data }, trigger } },
  }) as Notifications.NotificationResponse;
const shift = { action: 'EVENT_DETAIL', objectId: 'e' };

it.each([
  ['tandro://?action=EVENT_DETAIL&objectId=e', null, [shift]],
  ['https://example.com/open?action=EVENT_DETAIL&objectId=e', null, [shift]],
  [null, message(shift), [shift]],
  [null, message(null, { type: 'push', payload: { aps: {}, ...shift } }), [shift]],
  ['tandro://host:99999/?action=EVENT_DETAIL', message(null), []],
  ['', message(undefined), []],
])('starts from %s and %j', (address, response, expected) => {
  jest.mocked(Linking.getLinkingURL).mockReturnValue(address);
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(response);
  const listener = jest.fn();
  onDeepLink(listener);
  expect(listener.mock.calls.flat()).toEqual(expected);
});

it('follows each once, though the phone draws the app anew', () => {
  let kept: string | null = null;
  let press: (event: { url: string }) => void = () => undefined;
  jest.mocked(Linking.getLinkingURL).mockImplementation(() => kept);
  jest.mocked(Linking.clearInitialURL).mockImplementation(() => (kept = null));
  jest.mocked(Linking.addEventListener).mockImplementation((_, listener) => {
    press = listener;
    return { remove: jest.fn() } as never;
  });
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(null);
  const listener = jest.fn();
  onDeepLink(listener);
  kept = 'tandro://?action=EVENT_DETAIL&objectId=e';
  press({ url: kept });
  onDeepLink(listener);
  expect(listener).toHaveBeenCalledTimes(1);
});
