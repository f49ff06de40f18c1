import type { AxiosInstance } from 'axios';
import { DEFAULT_CONFIG } from '@/startup/config';
import { authResponseRejectInterceptor } from './authRefresh';
import { Client } from './Client';
import { dataResponseInterceptor, requestInterceptors } from './interceptors';
import { attachRequestLogger } from './requestLogger';
import { requestNewTokens } from './requestNewTokens';

/** A client that knows the service's address; `authenticated` sends the person's own credentials. */
export class ConfiguredHttpClient extends Client {
  constructor(transport: AxiosInstance, authenticated = true) {
    super(transport);
    const { request, response } = transport.interceptors;

    // Registered first, it runs last and sees what is really sent.
    if (DEFAULT_CONFIG.curlirize) attachRequestLogger(transport);
    for (const step of requestInterceptors({ forApi: false, authenticated }))
      request.use(step.onFulfilled);

    if (authenticated)
      response.use(
        undefined,
        authResponseRejectInterceptor((refreshToken) =>
          requestNewTokens(transport.defaults.baseURL ?? '', refreshToken),
        ),
      );
    const unwrap = dataResponseInterceptor();
    response.use(unwrap.onFulfilled, unwrap.onRejected);
  }

  /** Moves a test build to production and back. */
  async toggleEnv(): Promise<void> {
    const { apiUrl, prodApiUrl } = DEFAULT_CONFIG;
    const { defaults } = this.transport;
    defaults.baseURL = defaults.baseURL === prodApiUrl ? apiUrl : prodApiUrl;
  }
}
