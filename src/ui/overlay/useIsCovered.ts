import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

/** The cards that are open, the last one on top. */
let cards: readonly string[] = [];
const listeners = new Set<() => void>();

function setCards(next: readonly string[]) {
  cards = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether another card lies above this one, where two would be hard to tell apart. */
export function useIsCovered(isOpen: boolean): boolean {
  const id = useId();
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    setCards([...cards, id]);
    return () => setCards(cards.filter((card) => card !== id));
  }, [id, isOpen]);
  return useSyncExternalStore(subscribe, () => isOpen && cards.includes(id) && cards.at(-1) !== id);
}
