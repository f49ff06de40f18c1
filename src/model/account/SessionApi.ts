/*
 * Fetches the session through a single endpoint; components get the client from `useSessionApi`.
 */
import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { sessionEndpoints } from './endpoints';

export class SessionApi extends Api {
  get = this.operation(sessionEndpoints.getSession);
}

export const useSessionApi = () => useApi(SessionApi, {});
