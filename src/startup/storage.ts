import { useSyncExternalStore } from 'react';
import { deviceStore } from '@/platform/deviceStore';

/** What the app keeps on the device. Company, member and tokens end with a session. */
type Texts = 'groupId' | 'memberId' | 'minVersion' | 'suggestedVersion';
type Maps =
  | 'tokens'
  | 'shownSoftUpdate'
  | 'hidesChat'
  | 'system-announcement'
  | 'skipModal'
  | 'leaveToReassign';

/** The app's one store on the device: texts and maps under the keys above. */
export const storage = {
  open: deviceStore.open,
  getString: (key: Texts): string | undefined => deviceStore.get(key),
  /** All of them at once: nobody finds one without the others. */
  setStrings: (values: Partial<Record<Texts, string>>): Promise<void> => deviceStore.set(values),
  getMap: <T extends object>(key: Maps): T | undefined => parse<T>(deviceStore.get(key)),
  setMap: (key: Maps, value: object): Promise<void> =>
    deviceStore.set({ [key]: JSON.stringify(value) }),
  remove: (...keys: (Texts | Maps)[]): Promise<void> => deviceStore.remove(keys),
};

/** What cannot be read counts as absent: without it the app starts, with an error it never would again. */
function parse<T extends object>(text = ''): T | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value ? (value as T) : undefined;
  } catch {
    return undefined;
  }
}

function useStoredText(key: Texts | Maps): string | undefined {
  return useSyncExternalStore(deviceStore.onChange, () => deviceStore.get(key));
}

/** A stored map and its setter; every screen that reads the key is drawn again when it changes. */
export function useStoredMap<T extends object>(
  key: Maps,
  fallback: T,
): [T, (change: T | ((current: T) => T)) => Promise<void>] {
  const value = parse<T>(useStoredText(key)) ?? fallback;
  const set = (change: T | ((current: T) => T)) =>
    storage.setMap(
      key,
      typeof change === 'function' ? change(storage.getMap<T>(key) ?? fallback) : change,
    );
  return [value, set];
}

export function useStoredString(key: Texts): string | undefined {
  return useStoredText(key);
}
