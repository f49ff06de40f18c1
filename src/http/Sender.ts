import type { Call, Client, SendOptions } from './Client';
import type { Endpoint, ParamNames } from './endpoint';
import { keyOf, type Reading, withKeys } from './reading';

/** The ids of a path that its sender does not know, in their order. */
export type MissingIds<Path, Known> = Without<ParamNames<Path>, keyof Known>;
type Without<Names, Known> = Names extends [infer Name, ...infer Rest]
  ? [...(Name extends Known ? [] : [id: string]), ...Without<Rest, Known>]
  : [];

type Body<B> = [B] extends [undefined] ? [] : [body: B];
type Query<Q> = [Q] extends [undefined] ? [] : object extends Q ? [query?: Q] : [query: Q];

/** An endpoint as a function, such as `(id, body) => answer`. */
export type Operation<E extends Endpoint, Known> =
  E extends Endpoint<unknown, infer Q, infer B, infer Answer>
    ? Reading<[...MissingIds<E['path'], Known>, ...Body<B>, ...Query<Q>], Answer>
    : never;

/** Completes the known ids with the given ones, and takes those away. */
export function takeIds(path: string, known: object, given: unknown[]): Record<string, string> {
  const ids = { ...known } as Record<string, string>;
  for (const [, name = ''] of path.matchAll(/\{(\w+)\}/g))
    if (!(name in known)) ids[name] = given.shift() as string;
  return ids;
}

/** Sends endpoints for somebody who knows some of their ids already, such as that of the open company. */
export class Sender<Known extends object = object> {
  constructor(
    private readonly client: Client,
    private readonly readKnown: () => Known | Promise<Known>,
    private readonly options?: SendOptions,
    /** Whom or what everything is asked about, where that is known already: it is part of the keys. */
    private readonly about: string[] = [],
  ) {}

  send = async <Params, Q, B, Answer>(
    endpoint: Endpoint<Params, Q, B, Answer>,
    call: Call<Omit<Params, keyof Known>, Q, B>,
    options?: SendOptions,
  ): Promise<Answer> => {
    const params = { ...(await this.readKnown()), ...call.params };
    const whole = { ...call, params } as unknown as Call<Params, Q, B>;
    return this.client.send(endpoint, whole, { ...this.options, ...options });
  };

  /**
   * Makes a function of an endpoint. It takes what is not known yet: the ids of the path in their order,
   * then the body, then the query.
   */
  operation = <E extends Endpoint>(endpoint: E) =>
    withKeys(
      async (...given: unknown[]) => {
        const params = takeIds(endpoint.path, await this.readKnown(), given);
        const taken = endpoint.takes.map((part) => [part, given.shift()]);
        return this.client.send(endpoint, { params, ...Object.fromEntries(taken) }, this.options);
      },
      keyOf(endpoint, ...this.about),
    ) as unknown as Operation<E, Known>;
}
