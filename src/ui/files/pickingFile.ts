import { NavigationRouteContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { comesLate } from '@/platform/filePicker';

/** Where files are being chosen. What is done on other screens waits for none of them. */
const screens = new Set<string | undefined>();
const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Has all that could be sent from the screen around without the file wait for it. */
export function useFollowPicking(): <T>(choice: Promise<T>) => Promise<T> {
  const screen = use(NavigationRouteContext)?.key;
  return (choice) => {
    if (!comesLate) return choice;
    screens.add(screen);
    tell();
    return choice.finally(() => {
      screens.delete(screen);
      tell();
    });
  };
}

/** Whether a file is being chosen on the screen around, or is still on its way from a cloud. */
export function useIsPicking(): boolean {
  const screen = use(NavigationRouteContext)?.key;
  return useSyncExternalStore(subscribe, () => screens.has(screen));
}
