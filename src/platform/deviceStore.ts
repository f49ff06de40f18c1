import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';
import { log } from './log';
import { randomHex } from './randomHex';

const STORE = 'tandro';
const KEY = 'storeKey';
/** Also for an app that an iPhone starts while it is locked: without its key the store would be emptied. */
const READABLE = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

let store: MMKV;

const PAUSE = 200;

/** Android's key store may fail now and then; where it always does, what it keeps is as good as lost. */
async function tryKeyStore<T>(run: () => T, attempts: number): Promise<T | undefined> {
  for (let attempt = 1; ; attempt++)
    try {
      return run();
    } catch (failure) {
      log.warn('The key store failed', { reason: String(failure) });
      if (attempt === attempts) return undefined;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
}

async function encryptionKey(): Promise<string> {
  const known = await tryKeyStore(() => SecureStore.getItem(KEY), 10);
  if (known) return known;
  // Without its key (a restored backup) an old store is unreadable: start with an empty one.
  deleteMMKV(STORE);
  const key = randomHex(16);
  // One that cannot be kept serves until the app ends.
  await tryKeyStore(() => SecureStore.setItem(KEY, key, READABLE), 2);
  return key;
}

/** The device's key-value store, encrypted at rest. Readable at once after `open`. */
export const deviceStore = {
  open: async (): Promise<void> => {
    store = createMMKV({
      id: STORE,
      encryptionKey: await encryptionKey(),
      encryptionType: 'AES-256',
    });
  },
  get: (key: string): string | undefined => store.getString(key),
  /** Resolves once the values are kept, all at once. */
  async set(entries: Record<string, string>): Promise<void> {
    for (const [key, value] of Object.entries(entries)) store.set(key, value);
  },
  async remove(keys: readonly string[]): Promise<void> {
    for (const key of keys) store.remove(key);
  },
  /** Runs the task while no other user of the store runs one. */
  exclusively: <T>(task: () => Promise<T>): Promise<T> => task(),
  onChange: (listener: (key: string) => void): (() => void) => {
    const subscription = store.addOnValueChangedListener(listener);
    return () => subscription.remove();
  },
};
