import { log } from './log';

const DATABASE = 'tandro';
const TABLE = 'store';
/** The one record that is no entry: a key that the browser keeps and never hands out. */
const KEY = '$key';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const values = new Map<string, string>();
const listeners = new Set<(key: string) => void>();
// Other tabs of the same browser share the store and hear of every change.
const tabs = new BroadcastChannel(DATABASE);

let database: IDBDatabase;
let cryptoKey: CryptoKey;
/** Without it all is forgotten with the page. */
let canKeep = false;

function done<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

const table = (mode: IDBTransactionMode) => database.transaction(TABLE, mode).objectStore(TABLE);

async function seal(value: string): Promise<Sealed> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(value);
  return { iv, data: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, cryptoKey, text) };
}

async function unseal({ iv, data }: Sealed): Promise<string> {
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, cryptoKey, data),
  );
}

async function loadKey(): Promise<CryptoKey> {
  const known = await done<CryptoKey | undefined>(table('readonly').get(KEY));
  if (known) return known;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  try {
    await done(table('readwrite').add(made, KEY));
    return made;
  } catch {
    // Another tab, opened at the same moment, was first.
    return done<CryptoKey>(table('readonly').get(KEY));
  }
}

function hold(key: string, value: string | undefined) {
  if (value === undefined) values.delete(key);
  else values.set(key, value);
  for (const listener of listeners) listener(key);
}

// Encrypting takes time: writes wait for each other, so that the last one stays.
let lastWrite: Promise<unknown> = Promise.resolve();

function write(key: string, value: string | undefined): Promise<void> {
  hold(key, value);
  const written = lastWrite.then(async () => {
    if (!canKeep) return;
    if (value === undefined) await done(table('readwrite').delete(key));
    else {
      const sealed = await seal(value);
      await done(table('readwrite').put(sealed, key));
    }
    tabs.postMessage({ key, value });
  });
  lastWrite = written.catch(() => undefined);
  return written;
}

async function readAll(): Promise<void> {
  const entries = table('readonly');
  const [keys, sealed] = await Promise.all([
    done(entries.getAllKeys()),
    done<(Sealed | CryptoKey)[]>(entries.getAll()),
  ]);
  const found = new Map<string, string>();
  await Promise.all(
    keys.map(async (key, i) => {
      if (typeof key === 'string' && key !== KEY) found.set(key, await unseal(sealed[i] as Sealed));
    }),
  );
  for (const key of new Set([...values.keys(), ...found.keys()]))
    if (values.get(key) !== found.get(key)) hold(key, found.get(key));
}

export const deviceStore = {
  open: async (): Promise<void> => {
    try {
      const opening = indexedDB.open(DATABASE, 1);
      opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE);
      database = await done(opening);
      cryptoKey = await loadKey();
      await readAll();
      canKeep = true;
    } catch {
      // Browsers encrypt only for https and localhost, and people may forbid them to keep anything.
      log.warn('This browser keeps nothing for the app');
    }
    tabs.onmessage = ({ data }) => {
      // What this page would write goes to the open company, which is no longer the one it shows.
      if (data.key === 'groupId') window.location.reload();
      else hold(data.key, data.value);
    };
  },
  get: (key: string): string | undefined => values.get(key),
  set: (key: string, value: string): Promise<void> => write(key, value),
  remove: (key: string): Promise<void> => write(key, undefined),
  /** Runs the task while no other tab runs one, on what the others have written last. */
  exclusively: <T>(task: () => Promise<T>): Promise<T> =>
    canKeep
      ? (navigator.locks.request(DATABASE, async () => {
          await lastWrite;
          await readAll();
          return task();
        }) as Promise<T>)
      : task(),
  onChange: (listener: (key: string) => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
