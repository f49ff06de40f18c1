import { useMemo } from 'react';
import type { Api } from './Api';
import { useApiContext, useHttpClient } from './ApiContext';
import type { HttpClient } from './HttpClient';

type ApiClass<A, Params> = new (httpClient: HttpClient, apiUrl: string, params: Params) => A;

/** The class's own operations work when they are passed on alone. */
function bindOperations(api: object): void {
  const operations = Object.getOwnPropertyDescriptors(Object.getPrototypeOf(api));
  for (const [name, { value }] of Object.entries(operations))
    if (name !== 'constructor' && typeof value === 'function')
      Object.defineProperty(api, name, { value: value.bind(api) });
}

/** An instance of an API class, the same one as long as the client, the address and the ids stay. */
export function useApi<Params, Keys, A extends Api<Params, Keys>>(
  type: ApiClass<A, Params>,
  params: Params,
  keys?: Keys,
): A {
  const httpClient = useHttpClient();
  const { apiUrl } = useApiContext();
  const paramsText = JSON.stringify(params);
  // Screens put the instance into dependencies: its identity is part of what this hook promises.
  return useMemo(() => {
    const api = new type(httpClient, apiUrl, JSON.parse(paramsText) as Params);
    bindOperations(api);
    api.keys = keys;
    return api;
  }, [type, httpClient, apiUrl, paramsText, keys]);
}
