import { log } from './log';

const DATABASE = 'tandro';
const TABLE = 'store';
/** The one record that is no entry: a key that the browser keeps and never hands out. */
const KEY = '$key';

/** The entries that say as whom and in which company the page works. */
const WHO = new Set(['groupId', 'memberId']);

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const values = new Map<string, string>();
const listeners = new Set<(key: string) => void>();

/** Other tabs of the same browser share the store and hear of every change. */
let tabs: BroadcastChannel;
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

async function connect(): Promise<void> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE);
  database = await done(opening);
}

/** The task asks for all it needs at once: some browsers end a transaction that has nothing to do. */
async function withTable<T>(
  mode: IDBTransactionMode,
  task: (entries: IDBObjectStore) => Promise<T>,
): Promise<T> {
  const begin = () => task(database.transaction(TABLE, mode).objectStore(TABLE));
  try {
    return await begin();
  } catch {
    // Browsers close what a page has opened while it sleeps.
    await connect();
    return begin();
  }
}

/** Resolves once the browser has the change for good: a full one refuses it only at the end. */
const commit = (change: (entries: IDBObjectStore) => void): Promise<void> =>
  withTable(
    'readwrite',
    (entries) =>
      new Promise((resolve, reject) => {
        entries.transaction.oncomplete = () => resolve();
        entries.transaction.onabort = () => reject(entries.transaction.error);
        change(entries);
      }),
  );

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

const readKey = () =>
  withTable('readonly', (entries) => done<CryptoKey | undefined>(entries.get(KEY)));

async function loadKey(): Promise<CryptoKey> {
  const known = await readKey();
  if (known) return known;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  try {
    await commit((entries) => entries.add(made, KEY));
    return made;
  } catch {
    // Another tab, opened at the same moment, was first.
    return (await readKey()) as CryptoKey;
  }
}

/** Reading and writing take time. They wait for each other, so that the last write stays. */
let queue: Promise<void> = Promise.resolve();

function enqueue(task: () => Promise<void>): Promise<void> {
  const ended = queue.then(task);
  queue = ended.catch(() => undefined);
  return ended;
}

/** The keys whose latest value has not reached the store: it holds over what is read there. */
const ahead = new Set<string>();

type Changes = readonly (readonly [key: string, value: string | undefined])[];

function hold(key: string, value: string | undefined) {
  if (value === undefined) values.delete(key);
  else values.set(key, value);
  for (const listener of listeners) listener(key);
}

async function keep(changes: Changes): Promise<void> {
  if (!canKeep) return;
  const forget = (entries: IDBObjectStore) => {
    for (const [key] of changes) entries.delete(key);
  };
  try {
    const sealed = await Promise.all(
      changes.map(
        async ([key, value]) => value !== undefined && ([await seal(value), key] as const),
      ),
    );
    await commit((entries) => {
      forget(entries);
      for (const entry of sealed) if (entry) entries.put(...entry);
    });
    for (const [key, value] of changes) if (values.get(key) === value) ahead.delete(key);
  } catch {
    // The values last as long as the page. Those before them must not come back after that.
    log.warn('The browser could not keep a change');
    await commit(forget).catch(() => undefined);
  }
  tabs.postMessage('changed');
}

function write(changes: Changes): Promise<void> {
  for (const [key, value] of changes) {
    hold(key, value);
    ahead.add(key);
  }
  return enqueue(() => keep(changes));
}

async function readAll(): Promise<void> {
  const [keys, sealed] = await withTable('readonly', (entries) =>
    Promise.all([done(entries.getAllKeys()), done<(Sealed | CryptoKey)[]>(entries.getAll())]),
  );
  const found = new Map<string, string>();
  await Promise.all(
    keys.map(async (key, i) => {
      if (typeof key !== 'string' || key === KEY) return;
      // What nobody can decrypt any more counts as forgotten.
      const value = await unseal(sealed[i] as Sealed).catch(() => undefined);
      if (value !== undefined) found.set(key, value);
    }),
  );
  const changed = [...new Set([...values.keys(), ...found.keys()])].filter(
    (key) => !ahead.has(key) && values.get(key) !== found.get(key),
  );
  if (canKeep && changed.some((key) => WHO.has(key))) {
    // Whoever is signed in is no longer the one whom this page shows. It learns nothing more until it
    // has gone, so that it sends nothing in their name.
    window.location.reload();
    await new Promise(() => undefined);
  }
  for (const key of changed) hold(key, found.get(key));
}

/** Learns what the other tabs have written. Where that fails, this page goes on with what it knows. */
const catchUp = () =>
  enqueue(readAll).catch(() => log.warn('The browser could not read its store'));

export const deviceStore = {
  open: async (): Promise<void> => {
    try {
      // Where people forbid cookies, some browsers refuse this one, too.
      tabs = new BroadcastChannel(DATABASE);
      await connect();
      cryptoKey = await loadKey();
      await readAll();
      canKeep = true;
      tabs.onmessage = catchUp;
    } catch {
      // Browsers encrypt only for https and localhost, and people may forbid them to keep anything.
      log.warn('This browser keeps nothing for the app');
    }
  },
  get: (key: string): string | undefined => values.get(key),
  set: (entries: Record<string, string>): Promise<void> => write(Object.entries(entries)),
  remove: (keys: readonly string[]): Promise<void> => write(keys.map((key) => [key, undefined])),
  /** Runs the task while no other tab runs one, on what the others have written last. */
  exclusively: <T>(task: () => Promise<T>): Promise<T> =>
    canKeep
      ? (navigator.locks.request(DATABASE, async () => {
          await catchUp();
          return task();
        }) as Promise<T>)
      : task(),
  onChange: (listener: (key: string) => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
