import { useMemo } from 'react';
import type { Api } from './Api';
import { useApiContext, useHttpClient } from './ApiContext';
import type { HttpClient } from './HttpClient';

export type ApiClass<A, Params> = new (httpClient: HttpClient, apiUrl: string, params: Params) => A;

/** An instance of an API class, the same one as long as the client, the address and the ids stay. */
export function useApi<Params extends object, A extends Api<Params>>(
  type: ApiClass<A, Params>,
  params: Params,
): A {
  const httpClient = useHttpClient();
  const { apiUrl } = useApiContext();
  const paramsText = JSON.stringify(params);
  // Screens put the instance into dependencies: its identity is part of what this hook promises.
  return useMemo(
    () => new type(httpClient, apiUrl, JSON.parse(paramsText) as Params),
    [type, httpClient, apiUrl, paramsText],
  );
}
