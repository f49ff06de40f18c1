import type { Endpoint } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import { type Call, createCall, type Request } from './call';
import { checkField, type Field, type FieldOf, parseQuery } from './fields';
import { Refusal } from './Refusal';

/** One endpoint as the service answers it. */
export type Route = {
  method: Endpoint['method'];
  path: string;
  answer: (request: Request) => Promise<unknown>;
};

type Declares<Name extends string, T> = [T] extends [undefined]
  ? { [_ in Name]?: undefined }
  : { [_ in Name]: FieldOf<Json<T>> };
type Accepts<Query, Body> = Declares<'query', Query> &
  Declares<'body', Body> & {
    /** Answers whoever asks, not only the application or only a signed-in member. */
    anyone?: boolean;
  };
type Handler<Params, Query, Body, Result> = (
  call: Call<Params, Json<Query>, Json<Body>>,
) => Json<Result> | Promise<Json<Result>>;

/**
 * Answers an endpoint of the app with plain JSON. What its query and body hold is declared, and
 * anything else is refused:
 * `handle(noteEndpoints.add, { body: { note: 'string' } }, ({ member, body }) => …)`.
 */
export function handle<Params, Result>(
  endpoint: Endpoint<Params, undefined, undefined, Result>,
  handler: Handler<Params, undefined, undefined, Result>,
): Route;
export function handle<Params, Query, Body, Result>(
  endpoint: Endpoint<Params, Query, Body, Result>,
  accepts: Accepts<Query, Body>,
  handler: Handler<Params, Query, Body, Result>,
): Route;
export function handle(
  { method, path, asApplication }: Endpoint,
  ...declared:
    | [(call: never) => unknown]
    | [{ query?: Field; body?: Field; anyone?: boolean }, (call: never) => unknown]
): Route {
  const [{ query = {}, body = {}, anyone }, handler] =
    declared.length === 1 ? [{}, declared[0]] : declared;

  return {
    method,
    path,
    async answer(request) {
      const call = createCall({ ...request, query: parseQuery(query, request.query) });
      const asker = path.includes('{groupId}') ? 'member' : 'session';
      if (!anyone && !call[asApplication ? 'isFromApplication' : asker])
        throw new Refusal(401, 'This endpoint wants the bearer of the application');
      checkField(query, call.query, 'query');
      checkField(body, call.body ?? {}, 'body');
      return handler(call as never);
    },
  };
}
