import { type Class, deserialize } from '@/http/deserialize';
import type { Endpoint } from '@/http/endpoint';
import { areas } from './areas';
import { loginsOf } from './data/logins';
import { sessionsOf } from './data/sessions';
import { found } from './frame/Refusal';
import type { World } from './frame/World';

type Call = { params?: Record<string, string>; query?: Record<string, unknown>; body?: unknown };

/** For tests: what a signed-in person's client sends is answered here, without a network. */
export function sendDirectly(world: World, email: string) {
  const { account } = found(loginsOf(world).find((login) => login.account.email === email));
  const { accessToken } = sessionsOf(world).open(account._id);
  const headers = { authorization: `Bearer ${accessToken}` };

  return async (
    { method, path, answer }: Endpoint,
    { params = {}, query = {}, body }: Call,
  ): Promise<unknown> => {
    const route = found(areas.find((one) => one.method === method && one.path === path));
    const result = await route.answer({ world, origin: '', headers, params, query, body });
    // Nothing is shared with the service but what travels.
    const json: unknown = result === undefined ? '' : JSON.parse(JSON.stringify(result));
    const type: unknown = Array.isArray(answer) ? answer[0] : answer;
    return typeof type === 'function' ? deserialize(type as Class<object>, json) : json;
  };
}
