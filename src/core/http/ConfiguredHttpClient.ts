/*
 * Sets up an axios transport with the steps that every request and answer passes through, then
 * leaves the calls themselves to Client. The order of registration matters: axios runs request
 * steps backwards and answer steps forwards.
 */
import type { AxiosInstance } from 'axios';
import { DEFAULT_CONFIG } from '@/core/startup/config';
import { authResponseRejectInterceptor } from './authRefresh';
import { Client } from './Client';
import {
  authRequestInterceptor,
  dataResponseInterceptor,
  deviceInfoRequestInterceptor,
  languageRequestInterceptor,
  refreshWaitInterceptor,
} from './interceptors';
import { currentLanguage } from './locale';
import { attachRequestLogger } from './requestLogger';
import { requestNewTokens } from './requestNewTokens';

/** A client that knows the service's address; `authenticated` sends the person's own credentials. */
export class ConfiguredHttpClient extends Client {
  constructor(transport: AxiosInstance, authenticated = true) {
    super(transport);
    const { request, response } = transport.interceptors;

    // Request steps run last registered first.
    if (DEFAULT_CONFIG.curlirize) attachRequestLogger(transport);
    request.use(deviceInfoRequestInterceptor({ forApi: false }).onFulfilled);
    request.use(languageRequestInterceptor(currentLanguage).onFulfilled);
    // With credentials the order of running is refresh wait, authorization, language, device info.
    // Without them, the authorization step gets a source that yields undefined, and no refused
    // answer leads to new tokens.
    if (authenticated) {
      request.use(authRequestInterceptor().onFulfilled);
      request.use(refreshWaitInterceptor().onFulfilled);
      // The base address is read when an answer is refused, not here, so a refresh follows
      // toggleEnv.
      response.use(
        undefined,
        authResponseRejectInterceptor((refreshToken) =>
          requestNewTokens(transport.defaults.baseURL ?? '', refreshToken),
        ),
      );
    } else request.use(authRequestInterceptor(async () => undefined).onFulfilled);

    // Registered last, so the refresh step above still sees the full error and its request before
    // the answer is reduced to its body.
    const unwrap = dataResponseInterceptor();
    response.use(unwrap.onFulfilled, unwrap.onRejected);
  }

  /** Moves a test build to production and back. */
  async toggleEnv(): Promise<void> {
    const { apiUrl, prodApiUrl } = DEFAULT_CONFIG;
    const { defaults } = this.transport;
    // Any address other than production's leads to production. Only the default changes, so a call
    // that passes its own baseURL is not affected.
    defaults.baseURL = defaults.baseURL === prodApiUrl ? apiUrl : prodApiUrl;
  }
}
