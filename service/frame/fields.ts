import { Refusal } from './Refusal';

class OneOf<T> {
  constructor(readonly values: readonly T[]) {}
}
class OrNull<F> {
  constructor(readonly field: F) {}
}
export const oneOf = <T extends string | number>(...values: T[]) => new OneOf(values);
export const orNull = <const F extends Field>(field: F) => new OrNull(field);

/** How a value is declared: `{ note: 'string', memberIds: ['string'], 'sort?': { from: 'number' } }`. */
export type Field =
  | 'string'
  | 'number'
  | 'boolean'
  | 'unknown'
  | OneOf<unknown>
  | OrNull<unknown>
  | readonly [Field]
  | { readonly [name: string]: Field };

/** The one declaration that fits a type: any other does not compile. */
export type FieldOf<T> = unknown extends T
  ? 'unknown'
  : FormData extends Extract<T, FormData>
    ? 'unknown'
    : null extends T
      ? OrNull<FieldOf<NonNullable<T>>>
      : [T] extends [boolean]
        ? 'boolean'
        : [T] extends [string | number]
          ? string extends T
            ? 'string'
            : `${number}` extends `${T & number}`
              ? 'number'
              : OneOf<T>
          : T extends readonly (infer Item)[]
            ? readonly [FieldOf<Item>]
            : string extends keyof T
              ? 'unknown'
              : {
                  readonly [K in keyof T & string as undefined extends T[K] ? `${K}?` : K]: FieldOf<
                    Exclude<T[K], undefined>
                  >;
                };

const isList = (field: Field): field is readonly [Field] => Array.isArray(field);

/** Refuses a value that is not as declared, and says which part of it. */
export function checkField(field: Field, value: unknown, name: string): void {
  const expect = (fits: boolean, expected: string) => {
    if (!fits) throw new Refusal(400, `${name} must be ${expected}`);
  };
  if (field === 'unknown') return;
  if (field instanceof OrNull) {
    if (value !== null) checkField(field.field as Field, value, name);
  } else if (typeof field === 'string')
    expect(typeof value === field && !Number.isNaN(value), `a ${field}`);
  else if (field instanceof OneOf)
    expect(field.values.includes(value), `one of ${field.values.join(', ')}`);
  else if (isList(field)) {
    expect(Array.isArray(value), 'a list');
    for (const [index, item] of (value as unknown[]).entries())
      checkField(field[0], item, `${name}[${index}]`);
  } else {
    expect(typeof value === 'object' && value !== null && !Array.isArray(value), 'a record');
    checkRecord(field, value as Record<string, unknown>, name);
  }
}

function checkRecord(
  fields: { readonly [name: string]: Field },
  record: Record<string, unknown>,
  name: string,
): void {
  const unknown = Object.keys(record).find(
    (key) => !Object.hasOwn(fields, key) && !Object.hasOwn(fields, `${key}?`),
  );
  if (unknown !== undefined) throw new Refusal(400, `${name} has an unknown field "${unknown}"`);

  for (const [key, field] of Object.entries(fields)) {
    const isOptional = key.endsWith('?');
    const part = isOptional ? key.slice(0, -1) : key;
    if (record[part] !== undefined) checkField(field, record[part], `${name}.${part}`);
    else if (!isOptional) throw new Refusal(400, `${name}.${part} is missing`);
  }
}

/** Gives the texts of a query the types that its fields declare. */
export function parseQuery(field: Field, query: Record<string, unknown>): Record<string, unknown> {
  const fields = field as Record<string, Field>;
  return Object.fromEntries(
    Object.entries(query).map(([key, value]) => {
      const name = key.replace(/\[\]$/, '');
      return [name, parseText(fields[name] ?? fields[`${name}?`], value)];
    }),
  );
}

function parseText(field: Field | undefined, value: unknown): unknown {
  if (field && isList(field)) return [value].flat().map((item) => parseText(field[0], item));
  if (field === 'number') return value === '' ? value : Number(value);
  if (field === 'boolean') return value === 'true' || (value === 'false' ? false : value);
  return value;
}
