import axios, {
  type AxiosError,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
} from 'axios';
import { deviceStore } from '@/platform/deviceStore';
import { log } from '@/platform/log';
import { bodyOf, statusOf, toHttpError } from './HttpError';
import {
  _clearSession,
  type AuthTokens,
  clearTokens,
  currentAccessToken,
  currentRefreshToken,
  sessionNumber,
  updateTokens,
} from './tokenStore';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** A 401 of this request reaches its caller as it is. */
    skipAuthRefresh?: boolean;
    /** Whose request it is. */
    sessionNumber?: number;
  }
}

/** Asks for a new pair and resolves with the whole answer. */
type Refresh = (refreshToken: string) => Promise<AxiosResponse<AuthTokens>>;

/** The one refresh in flight, whichever client started it. */
let running: { tokens: Promise<AuthTokens>; sessionNumber: number } | undefined;

/** Whoever signs in has nothing to do with the refresh of a former session. */
const pendingRefresh = () =>
  running?.sessionNumber === sessionNumber() ? running.tokens : undefined;

const refusals = new Set<() => void>();

/** Calls back when the service refuses the stored refresh token: the session is over. */
export function onSessionRefused(listener: () => void): () => void {
  refusals.add(listener);
  return () => refusals.delete(listener);
}

async function refreshTokens(refresh: Refresh, refreshToken: string): Promise<AuthTokens> {
  const stored = await currentRefreshToken();
  const accessToken = await currentAccessToken();
  // Another tab of the browser was faster; a refresh token works only once.
  if (stored && accessToken && stored !== refreshToken)
    return { accessToken, refreshToken: stored };

  try {
    const tokens = bodyOf(await refresh(refreshToken));
    // After a logout or another login in the meantime the new pair belongs to nobody.
    if ((await currentRefreshToken()) === refreshToken) await updateTokens(tokens);
    return tokens;
  } catch (failure) {
    const error = toHttpError(failure);
    log.warn('Refresh failed', { status: error.status, errorCode: error.errorCode });
    if (statusOf(error) === 401 && (await currentRefreshToken()) === refreshToken) {
      for (const listener of refusals) listener();
      // At the start nobody listens yet: another refusal that comes late would end the next login.
      await Promise.all([clearTokens(error), _clearSession()]);
    }
    throw failure;
  }
}

function startRefresh(refresh: Refresh, refreshToken: string): Promise<AuthTokens> {
  const tokens = deviceStore
    .exclusively(() => refreshTokens(refresh, refreshToken))
    .finally(() => {
      if (running === own) running = undefined;
    });
  const own = { tokens, sessionNumber: sessionNumber() };
  running = own;
  return tokens;
}

/** Request step: holds a request while a refresh runs, so that it goes out with the new token. */
export async function waitForRefresh(
  config: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  config.sessionNumber = sessionNumber();
  const pending = pendingRefresh();
  if (!pending || config.skipAuthRefresh) return config;
  const isRenewed = await pending.then(
    () => true,
    () => false,
  );
  if (isRenewed && config.sessionNumber === sessionNumber()) return config;
  throw new CanceledError('Request call failed');
}

/**
 * Answer step for failures: renews the token pair once for all requests that were refused meanwhile,
 * and sends each of them again.
 */
export function authResponseRejectInterceptor(refresh: Refresh) {
  return async (failure: AxiosError): Promise<AxiosResponse> => {
    const { config, response } = failure;
    if (!config || config.skipAuthRefresh || response?.status !== 401) throw failure;

    const refreshToken = await currentRefreshToken();
    let accessToken = await currentAccessToken();
    if (!refreshToken || !accessToken) throw failure;

    const sentCurrentToken = config.headers.Authorization === `Bearer ${accessToken}`;
    const pending = pendingRefresh();
    if (pending || sentCurrentToken)
      ({ accessToken } = await (pending ?? startRefresh(refresh, refreshToken)));

    // Whoever has signed in meanwhile must not repeat what another person did, nor hear that it was refused.
    if (config.sessionNumber !== sessionNumber()) throw new CanceledError('Request call failed');
    config.headers.Authorization = `Bearer ${accessToken}`;
    return axios.request({ ...config, skipAuthRefresh: true });
  };
}
