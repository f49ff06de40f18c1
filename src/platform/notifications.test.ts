import {
  getDevicePushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { getPushToken, requestNotificationPermission, stopMessages } from './notifications';

jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: jest.fn(async () => ({ data: 'token' })),
  unregisterForNotificationsAsync: jest.fn(async () => undefined),
  dismissAllNotificationsAsync: jest.fn(async () => undefined),
  getPermissionsAsync: jest.fn(async () => ({ granted: false })),
  requestPermissionsAsync: jest.fn(async () => ({ granted: false })),
  setNotificationChannelAsync: jest.fn(),
  AndroidImportance: { HIGH: 6 },
  IosAuthorizationStatus: { PROVISIONAL: 3 },
}));

it('gives nobody the address at which the last person could not be forgotten', async () => {
  const forget = jest.mocked(unregisterForNotificationsAsync);
  const withoutNetwork = new Error('SERVICE_NOT_AVAILABLE');
  forget.mockRejectedValueOnce(withoutNetwork).mockRejectedValueOnce(withoutNetwork);
  await expect(stopMessages()).rejects.toThrow();
  await expect(getPushToken()).rejects.toThrow();
  expect(getDevicePushTokenAsync).not.toHaveBeenCalled();

  for (const _ of ['the next one', 'and at each later start'])
    await expect(getPushToken()).resolves.toBe('token');
  expect(forget).toHaveBeenCalledTimes(3);
});

it('asks whoever has refused only once, and hears of what the settings allow later', async () => {
  for (const _ of ['at the start', 'at a return to the app'])
    await expect(requestNotificationPermission()).resolves.toBe(false);
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(1);
  jest.mocked(getPermissionsAsync).mockResolvedValueOnce({ granted: true } as never);
  await expect(requestNotificationPermission()).resolves.toBe(true);
});
