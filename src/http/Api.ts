import type { HttpClient } from './HttpClient';
import { Sender } from './Sender';

/** What every API class is built on: a client, the service's address and the ids that it knows. */
export class Api<Params extends object = object> extends Sender<Params> {
  constructor(
    readonly httpClient: HttpClient,
    readonly apiUrl: string,
    readonly params: Params,
  ) {
    // Answers of another company leave the cache.
    const { groupId: _, ...about } = params as Record<string, string>;
    super(httpClient, () => params, { baseURL: apiUrl }, Object.values(about));
  }
}
