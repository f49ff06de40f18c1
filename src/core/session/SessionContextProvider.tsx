/*
 * Restores a stored session at start and then shares its record with the children. restoreSession
 * needs both a group id and tokens in storage, asks the service for the session, and sets the
 * record and the session state together. Whatever the outcome, isRestored then lets the children
 * render, so they never see a restore in progress.
 */
import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { useSessionApi } from '@/core/api/SessionApi';
import type { AuthTokens } from '@/core/http/tokenStore';
import { storage } from '@/core/startup/storage';
import { useAppContext } from './AppContext';
import { memberOf, openedSession, sessionQuery, stateFromAnswer } from './sessionAnswer';
import { SessionContext, type SessionRecord } from './SessionContext';

/** Holds the session record. Until a stored session is restored, `loading` stands for the children. */
export function SessionContextProvider({
  loading,
  children,
}: PropsWithChildren<{ loading: ReactNode }>) {
  const [record, setRecord] = useState<SessionRecord>({});
  const [isRestored, setIsRestored] = useState(false);
  const { setSessionState } = useAppContext();
  const sessionApi = useSessionApi();

  async function restoreSession() {
    const groupId = storage.getString('groupId');
    if (!groupId || !storage.getMap<AuthTokens>('tokens')) return;
    const answer = await sessionApi.get(sessionQuery(groupId));
    const group = answer.groups.find(({ _id }) => _id === groupId);
    // Falls back to the first member of the answer when memberOf finds none. If the stored group
    // is not in the answer, member is undefined and the session stays unopened.
    const member = group && (memberOf(answer, group) ?? answer.members[0]);
    if (!member) return;
    setRecord(openedSession(answer, group, member));
    setSessionState(stateFromAnswer(answer));
  }

  useEffect(() => {
    // A start without an answer shows the login; the stored session waits for the next one.
    restoreSession()
      .catch(() => undefined)
      .finally(() => setIsRestored(true));
  }, []);

  if (!isRestored) return loading;
  // Merges into the latest record, so two updates in a row both count; fields not named in changes
  // are kept.
  const updateSession = (changes: SessionRecord) =>
    setRecord((current) => ({ ...current, ...changes }));
  return <SessionContext value={{ ...record, updateSession }}>{children}</SessionContext>;
}
