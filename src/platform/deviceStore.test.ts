import * as SecureStore from 'expo-secure-store';
import { deviceStore } from './deviceStore';

jest.mock('expo-secure-store');
jest.mock('expo-crypto', () => ({ getRandomBytes: (size: number) => new Uint8Array(size) }));

it('serves until the app ends on a phone whose key store fails', async () => {
  const fail = () => {
    throw new Error('Could not decrypt the value');
  };
  jest.mocked(SecureStore.getItem).mockImplementation(fail);
  jest.mocked(SecureStore.setItem).mockImplementation(fail);
  await deviceStore.open();
  await deviceStore.set({ groupId: 'g' });
  expect(deviceStore.get('groupId')).toBe('g');
});
