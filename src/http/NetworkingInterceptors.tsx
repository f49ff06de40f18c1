import { useEffect } from 'react';
import { useAppConfigContext } from '@/startup/AppConfigContext';
import { useApiContext, useHttpClient } from './ApiContext';
import { authResponseRejectInterceptor } from './authRefresh';
import { dataResponseInterceptor, requestInterceptors } from './interceptors';
import { attachRequestLogger } from './requestLogger';
import { requestNewTokens } from './requestNewTokens';

let loggerAttached = false;

/** Registers the steps of the API classes' client. It stands before everything that makes requests. */
export function NetworkingInterceptors() {
  const httpClient = useHttpClient();
  const { apiUrl, basicToken } = useApiContext();
  const { curlirize } = useAppConfigContext();

  useEffect(() => {
    if (curlirize && !loggerAttached) {
      attachRequestLogger(httpClient.transport);
      loggerAttached = true;
    }
    const requestSteps = requestInterceptors({ forApi: true }).map((step) =>
      httpClient.registerRequestInterceptor(step),
    );
    const answerSteps = [
      {
        onRejected: authResponseRejectInterceptor((refreshToken) =>
          requestNewTokens(apiUrl, refreshToken, basicToken),
        ),
      },
      dataResponseInterceptor(''),
    ].map((step) => httpClient.registerResponseInterceptor(step));

    return () => {
      for (const id of requestSteps) httpClient.unregisterRequestInterceptor(id);
      for (const id of answerSteps) httpClient.unregisterResponseInterceptor(id);
    };
  }, [httpClient, apiUrl, basicToken, curlirize]);

  return null;
}
