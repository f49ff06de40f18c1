import axios from 'axios';
import { Client } from './Client';
import type { RequestInterceptor, ResponseInterceptor } from './interceptors';

/** The client of the API classes. It has no address of its own; its steps are registered from outside. */
export class HttpClient extends Client {
  constructor() {
    super(axios.create({ withCredentials: true }));
  }

  registerRequestInterceptor({ onFulfilled, onRejected, options }: RequestInterceptor): number {
    return this.transport.interceptors.request.use(onFulfilled, onRejected, options);
  }
  registerResponseInterceptor({ onFulfilled, onRejected }: ResponseInterceptor): number {
    return this.transport.interceptors.response.use(onFulfilled, onRejected);
  }
  unregisterRequestInterceptor(id: number): void {
    this.transport.interceptors.request.eject(id);
  }
  unregisterResponseInterceptor(id: number): void {
    this.transport.interceptors.response.eject(id);
  }
}
