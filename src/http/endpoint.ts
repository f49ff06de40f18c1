import type { Class } from './deserialize';
import { HttpError } from './HttpError';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A type that an endpoint names although nothing of it exists at run time: `type<LoginRequest>()`. */
export type Type<T> = { readonly type?: T };
export const type = <T>(): Type<T> => ({});
/** The answer is a file. */
export const file = type<ArrayBuffer>();

type Item = Class<object> | Type<unknown>;
/** How an answer's body is read: into a class or as the JSON it is; in brackets, as a list of them. */
export type AnswerType = Item | readonly [Item];

type Read<I> = I extends Class<infer T> ? T : I extends Type<infer T> ? T : never;
type Answer<A> = A extends readonly [infer I] ? Read<I>[] : Read<A>;

/** The names of a path's parameters in their order. */
export type ParamNames<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? [Name, ...ParamNames<Rest>]
  : [];

export type Endpoint<
  Params = Record<string, string>,
  Query = unknown,
  Body = unknown,
  Result = unknown,
> = {
  readonly method: Method;
  /** Relative to the service's address, with the names of its parameters in braces. */
  readonly path: string;
  /** What a request has to bring beside the ids in its path. */
  readonly takes: readonly ('body' | 'query')[];
  readonly answer?: AnswerType;
  /** Sent with the application's own bearer, also while somebody is signed in, and never refreshed. */
  readonly asApplication: boolean;
  readonly types?: { params: Params; query: Query; body: Body; result: Result };
};

type Declared<T> = T extends Type<infer D> ? D : undefined;

/**
 * Defines one endpoint for the app, the local service and the tests:
 * `endpoint('GET v1/groups/{groupId}', { answer: Group })`.
 */
export function endpoint<
  Path extends string,
  Q extends Type<unknown> | undefined = undefined,
  B extends Type<unknown> | undefined = undefined,
  A extends AnswerType = Type<unknown>,
>(
  address: `${Method} ${Path}`,
  {
    query,
    body,
    answer,
    asApplication = false,
  }: { query?: Q; body?: B; answer?: A; asApplication?: boolean } = {},
): Endpoint<Record<ParamNames<Path>[number], string>, Declared<Q>, Declared<B>, Answer<A>> & {
  path: Path;
} {
  const [method, path] = address.split(' ') as [Method, Path];
  const takes = [body && ('body' as const), query && ('query' as const)].filter((part) => !!part);
  return { method, path, takes, answer, asApplication };
}

/** Nothing can have such an id, and nobody needs to be asked: it counts as an answer that says so. */
export class UnusableId extends HttpError {
  constructor(name: string, path: string) {
    super(`Invalid ${name} for ${path}`, 404, {});
  }
}

/** Puts values into a path, each as one segment whatever it holds. */
export const fillPath = (path: string, params: Record<string, string>): string =>
  path.replace(/\{(\w+)\}/g, (_, name: string) => encodeURIComponent(params[name] ?? ''));

/** The address to ask. "." and ".." survive every encoding, and a parser then climbs to another endpoint. */
export function toAddress(path: string, params: Record<string, string>): string {
  for (const [, name = ''] of path.matchAll(/\{(\w+)\}/g))
    if (/^\.{0,2}$/.test(params[name] ?? '')) throw new UnusableId(name, path);
  return `/${fillPath(path, params)}`;
}
