import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { log } from '@/platform/log';
import { deserializeInPlace } from './deserialize';
import { type AnswerType, type Endpoint, file, toAddress } from './endpoint';
import { HttpError, toHttpError } from './HttpError';

type RequestOptions = Pick<
  AxiosRequestConfig,
  'params' | 'headers' | 'baseURL' | 'signal' | 'skipAuthRefresh'
>;

/** How long a call waits: a phone that changes networks never hears that its old connection is dead. */
export const ANSWER_LIMIT = 60_000;

type Needs<Name extends string, Value> = [Value] extends [undefined]
  ? { [_ in Name]?: undefined }
  : { [_ in Name]: Value };

/** What a call of an endpoint takes: `params` for its path, `query`, `body`, as the endpoint declares. */
export type Call<Params, Query, Body> = (keyof Params extends never
  ? { params?: undefined }
  : { params: Params }) &
  Needs<'query', Query> &
  Needs<'body', Body>;

export type SendOptions = Pick<RequestOptions, 'baseURL' | 'headers' | 'signal'>;

/** What both HTTP clients of the app can do: every call resolves with the answer's body. */
export class Client {
  constructor(readonly transport: AxiosInstance) {}

  get = <T>(url: string, options?: RequestOptions) =>
    this.request<T>({ ...options, method: 'GET', url });
  head = <T>(url: string, options?: RequestOptions) =>
    this.request<T>({ ...options, method: 'HEAD', url });
  delete = <T>(url: string, options?: RequestOptions) =>
    this.request<T>({ ...options, method: 'DELETE', url });
  post = <T>(url: string, data?: unknown, options?: RequestOptions) =>
    this.request<T>({ ...options, method: 'POST', url, data });
  put = <T>(url: string, data?: unknown, options?: RequestOptions) =>
    this.request<T>({ ...options, method: 'PUT', url, data });
  patch = <T>(url: string, data?: unknown, options?: RequestOptions) =>
    this.request<T>({ ...options, method: 'PATCH', url, data });

  private request<T>(config: AxiosRequestConfig): Promise<T> {
    // The last answer step leaves the bare body.
    const send = (limits: AxiosRequestConfig) =>
      this.transport.request({ ...limits, ...config }) as Promise<unknown> as Promise<T>;
    return config.data instanceof FormData ? whileItMoves(send) : send({ timeout: ANSWER_LIMIT });
  }

  /** Calls an endpoint and reads its answer into the class that the endpoint names. */
  async send<Params, Query, Body, Result>(
    endpoint: Endpoint<Params, Query, Body, Result>,
    call: Call<Params, Query, Body>,
    options: SendOptions = {},
  ): Promise<Result> {
    const { answer, asApplication, method, path } = endpoint;
    const sent = this.request<unknown>({
      ...options,
      method,
      url: toAddress(path, (call.params ?? {}) as Record<string, string>),
      params: call.query,
      data: call.body,
      responseType: answer === file ? 'arraybuffer' : undefined,
      skipAuthRefresh: asApplication,
      asApplication,
    });
    const body = await sent.catch((failure: unknown) => {
      const { status, errorCode } = toHttpError(failure);
      log.warn(`${method} ${path}`, { status, errorCode });
      throw failure;
    });
    return readAnswer(answer, body) as Result;
  }
}

/** An upload takes as long as the network needs for it, but one that stands still is lost. */
function whileItMoves<T>(upload: (limits: AxiosRequestConfig) => Promise<T>): Promise<T> {
  const standstill = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const onUploadProgress = () => {
    clearTimeout(timer);
    timer = setTimeout(() => standstill.abort(), ANSWER_LIMIT);
  };
  onUploadProgress();
  const sent = upload({ signal: standstill.signal, onUploadProgress });
  return sent.finally(() => clearTimeout(timer));
}

function readAnswer(type: AnswerType | undefined, body: unknown): unknown {
  if (Array.isArray(type)) {
    // An empty list may come as "no content".
    const list = body || [];
    if (!Array.isArray(list)) throw new HttpError('');
    return readAnswer(type[0] as AnswerType, list);
  }
  return typeof type === 'function' ? deserializeInPlace(type, body) : body;
}
