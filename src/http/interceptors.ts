import type {
  AxiosError,
  AxiosInterceptorOptions,
  AxiosResponse,
  InternalAxiosRequestConfig,
} from 'axios';
import { DEFAULT_CONFIG } from '@/startup/config';
import { reduceVersion } from '@/startup/reduceVersion';
import { platform } from '@/startup/platform';
import { deviceFacts } from '@/platform/deviceFacts';
import { waitForRefresh } from './authRefresh';
import { bodyOf, LoggedOutError, toHttpError } from './HttpError';
import { currentLanguage, timeZone } from './locale';
import { currentAccessToken, sessionNumber } from './tokenStore';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Sent with the application's own bearer, whoever is signed in. */
    asApplication?: boolean;
  }
}

/** A step that every request or every answer of a client passes. */
export type Interceptor<T> = {
  onFulfilled?: (value: T) => T | Promise<T>;
  onRejected?: (failure: AxiosError) => unknown;
  options?: AxiosInterceptorOptions;
};
export type RequestInterceptor = Interceptor<InternalAxiosRequestConfig>;
export type ResponseInterceptor = Interceptor<AxiosResponse>;

/**
 * The token is read when a request leaves, so that none goes out with one of yesterday. The
 * application's own bearer stands in before anybody has signed in.
 */
export const authRequestInterceptor = (readToken = currentAccessToken): RequestInterceptor => ({
  async onFulfilled(config) {
    if (!config.headers.has('Authorization')) {
      const token = config.asApplication ? undefined : await readToken();
      config.headers.set('Authorization', `Bearer ${token ?? DEFAULT_CONFIG.bearer}`);
    }
    return config;
  },
});

export const languageRequestInterceptor = (language: string): RequestInterceptor => ({
  onFulfilled(config) {
    config.headers.set('Accept-Language', language);
    return config;
  },
});

/**
 * `forApi` is the form of the API classes' client: the bare x.y.z version, and the platform's name.
 */
export const deviceInfoRequestInterceptor = ({
  forApi,
}: {
  forApi: boolean;
}): RequestInterceptor => ({
  onFulfilled(config) {
    const { brand, systemVersion, versionReadable } = deviceFacts;
    config.headers.set({
      'X-Qor-User-Agent': `${brand}/${systemVersion}`,
      'X-Qor-Version': forApi ? reduceVersion(versionReadable) || 'unknown' : versionReadable,
      'X-Qor-Timezone': timeZone(),
      'X-Qor-Local-Time': String(Date.now()),
      ...(forApi && { 'X-Qor-Platform': platform }),
    });
    // A form names its own type, with the border between its parts.
    if (!(config.data instanceof FormData))
      config.headers.setContentType('application/json', false);
    return config;
  },
});

const refreshWaitInterceptor = (): RequestInterceptor => ({ onFulfilled: waitForRefresh });

/** What every request of a client passes. They run last registered first. */
export const requestInterceptors = ({
  forApi,
  authenticated = true,
}: {
  forApi: boolean;
  /** Sends the person's own credentials, and waits while they are renewed. */
  authenticated?: boolean;
}): RequestInterceptor[] => [
  deviceInfoRequestInterceptor({ forApi }),
  languageRequestInterceptor(currentLanguage),
  ...(authenticated
    ? [authRequestInterceptor(), refreshWaitInterceptor()]
    : [authRequestInterceptor(async () => undefined)]),
];

/**
 * An answer passes on as its body, a failure as the app's one error. After a logout nothing is answered any more:
 * what would follow from it, such as an assignment, would be sent in the next person's name.
 */
export const dataResponseInterceptor = (withoutAnswer?: string): ResponseInterceptor => ({
  onFulfilled(answer) {
    const { sessionNumber: asked = sessionNumber() } = answer.config;
    if (asked !== sessionNumber()) throw new LoggedOutError();
    return bodyOf(answer);
  },
  onRejected: (failure) => Promise.reject(toHttpError(failure, withoutAnswer)),
});
