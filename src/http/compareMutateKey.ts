const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function isEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  const names = Object.keys(a);
  return (
    names.length === Object.keys(b).length &&
    names.every((name) => Object.hasOwn(b, name) && isEqual(a[name], b[name]))
  );
}

/** Whether a query's key begins with the prefix, its members compared by value. */
export function compareMutateKey(key: readonly unknown[], prefix: readonly unknown[]): boolean {
  return prefix.every((part, i) => i < key.length && isEqual(key[i], part));
}
