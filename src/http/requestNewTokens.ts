import axios, { type AxiosResponse } from 'axios';
import { DEFAULT_CONFIG } from '@/startup/config';
import { ANSWER_LIMIT } from './Client';
import { endpoint, type } from './endpoint';
import type { AuthTokens } from './tokenStore';

export const refreshEndpoint = endpoint('POST v1/auth/refresh', {
  body: type<{ refreshToken: string }>(),
  answer: type<AuthTokens>(),
  asApplication: true,
});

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
      timeout: ANSWER_LIMIT,
    },
  );
}
