import type { QueryKey } from '@tanstack/react-query';
import { useRef } from 'react';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { isRefusal } from '@/http/HttpError';
import { inThisSession } from '@/http/tokenStore';
import { useWrite } from '@/http/useWrite';
import { isSaidIn, rebase } from './rebase';

interface Changing<Values, Item, Result> {
  /** What the person saw, unless a form tells. Without it the values hold, whatever others have done. */
  seen?: Values;
  load: () => Promise<Item>;
  /** What the form says of a record. */
  read: (item: Item) => Values;
  /** Whoever changes one of these decides on all. */
  together?: readonly (keyof Values)[];
  /** What people write: where both have, the form shows their words before one's own. */
  texts?: readonly (keyof Values)[];
  /** Gets what was typed, over all that others have changed. */
  send: (values: Values, now: Item) => Promise<Result>;
  /** Who was faster, where the record tells. */
  describe?: (now: Item) => string | undefined;
  invalidates: readonly QueryKey[];
  onDone: (result: Result | undefined, values: Values) => void;
}

/**
 * Changes a record that the service knows. Where others have changed the same since, nothing is sent: an alert
 * says so, the form shows what is now, and all that was typed beside it stays.
 */
export function useChange<Values extends object, Item extends object, Result>({
  seen,
  load,
  read,
  together,
  texts = [],
  send,
  describe,
  ...rest
}: Changing<Values, Item, Result>) {
  /** What the form said at each press without an answer, or was made to say, and the record said until then. */
  const later = useRef<{ said: Values; over: Values }[]>([]);
  return useWrite<[typed: Values, seen?: Values], Result | undefined>({
    mayRepeat: true,
    ...rest,
    async write(typed, begun = seen) {
      const ifSignedIn = inThisSession();
      const item = await load();
      const now = read(item);
      const known = [begun ?? now, ...later.current.map(({ said }) => said)] as const;
      const { values, theirs } = rebase({ typed, known, now, together });
      if (theirs) {
        later.current.push({ said: now, over: now });
        const shown = { ...theirs };
        for (const name in values) if (values[name] !== typed[name]) shown[name] = values[name];
        for (const name of texts.filter((text) => text in theirs)) {
          const [others, own] = [String(theirs[name] ?? ''), String(typed[name] ?? '')];
          // Others may have gone on from one's own words, though their answer was lost.
          const words = others.includes(own) ? [others] : [others, own];
          shown[name] = words.filter(Boolean).join('\n\n') as Values[typeof name];
        }
        throw new ChangedByOthersError(shown, describe?.(item));
      }
      // An earlier press has done it, though no answer came: only then the record says now what it did not before.
      const isDone = later.current.some(
        ({ said, over }) =>
          isSaidIn(values, { ...said, ...now }) && !isSaidIn(values, { ...said, ...over }),
      );
      const sending = isDone ? Promise.resolve(undefined) : ifSignedIn(() => send(values, item));
      const result = await sending.catch((error: unknown) => {
        if (!isRefusal(error)) later.current.push({ said: typed, over: now });
        throw error;
      });
      later.current = [];
      return result;
    },
  });
}
