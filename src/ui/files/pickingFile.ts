import { useSyncExternalStore } from 'react';
import { comesLate } from '@/platform/filePicker';

let isPicking = false;
const listeners = new Set<() => void>();

function tell(value: boolean) {
  isPicking = value;
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Has all that could be sent without the file wait for it. */
export function followPicking<T>(choice: Promise<T>): Promise<T> {
  tell(comesLate);
  return choice.finally(() => tell(false));
}

/** Whether a file is being chosen, or is still on its way from a cloud. */
export const useIsPicking = (): boolean => useSyncExternalStore(subscribe, () => isPicking);
