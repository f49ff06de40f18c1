import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { isNotFound, isRefusal } from '@/http/HttpError';
import { isSameValue } from './isSameValue';

interface Decision<Item, Now extends Item, Answer> {
  /** The record as the person saw it. */
  shown: Item;
  load: () => Promise<Now | undefined>;
  /** What they decide on. */
  read: (item: Item) => unknown;
  /** Whether a record shows the outcome; it is absent once it is gone. */
  isDone: (item: Item | undefined) => boolean;
  send: (now: Now) => Promise<Answer>;
  /** How far it reaches beyond the record, which says nothing of the others. */
  scope?: object;
  /** Whether it was the person who has changed it last: what they see may be older. */
  isOwn?: (now: Now) => boolean;
  /** Who was faster, where the record tells. */
  describe?: (now: Now) => string | undefined;
}

/** Records as they were before the first press that got no answer: by now the screen may show what came of it. */
const lost = new Map<string, object>();

/**
 * For what is done with a record as a whole, such as approving or deleting it: once, and only while it says
 * what the person saw. Resolves with the record where somebody has done it since.
 */
export async function decide<Item extends { _id: string }, Now extends Item, Answer>({
  shown,
  load,
  read,
  isDone,
  send,
  scope = {},
  isOwn,
  describe,
}: Decision<Item, Now, Answer>): Promise<Answer | Now | undefined> {
  const press = JSON.stringify([shown._id, scope]);
  const before = lost.get(press) as Item | undefined;
  const now = await load().catch((error: unknown) => {
    if (isNotFound(error) && isDone(undefined)) return undefined;
    throw error;
  });
  const isTold = !!before || !Object.keys(scope).length;
  // An outcome that was there before is not what they ask for.
  const isOver = isTold && isDone(now) && !isDone(before ?? shown);
  if (!isOver && !(now && (isSameValue(read(now), read(shown)) || isOwn?.(now))))
    throw new ChangedByOthersError({}, now && describe?.(now));
  const answer =
    isOver || !now
      ? now
      : await send(now).catch((error: unknown) => {
          if (!isRefusal(error)) lost.set(press, before ?? shown);
          throw error;
        });
  lost.delete(press);
  return answer;
}
