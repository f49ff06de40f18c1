export type Class<T extends object> = (new () => T) & {
  /** The fields whose values are records of their own, or lists of them. */
  nested?: Record<string, Class<object>>;
};

type Description = {
  /** The names of what the class works out itself. */
  computed: ReadonlySet<string>;
  nested: [name: string, type: Class<object>][];
  hasDefaults: boolean;
};

const descriptions = new WeakMap<object, Description>();

function describe(type: Class<object>): Description {
  const known = descriptions.get(type);
  if (known) return known;
  const computed = new Set(['__proto__']);
  for (
    let proto = type.prototype;
    proto && proto !== Object.prototype;
    proto = Object.getPrototypeOf(proto)
  )
    for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(proto)))
      if (property.get) computed.add(name);
  const description = {
    computed,
    nested: Object.entries(type.nested ?? {}),
    hasDefaults: Object.keys(new type()).length > 0,
  };
  descriptions.set(type, description);
  return description;
}

/** Whether objects of this prototype are records: nothing but fields from an answer, and what they joined. */
export function isRecord(prototype: object | null): boolean {
  for (let proto = prototype; proto; proto = Object.getPrototypeOf(proto) as object | null)
    if (descriptions.has(proto.constructor)) return true;
  return false;
}

/** A copy of the JSON, in which a null is no answer to what the class has a default for. */
function copyWithDefaults(type: Class<object>, json: object): Record<string, unknown> {
  const defaults = new type() as Record<string, unknown>;
  const record: Record<string, unknown> = { ...defaults, ...json };
  for (const name in defaults) record[name] ??= defaults[name];
  return record;
}

function read(type: Class<object>, json: unknown, isOurs: boolean): unknown {
  if (Array.isArray(json)) return json.map((item) => read(type, item, isOurs));
  if (json === null || typeof json !== 'object') return json;
  const { computed, nested, hasDefaults } = describe(type);
  const record =
    isOurs && !hasDefaults ? (json as Record<string, unknown>) : copyWithDefaults(type, json);
  for (const name in record) if (computed.has(name)) delete record[name];
  for (const [name, nestedType] of nested)
    if (record[name]) record[name] = read(nestedType, record[name], isOurs);
  return Object.setPrototypeOf(record, type.prototype);
}

/**
 * Turns JSON into a record of the class, lists into lists of records; null and absent stay as they are.
 * What the class works out itself is never overwritten by a field of the same name.
 */
export function deserialize<T extends object>(type: Class<T>, json: readonly unknown[]): T[];
export function deserialize<T extends object>(type: Class<T>, json: unknown): T;
export function deserialize<T extends object>(type: Class<T>, json: unknown): unknown {
  return read(type, json, false);
}

/**
 * The same for JSON that nobody else holds: its objects become the records themselves. A long answer
 * is read in half the time that way, and takes no more memory than its JSON.
 */
export const deserializeInPlace = <T extends object>(type: Class<T>, json: unknown): T =>
  read(type, json, true) as T;
