import { createContext, type PropsWithChildren, useContext } from 'react';
import { useAppConfigContext } from '@/startup/AppConfigContext';
import { HttpClient } from './HttpClient';

export const ApiContext = createContext({ apiUrl: '', basicToken: '' });

export const HttpClientContext = createContext<{ httpClient?: HttpClient }>({});

const context = { httpClient: new HttpClient() };

export function HttpClientProvider({ children }: PropsWithChildren) {
  return <HttpClientContext value={context}>{children}</HttpClientContext>;
}

/** Follows the configuration, so that a switch to production moves every API class. */
export function ApiProvider({ children }: PropsWithChildren) {
  const { apiUrl, bearer } = useAppConfigContext();
  return <ApiContext value={{ apiUrl, basicToken: bearer }}>{children}</ApiContext>;
}

export function useHttpClient(): HttpClient {
  const { httpClient } = useContext(HttpClientContext);
  if (!httpClient) throw new Error('HttpClient must be provided to the root to work.');
  return httpClient;
}

export function useApiContext() {
  const context = useContext(ApiContext);
  if (!context.apiUrl)
    throw new Error('apiUrl is missing from ApiContext. Have you initialized ApiContext?');
  return context;
}
