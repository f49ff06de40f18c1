import type { QueryKey } from '@tanstack/react-query';
import { useRef } from 'react';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useWrite } from '@/http/useWrite';

type Kept = { _id: string; createdByMemberId?: string };

interface Options<Item, Value> {
  /** Those that are there, as far as the screen knows. */
  items: readonly Item[] | undefined;
  /** Asks for them anew. */
  getItems: () => Promise<readonly Item[] | undefined>;
  add: (value: Value) => Promise<unknown>;
  /** Whether the item is what was to be added. */
  isSame: (item: Item, value: Value) => boolean;
  invalidates: readonly QueryKey[];
  onAdded?: () => void;
}

/** Puts a note or a file to those that are kept about somebody, once also after a lost answer. */
export function useAddOnce<Item extends Kept, Value>({
  items,
  getItems,
  add,
  isSame,
  invalidates,
  onAdded,
}: Options<Item, Value>) {
  const member = useCurrentMember();
  const idsBefore = useRef<string[]>([]);
  return useWrite({
    write: (value: Value): Promise<unknown> => {
      idsBefore.current = items?.map(({ _id }) => _id) ?? [];
      return add(value);
    },
    findAnswer: async (value) =>
      (await getItems())?.find(
        (item) =>
          item.createdByMemberId === member?._id &&
          !idsBefore.current.includes(item._id) &&
          isSame(item, value),
      ),
    invalidates,
    onDone: onAdded,
  });
}
