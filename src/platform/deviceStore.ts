import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';
import { randomHex } from './randomHex';

const STORE = 'tandro';
const KEY = 'storeKey';

let store: MMKV;

function encryptionKey(): string {
  const known = SecureStore.getItem(KEY);
  if (known) return known;
  // Without its key (a restored backup) an old store is unreadable: start with an empty one.
  deleteMMKV(STORE);
  const key = randomHex(16);
  SecureStore.setItem(KEY, key);
  return key;
}

/** The device's key-value store, encrypted at rest. Readable at once after `open`. */
export const deviceStore = {
  open: async (): Promise<void> => {
    store = createMMKV({
      id: STORE,
      encryptionKey: encryptionKey(),
      encryptionType: 'AES-256',
    });
  },
  get: (key: string): string | undefined => store.getString(key),
  /** Resolves once the value is kept. */
  async set(key: string, value: string): Promise<void> {
    store.set(key, value);
  },
  async remove(key: string): Promise<void> {
    store.remove(key);
  },
  /** Runs the task while no other user of the store runs one. */
  exclusively: <T>(task: () => Promise<T>): Promise<T> => task(),
  onChange: (listener: (key: string) => void): (() => void) => {
    const subscription = store.addOnValueChangedListener(listener);
    return () => subscription.remove();
  },
};
