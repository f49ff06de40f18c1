import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { isNotFound, isRefusal, isWithoutAnswer } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { inThisSession } from '@/http/tokenStore';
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
  /** All that they ask for, where it reaches further: the record says nothing of a whole series. */
  beyond?: object;
  /** Whether it was the person who has changed it last: what they see may be older. */
  isOwn?: (now: Now) => boolean;
  /** Who was faster, where the record tells. */
  describe?: (now: Now) => string | undefined;
}

/** What was asked for beyond a record, as the person saw it, and got no answer. */
const lost = new WeakMap<object, object>();

/**
 * For what is done with a record as a whole, such as approving or deleting it: only while it says what the
 * person saw. Where it is done already nothing is sent, and the record is the answer.
 */
export async function decide<Item extends object, Now extends Item, Answer>({
  shown,
  load,
  read,
  isDone,
  send,
  beyond,
  isOwn,
  describe,
}: Decision<Item, Now, Answer>): Promise<Answer | Now | undefined> {
  const ifSignedIn = inThisSession();
  const now = await load().catch((error: unknown) => {
    if (isNotFound(error) && isDone(undefined)) return undefined;
    throw error;
  });
  // Of what lies beyond it the record only tells if an earlier press for the same has changed it.
  const isTold = !beyond || (!isDone(shown) && isSameValue(lost.get(shown), beyond));
  if (isTold && isDone(now)) return now;
  // In arrays: nothing may be read of a record, such as the last day of an endless series, though no alert was shown.
  const [seen, version] = [[read(shown)], now && [read(now)]];
  const alertKey = ['changedMeanwhile', '_id' in shown && shown._id, seen];
  // Where it differs as an alert has said, though the screen has asked anew, the service only tells it in two ways.
  const isAsking = queryClient.isFetching({
    type: 'active',
    // Only what the alert has made stale, unless the service refuses to tell it.
    predicate: ({ state: { isInvalidated, fetchFailureReason: failure } }) =>
      isInvalidated && (!failure || isWithoutAnswer(failure)),
  });
  const isKnown = !isAsking && isSameValue(version, queryClient.getQueryData(alertKey));
  if (!now || !(isSameValue(version, seen) || isOwn?.(now) || isKnown)) {
    queryClient.setQueryData(alertKey, version);
    throw new ChangedByOthersError({}, now && describe?.(now));
  }
  return ifSignedIn(() => send(now)).catch((error: unknown) => {
    if (beyond && !isRefusal(error)) lost.set(shown, beyond);
    throw error;
  });
}
