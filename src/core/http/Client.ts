import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { type Class, deserializeInPlace } from './deserialize';
import { type Endpoint, fillPath } from './endpoint';

export type RequestOptions = Pick<
  AxiosRequestConfig,
  'params' | 'headers' | 'baseURL' | 'signal' | 'skipAuthRefresh'
>;

type Needs<Name extends string, Value> = Value extends undefined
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

  /** The last answer step leaves the bare body. */
  private request<T>(config: AxiosRequestConfig): Promise<T> {
    return this.transport.request(config) as Promise<unknown> as Promise<T>;
  }

  /** Calls an endpoint and reads its answer into the class that the endpoint names. */
  async send<Params, Query, Body, Result>(
    endpoint: Endpoint<Params, Query, Body, Result>,
    call: Call<Params, Query, Body>,
    options: SendOptions = {},
  ): Promise<Result> {
    const { answer, asApplication, method, path } = endpoint;
    const body = await this.request<unknown>({
      ...options,
      method,
      url: `/${fillPath(path, (call.params ?? {}) as Record<string, string>)}`,
      params: call.query,
      data: call.body,
      skipAuthRefresh: asApplication,
      asApplication,
    });
    if (Array.isArray(answer))
      return deserializeInPlace(answer[0] as Class<object>, body) as Result;
    if (typeof answer === 'function') return deserializeInPlace(answer, body) as Result;
    return body as Result;
  }
}
