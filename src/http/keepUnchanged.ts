import { isRecord, relationsOf } from './deserialize';

type Fields = Record<string, unknown> & { [relationsOf]?: Fields };

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/**
 * By the side lists of the known answer: the ids in them whose records say something else in the next
 * one; nothing when the two cannot be compared.
 */
type Changes = WeakMap<object, { next: object; ids: Set<unknown> | undefined }>;

/**
 * Gives the next answer, in which everything that says the same as in the known one is the very same
 * object, so that nothing is drawn again without need. Items of a list are recognised by their `_id`.
 * Of what it does not understand it takes the new one.
 */
export const keepUnchanged = (known: unknown, next: unknown): unknown =>
  keep(known, next, new WeakMap());

function keep(known: unknown, next: unknown, changes: Changes): unknown {
  if (known === next || !isObject(known) || !isObject(next)) return next;
  const kind = Object.getPrototypeOf(next) as object | null;
  if (Object.getPrototypeOf(known) !== kind) return next;
  if (Array.isArray(next)) return keepItems(known as unknown as unknown[], next, changes);
  if (kind === null || kind === Object.prototype || isRecord(kind))
    return keepFields(known, next, changes);
  // Dates and durations compare themselves.
  return typeof next.equals === 'function' && next.equals(known) ? known : next;
}

const idOf = (item: unknown): unknown => (isObject(item) ? item._id : undefined);

/**
 * Of two that are alike up to a place, the known one's parts go into the next one. Most are alike to their
 * end, where the next one is thrown away and needs none.
 */
function takeOver(known: Fields | unknown[], next: Fields | unknown[], end?: string | number) {
  const [from, to] = [known as Fields, next as Fields];
  for (const name in to) {
    if (name === String(end)) return;
    to[name] = from[name];
  }
}

function keepItems(known: unknown[], next: unknown[], changes: Changes): unknown[] {
  let isSame = known.length === next.length;
  let knownById: Map<unknown, unknown> | undefined;
  for (let place = 0; place < next.length; place++) {
    const item = next[place];
    let kept = item;
    if (item === known[place]) continue;
    if (isObject(item)) {
      let former = known[place];
      const id = idOf(item);
      if (id !== idOf(former)) {
        // Each serves once: a list may name an id twice, and its rows are told apart by their objects.
        knownById ??= new Map(
          known.filter((one, at) => idOf(one) !== idOf(next[at])).map((one) => [idOf(one), one]),
        );
        former = knownById.get(id);
        knownById.delete(id);
      }
      kept = keep(former, item, changes);
      if (isSame && kept === known[place]) continue;
    }
    if (isSame) takeOver(known, next, place);
    isSame = false;
    next[place] = kept;
  }
  return isSame ? known : next;
}

function keepFields(known: Fields, next: Fields, changes: Changes): Fields {
  let isSame = true;
  let count = 0;
  for (const name in next) {
    count++;
    const value = next[name];
    const former = known[name];
    if (value === former) continue;
    if (isObject(value) && keep(former, value, changes) === former) {
      // Also when the rest is new: a later answer then reaches both.
      if (!isSame) next[name] = former;
      continue;
    }
    if (isSame) takeOver(known, next, name);
    isSame = false;
  }
  if (!isSame) return next;
  for (const _ in known) count--;

  const relations = next[relationsOf];
  if (!count && !relations) return known;
  const changedIds = !count && relations && findChanges(known[relationsOf], relations, changes);
  if (!changedIds || (changedIds.size && mentions(next, changedIds))) {
    takeOver(known, next);
    return next;
  }
  // Whatever it looks up from now on is of the next answer too.
  known[relationsOf] = relations;
  return known;
}

function findChanges(
  known: Fields | undefined,
  next: Fields,
  changes: Changes,
): Set<unknown> | undefined {
  if (!known) return undefined;
  const found = changes.get(known);
  if (found?.next === next) return found.ids;
  const ids = collectChanges(known, next, changes);
  changes.set(known, { next, ids });
  return ids;
}

const keysOfBoth = (one: object, other: object) => Object.keys({ ...one, ...other });

function collectChanges(known: Fields, next: Fields, changes: Changes): Set<unknown> | undefined {
  const ids = new Set<unknown>();
  for (const name of keysOfBoth(known, next)) {
    const [former, records] = [known[name], next[name]];
    if (former === records) continue;
    if (!isObject(former) || !isObject(records)) return undefined;
    for (const id of keysOfBoth(former, records)) {
      const kept = keep(former[id], records[id], changes);
      if (kept !== former[id]) ids.add(id);
      else records[id] = kept;
    }
  }
  return ids;
}

/** Whether any text in the record is one of the ids. */
function mentions(fields: Fields, ids: Set<unknown>): boolean {
  for (const name in fields) {
    const value = fields[name];
    if (!isObject(value)) {
      if (ids.has(value)) return true;
      continue;
    }
    if (mentions(value, ids)) return true;
  }
  return false;
}
