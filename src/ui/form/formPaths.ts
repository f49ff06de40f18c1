type Branch = Record<string, unknown>;

const isBranch = (value: unknown): value is Branch => typeof value === 'object' && value !== null;

/** A field's path, such as "email", "address.city" or "answers.1". */
export type FieldPath<Values> = (keyof Values & string) | `${keyof Values & string}.${string}`;

export type FieldValue<Values, Path extends string> = Path extends keyof Values
  ? Values[Path]
  : Path extends `${infer Key}.${infer Rest}`
    ? FieldValue<NonNullable<FieldValue<Values, Key>>, Rest>
    : Values extends readonly (infer Item)[]
      ? Item
      : never;

/** Refuses a path below a value that has nothing there. */
export type KnownPath<Values, Path extends string> = [FieldValue<Values, Path>] extends [never]
  ? never
  : Path;

export const getAt = (record: unknown, path: string): unknown =>
  path.split('.').reduce((at, key) => (isBranch(at) ? at[key] : undefined), record);

/** A copy of the record with another value at the path; what lies beside it stays the same object. */
export function setAt<T>(record: T, path: string, value: unknown): T {
  const [key = '', ...rest] = path.split('.');
  const copy = (Array.isArray(record) ? [...record] : { ...record }) as Branch;
  copy[key] = rest.length ? setAt(copy[key], rest.join('.'), value) : value;
  return copy as T;
}
