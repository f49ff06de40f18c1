type Descriptor = { queryKey: readonly unknown[]; queryFn: () => unknown };
type Descriptors = Record<string, (...args: never[]) => Descriptor>;

type WithBase<D extends Descriptors> = {
  [Name in keyof D]: (
    ...args: Parameters<D[Name]>
  ) => Omit<ReturnType<D[Name]>, 'queryKey'> & { queryKey: readonly unknown[] };
};

/** Puts the base before the key of every query descriptor, as one nested list. */
export function queryFactory<D extends Descriptors>(
  base: string | string[],
  descriptors: D,
): { base: string[] } & WithBase<D> {
  const prefix = Array.isArray(base) ? base : [base];
  const queries = Object.entries(descriptors).map(([name, describe]) => [
    name,
    (...args: never[]) => {
      const descriptor = describe(...args);
      return { ...descriptor, queryKey: [prefix, ...descriptor.queryKey] };
    },
  ]);
  return { base: prefix, ...Object.fromEntries(queries) };
}

/** Describes the query that an operation answers: its key is the labels, then every argument. */
export const query =
  <Args extends unknown[], Answer>(
    operation: (...args: Args) => Promise<Answer>,
    ...labels: string[]
  ) =>
  (...args: Args) => ({ queryKey: [...labels, ...args], queryFn: () => operation(...args) });
