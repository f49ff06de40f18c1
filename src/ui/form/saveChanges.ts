import { withChanges } from '@/http/withChanges';
import { isSameValue } from './isSameValue';

const idOf = (item: unknown) =>
  typeof item === 'object' && item && '_id' in item ? item._id : item;

const idsOf = (list: unknown) => new Set(Array.isArray(list) ? (list as unknown[]).map(idOf) : []);

/**
 * What a value is to be: `wanted` was made of `shown`, and others may have changed it to `now`. A list
 * gains and loses what it did in the person's hands; anything else stays as others have left it.
 */
export function mergeValue<Value>(wanted: Value, shown: Value, now: Value): Value {
  if (isSameValue(shown, now)) return wanted;
  if (!Array.isArray(wanted)) return now;
  const [before, after, current] = [shown, wanted, now].map(idsOf);
  const kept = Array.isArray(now) ? (now as unknown[]) : [];
  return [
    ...kept.filter((item) => after?.has(idOf(item)) || !before?.has(idOf(item))),
    ...(wanted as unknown[]).filter(
      (item) => !before?.has(idOf(item)) && !current?.has(idOf(item)),
    ),
  ] as Value;
}

const tries = new WeakMap<object, object[]>();

/**
 * What somebody has tried before to make of a record as it was `shown` to them, to which this try is added.
 * It may count though no answer came: then nobody else has changed the record.
 */
export function addTry<Fields extends object>(shown: object, wanted: Fields): Fields[] {
  const former = (tries.get(shown) ?? []) as Fields[];
  tries.set(shown, [...former, wanted]);
  return former;
}

interface Saving<Entry, Name extends keyof Entry> {
  changes: Partial<Pick<Entry, Name>>;
  /** The record as the person saw it; without it the changes hold whatever others have done. */
  shown?: Partial<Entry>;
  load: () => Promise<Entry>;
  /** Gets what there is still to change. */
  send: (changes: Partial<Pick<Entry, Name>>) => Promise<unknown>;
}

/**
 * Saves what somebody has changed of a record, over what others have changed of it meanwhile. Resolves
 * with the record as it is then. Nothing is sent where others have done the same, or something else of it.
 */
export async function saveChanges<Entry extends object, Name extends keyof Entry>({
  changes,
  shown,
  load,
  send,
}: Saving<Entry, Name>): Promise<Entry> {
  const now = await load();
  const former = shown ? addTry(shown, changes) : [];
  const due: Partial<Pick<Entry, Name>> = {};
  for (const name in changes) {
    const isOwn = former.some((one) => name in one && isSameValue(one[name], now[name]));
    const value = mergeValue(changes[name], (isOwn || !shown ? now : shown)[name], now[name]);
    if (!isSameValue(value, now[name])) due[name] = value;
  }
  if (Object.keys(due).length) await send(due);
  return withChanges(now, due);
}
