import type { QueryKey } from '@tanstack/react-query';
import { useRef } from 'react';
import { isRefusal } from '@/http/HttpError';
import { inThisSession } from '@/http/tokenStore';
import { useWrite } from '@/http/useWrite';
import { isSameValue } from './isSameValue';

interface Creating<Value, Item> {
  /** What stands where the new one will stand. */
  load: (value: Value) => Promise<readonly Item[]>;
  /** Whether the item says what was sent. */
  isFrom: (item: Item, value: Value) => boolean;
  /** Creates it, or makes it of what an earlier press has `made` though no answer came. */
  write: (value: Value, made: readonly Item[]) => Promise<Item | void>;
  invalidates: readonly QueryKey[];
  /** Hears what `write` has answered with, or what an earlier press has made. */
  onDone: (item: Item | undefined, value: Value) => void;
}

/**
 * Creates what a form says, once. What stood there before the press is never taken for it: where that cannot
 * be known, nothing is sent.
 */
export function useCreate<Value, Item extends { _id: string }>({
  load,
  isFrom,
  write,
  invalidates,
  onDone,
}: Creating<Value, Item>) {
  const others = useRef(new Set<string>());
  /** What may count though no answer came, and where it would stand: the form may be about somebody else by now. */
  const lost = useRef<{ value: Value; find: () => Promise<Item[]> }[]>([]);

  async function findMade(): Promise<Item[]> {
    const made = new Map<string, Item>();
    for (const { find } of lost.current)
      for (const item of await find()) if (!others.current.has(item._id)) made.set(item._id, item);
    return [...made.values()];
  }

  return useWrite<[Value], Item | void>({
    mayRepeat: true,
    async write(value) {
      const ifSignedIn = inThisSession();
      const made = await findMade();
      const [first] = made;
      const isAsSent = lost.current.every((sent) => isSameValue(value, sent.value));
      if (first && isAsSent && isFrom(first, value)) {
        lost.current = [];
        return first;
      }
      for (const { _id } of await load(value))
        if (!made.some((item) => item._id === _id)) others.current.add(_id);
      const find = async () => (await load(value)).filter((item) => isFrom(item, value));
      const item = await ifSignedIn(() => write(value, made)).catch((error: unknown) => {
        if (!isRefusal(error)) lost.current.push({ value, find });
        throw error;
      });
      lost.current = [];
      return item ?? first;
    },
    invalidates,
    onDone: (item, value) => onDone(item ?? undefined, value),
  });
}
