import type { QueryKey } from '@tanstack/react-query';
import { useRef } from 'react';
import { isRefusal } from '@/http/HttpError';
import { useWrite } from '@/http/useWrite';
import { isSameValue } from './isSameValue';

interface Creating<Value, Item> {
  /** Resolves with what it has made, if the service tells. */
  create: (value: Value) => Promise<Item | undefined>;
  /** What creating or changing something to this value has made, if it counted. */
  find: (value: Value) => Promise<Item | undefined>;
  /** Makes of it what the form says by now, and resolves with that if the service tells. */
  change: (item: Item, value: Value) => Promise<Item | undefined>;
  invalidates: readonly QueryKey[];
  onDone: (item: Item | undefined, value: Value) => void;
}

/**
 * Creates what a form says, once: after a lost answer, what is there already becomes what the person has
 * made of the form since.
 */
export function useCreateOnce<Value, Item>({
  create,
  find,
  change,
  ...rest
}: Creating<Value, Item>) {
  /** What may count though no answer came. */
  const lost = useRef<Value[]>([]);
  const keepLost = (value: Value) => (error: unknown) => {
    if (!isRefusal(error)) lost.current.push(value);
    throw error;
  };
  return useWrite<[Value], Item | undefined>({
    ...rest,
    write: (value) => create(value).catch(keepLost(value)),
    async findAnswer(value) {
      const tries = [...lost.current];
      for (const former of tries) {
        const item = await find(former);
        if (!item) continue;
        const isDone = tries.length === 1 && isSameValue(value, former);
        const changed = isDone ? item : await change(item, value).catch(keepLost(value));
        return changed ?? item;
      }
      return undefined;
    },
  });
}
