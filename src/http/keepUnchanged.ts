import { isRecord } from './deserialize';

/**
 * Where a record finds its relations: the side lists of its answer, each by id, one object for all its
 * records. A symbol, so that copies keep it while JSON passes it over.
 */
export const relationsOf = Symbol('relations');

type Fields = Record<string, unknown> & { [relationsOf]?: Fields };

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** The ids of related records that no longer say the same, for each pair of an answer and its predecessor. */
type Changes = WeakMap<object, { known: object; ids: Set<unknown> | undefined }>;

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

function keepItems(known: unknown[], next: unknown[], changes: Changes): unknown[] {
  let isSame = known.length === next.length;
  let knownById: Map<unknown, unknown> | undefined;
  next.forEach((item, place) => {
    const id = idOf(item);
    let former = known[place];
    if (id !== idOf(former)) {
      knownById ??= new Map(known.map((one) => [idOf(one), one]));
      former = knownById.get(id);
    }
    const kept = keep(former, item, changes);
    if (kept !== item) Reflect.set(next, place, kept);
    if (kept !== known[place]) isSame = false;
  });
  return isSame ? known : next;
}

function keepFields(known: Fields, next: Fields, changes: Changes): Fields {
  let isSame = true;
  let count = 0;
  for (const name in next) {
    const value = next[name];
    const kept = keep(known[name], value, changes);
    if (kept !== value) Reflect.set(next, name, kept);
    if (kept !== known[name]) isSame = false;
    count++;
  }
  if (!isSame || Object.keys(known).length !== count) return next;

  const relations = next[relationsOf];
  if (!relations) return known;
  const changedIds = findChanges(known[relationsOf], relations, changes);
  if (!changedIds || (changedIds.size && mentions(next, changedIds))) return next;
  // Whatever it looks up from now on is of the next answer too.
  known[relationsOf] = relations;
  return known;
}

/** Nothing when the relations cannot be compared. */
function findChanges(
  known: Fields | undefined,
  next: Fields,
  changes: Changes,
): Set<unknown> | undefined {
  if (!known) return undefined;
  const found = changes.get(next);
  if (found?.known === known) return found.ids;
  const ids = collectChanges(known, next, changes);
  changes.set(next, { known, ids });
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

function mentions(value: unknown, ids: Set<unknown>): boolean {
  if (!isObject(value)) return ids.has(value);
  for (const name in value) if (mentions(value[name], ids)) return true;
  return false;
}
