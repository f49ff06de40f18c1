import type { QueryKey } from '@tanstack/react-query';
import type { Endpoint } from './endpoint';

type Asked = Pick<Endpoint, 'path'>;

/** A function that asks the service, and knows what its answers are cached under. */
export type Reading<Given extends unknown[], Answer> = ((...given: Given) => Promise<Answer>) & {
  /** Of the answer to these arguments; with fewer of them, of all answers to those that begin so. */
  key: (...given: Partial<Given>) => QueryKey;
  /** What `useRead` takes. */
  query: (...given: Given) => { queryKey: QueryKey; queryFn: () => Promise<Answer> };
};

/** The key of all that an endpoint has answered, or of what it has answered to the first arguments given. */
export const keyOf = ({ path }: Asked, ...given: unknown[]): QueryKey => [{ path }, ...given];

/** Gives a function its keys, which begin with `start`. */
export const withKeys = <Given extends unknown[], Answer>(
  ask: (...given: Given) => Promise<Answer>,
  start: QueryKey,
): Reading<Given, Answer> => {
  const key = (...given: Partial<Given>) => [...start, ...given];
  const query = (...given: Given) => ({ queryKey: key(...given), queryFn: () => ask(...given) });
  return Object.assign((...given: Given) => ask(...given), { key, query });
};

let readings = 0;

/**
 * For what a service object asks of an endpoint in its own way. Others may make something else of the same
 * endpoint's answers: the number keeps them apart, and `keyOf` finds them all.
 */
export const reading = <Given extends unknown[], Answer>(
  { path }: Asked,
  ask: (...given: Given) => Promise<Answer>,
): Reading<Given, Answer> => withKeys(ask, [{ path, reading: ++readings }]);
