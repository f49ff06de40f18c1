import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { type SessionQuery, sessionEndpoints } from './endpoints';
import type { GetUserSessionResponse } from './GetUserSessionResponse';

export class SessionApi extends Api {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/session`;
  }

  get(query: SessionQuery): Promise<GetUserSessionResponse> {
    return this.send(sessionEndpoints.getSession, { query });
  }
}

export const useSessionApi = (): SessionApi => useApi(SessionApi, {});
