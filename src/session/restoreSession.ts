import { sessionEndpoints } from '@/model/account/endpoints';
import type { SessionApi } from '@/model/account/SessionApi';
import { isRefusal } from '@/http/HttpError';
import type { AuthTokens } from '@/http/tokenStore';
import { storage } from '@/startup/storage';
import type { AppSessionState } from './AppContext';
import {
  checkSession,
  memberOf,
  openedSession,
  sessionQuery,
  stateFromAnswer,
} from './sessionAnswer';
import type { SessionRecord } from '@/model/account/SessionContext';

export const hasStoredSession = (): boolean =>
  !!storage.getString('groupId') && !!storage.getMap<AuthTokens>('tokens');

/**
 * The session that the device has kept, as the service sees it now; null when the person has to sign in
 * again, though a refusal may be over at the next start. Fails while the service cannot be reached.
 */
export async function restoreSession(
  { httpClient, apiUrl: baseURL }: SessionApi,
  signal: AbortSignal,
): Promise<{ record: SessionRecord; state: AppSessionState } | null> {
  const groupId = storage.getString('groupId');
  const answer = await httpClient
    .send(sessionEndpoints.getSession, { query: sessionQuery(groupId) }, { baseURL, signal })
    .then(checkSession)
    .catch((failure: unknown) => {
      if (isRefusal(failure)) return undefined;
      throw failure;
    });
  const group = answer?.groups?.find(({ _id }) => _id === groupId);
  const member = answer && group && (memberOf(answer, group) ?? answer.members?.[0]);
  if (!member) return null;
  return { record: openedSession(answer, group, member), state: stateFromAnswer(answer) };
}
