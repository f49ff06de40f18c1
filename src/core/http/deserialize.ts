export type Class<T extends object> = (new () => T) & {
  /** The fields whose values are records of their own, or lists of them. */
  nested?: Record<string, Class<object>>;
};

const getters = new WeakMap<object, Set<string>>();

function gettersOf(type: Class<object>): Set<string> {
  const known = getters.get(type);
  if (known) return known;
  const names = new Set(['__proto__']);
  for (
    let proto = type.prototype;
    proto && proto !== Object.prototype;
    proto = Object.getPrototypeOf(proto)
  )
    for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(proto)))
      if (property.get) names.add(name);
  getters.set(type, names);
  return names;
}

/**
 * Turns JSON into a record of the class, lists into lists of records; null and absent stay as they are.
 * What the class works out itself is never overwritten by a field of the same name.
 */
export function deserialize<T extends object>(type: Class<T>, json: readonly unknown[]): T[];
export function deserialize<T extends object>(type: Class<T>, json: unknown): T;
export function deserialize<T extends object>(type: Class<T>, json: unknown): unknown {
  if (Array.isArray(json)) return json.map((item) => deserialize(type, item));
  if (json === null || typeof json !== 'object') return json;
  const record = new type() as Record<string, unknown>;
  const computed = gettersOf(type);
  const { nested } = type;
  const fields = json as Record<string, unknown>;
  // Object.entries would make a list for every field, which doubles the time of a long answer.
  for (const name in fields) {
    if (computed.has(name)) continue;
    const value = fields[name];
    const nestedType = nested?.[name];
    record[name] = nestedType ? deserialize(nestedType, value) : value;
  }
  return record;
}
