import type { Call } from './Client';
import type { Endpoint } from './endpoint';
import type { HttpClient } from './HttpClient';

/** What every API class is built on: a client, the service's address and the ids its paths need. */
export abstract class Api<Params = object, Keys = unknown> {
  /** The cache keys that the accessor was given. */
  keys?: Keys;

  constructor(
    readonly httpClient: HttpClient,
    readonly apiUrl: string,
    readonly params: Params,
  ) {}

  /** Where the class's resource lives, address included. */
  abstract readonly baseUrl: string;

  protected send<P, Q, B, R>(endpoint: Endpoint<P, Q, B, R>, call: Call<P, Q, B>): Promise<R> {
    return this.httpClient.send(endpoint, call, { baseURL: this.apiUrl });
  }
}
