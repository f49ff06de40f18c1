import { getDevicePushTokenAsync, unregisterForNotificationsAsync } from 'expo-notifications';
import { getPushToken, stopMessages } from './notifications';

jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: jest.fn(async () => ({ data: 'token' })),
  unregisterForNotificationsAsync: jest.fn(async () => undefined),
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
