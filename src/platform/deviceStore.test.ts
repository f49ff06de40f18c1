import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import { deviceStore } from './deviceStore';

jest.mock('expo-secure-store');
jest.mock('expo-crypto', () => ({ getRandomBytes: (size: number) => new Uint8Array(size) }));
jest.mock('react-native-mmkv', () => {
  const library = jest.requireActual('react-native-mmkv');
  return { ...library, createMMKV: jest.fn(library.createMMKV) };
});

const fail = () => {
  throw new Error('Could not decrypt the value');
};

it('keeps its key when the key store fails for a moment', async () => {
  jest.mocked(SecureStore.getItem).mockReturnValue('known').mockImplementationOnce(fail);
  await deviceStore.open();
  expect(createMMKV).toHaveBeenLastCalledWith(expect.objectContaining({ encryptionKey: 'known' }));
});

it('serves until the app ends on a phone whose key store fails', async () => {
  jest.mocked(SecureStore.getItem).mockImplementation(fail);
  jest.mocked(SecureStore.setItem).mockImplementation(fail);
  await deviceStore.open();
  await deviceStore.set({ groupId: 'g' });
  expect(deviceStore.get('groupId')).toBe('g');
});
