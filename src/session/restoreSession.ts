import type { SessionApi } from '@/model/account/SessionApi';
import type { AuthTokens } from '@/http/tokenStore';
import { storage } from '@/startup/storage';
import type { AppSessionState } from './AppContext';
import { memberOf, openedSession, sessionQuery, stateFromAnswer } from './sessionAnswer';
import type { SessionRecord } from '@/model/account/SessionContext';

export const hasStoredSession = (): boolean =>
  !!storage.getString('groupId') && !!storage.getMap<AuthTokens>('tokens');

/** The session that the device has kept, as the service sees it now. */
export async function restoreSession(
  sessionApi: SessionApi,
): Promise<{ record: SessionRecord; state: AppSessionState } | undefined> {
  const groupId = storage.getString('groupId');
  const answer = await sessionApi.get(sessionQuery(groupId));
  const group = answer.groups?.find(({ _id }) => _id === groupId);
  const member = group && (memberOf(answer, group) ?? answer.members?.[0]);
  return member && { record: openedSession(answer, group, member), state: stateFromAnswer(answer) };
}
