import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

type Kind = 'sheet' | 'form' | 'dialog';

/** What is open, the last one on top. */
let layers: readonly { id: string; kind: Kind }[] = [];
const listeners = new Set<() => void>();

function setLayers(next: typeof layers) {
  layers = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function isCovered(id: string): boolean {
  const at = layers.findIndex((layer) => layer.id === id);
  const isSheet = layers[at]?.kind === 'sheet';
  return (
    at >= 0 &&
    layers.slice(at + 1).some(({ kind }) => kind === 'dialog' || (kind === 'form' && !isSheet))
  );
}

/** Whether a card lies above this one, where two would be hard to tell apart. */
export function useIsCovered(isOpen: boolean, kind: Kind): boolean {
  const id = useId();
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    setLayers([...layers, { id, kind }]);
    return () => setLayers(layers.filter((layer) => layer.id !== id));
  }, [id, isOpen, kind]);
  return useSyncExternalStore(subscribe, () => isOpen && isCovered(id));
}
