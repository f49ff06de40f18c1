import axios, { type AxiosResponse } from 'axios';
import { DEFAULT_CONFIG } from '@/startup/config';
import { endpoint, type } from './endpoint';
import type { AuthTokens } from './tokenStore';

export const refreshEndpoint = endpoint('POST v1/auth/refresh', {
  body: type<{ refreshToken: string }>(),
  answer: type<AuthTokens>(),
  asApplication: true,
});

/** In milliseconds. All other requests wait for it: on a dead line nobody could ask for anything anew. */
const LIMIT = 15_000;

/** Exchanges a refresh token for a new pair, outside every step of the clients. */
export function requestNewTokens(
  apiUrl: string,
  refreshToken: string,
  bearer = DEFAULT_CONFIG.bearer,
): Promise<AxiosResponse<AuthTokens>> {
  return axios.post(
    `/${refreshEndpoint.path}`,
    { refreshToken },
    {
      baseURL: apiUrl,
      headers: { Authorization: `Bearer ${bearer}` },
      timeout: LIMIT,
    },
  );
}
