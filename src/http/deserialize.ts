export type Class<T extends object> = (new () => T) & {
  /** The fields whose values are records of their own, or lists of them. */
  nested?: Record<string, Class<object>>;
};

type Fields = Record<string | symbol, unknown>;

/**
 * Where a record finds its relations: the side lists of its answer, each by id, one object for all its
 * records. A symbol, so that copies keep it while JSON passes it over.
 */
export const relationsOf = Symbol('relations');

type Description = {
  type: Class<object>;
  /** The names of what the class works out itself. */
  computed: ReadonlySet<string>;
  nested: { name: string; of: Description }[];
  hasDefaults: boolean;
  hasRelations: boolean;
};

const descriptions = new Map<unknown, Description>();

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
  const empty = new type();
  const description: Description = {
    type,
    computed,
    nested: [],
    hasDefaults: Object.keys(empty).length > 0,
    hasRelations: relationsOf in empty,
  };
  // Known before its fields are, which may be of the same class.
  descriptions.set(type, description);
  for (const [name, nestedType] of Object.entries(type.nested ?? {}))
    description.nested.push({ name, of: describe(nestedType) });
  return description;
}

/** Whether objects with this prototype are records, or made from one by joining it with others. */
export function isRecord(prototype: object | null): boolean {
  for (let proto = prototype; proto; proto = Object.getPrototypeOf(proto) as object | null)
    if (descriptions.has(proto.constructor)) return true;
  return false;
}

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

function read(description: Description, json: Fields): Fields {
  const { type, computed, nested, hasDefaults, hasRelations } = description;
  if (json instanceof type) return json;
  for (const name in json)
    if (computed.has(name)) delete json[name];
    // The service says null for what is absent, but does not take it back as such.
    else if (json[name] === null) json[name] = undefined;
  if (hasDefaults) {
    // A null is no answer to what the class has a default for.
    const defaults = new type() as Fields;
    for (const name in defaults) json[name] ??= defaults[name];
  }
  for (const { name, of } of nested) {
    const value = json[name];
    if (Array.isArray(value)) readAll(of, value);
    else if (isObject(value)) read(of, value);
  }
  // An object that grows later is slow in browsers.
  if (hasRelations) json[relationsOf] = undefined;
  return Object.setPrototypeOf(json, type.prototype as object) as Fields;
}

function readAll(description: Description, items: unknown[]): void {
  for (const item of items) if (isObject(item)) read(description, item);
}

/**
 * Turns JSON that nobody else holds into a record of the class, a list into records: its objects become
 * the records themselves, which takes little more time and memory than the JSON. A field that is null is
 * absent. What the class works out itself is never overwritten by a field of the same name.
 */
export function deserializeInPlace<T extends object>(type: Class<T>, json: unknown): T {
  if (Array.isArray(json)) readAll(describe(type), json);
  else if (isObject(json)) read(describe(type), json);
  return json as T;
}

/** The same with a copy of the JSON. */
export function deserialize<T extends object>(type: Class<T>, json: readonly unknown[]): T[];
export function deserialize<T extends object>(type: Class<T>, json: unknown): T;
export function deserialize<T extends object>(type: Class<T>, json: unknown): unknown {
  return deserializeInPlace(type, json && JSON.parse(JSON.stringify(json)));
}
