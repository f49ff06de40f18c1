import { type PropsWithChildren, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useSessionApi } from '@/model/account/SessionApi';
import { useAppContext } from './AppContext';
import { hasStoredSession, restoreSession } from './restoreSession';
import { SessionContext, type SessionRecord } from '@/model/account/SessionContext';

/** Holds the session record. Until a stored session is restored, `loading` stands for the children. */
export function SessionContextProvider({
  loading,
  children,
}: PropsWithChildren<{ loading: ReactNode }>) {
  const [record, setRecord] = useState<SessionRecord>({});
  const [isRestored, setIsRestored] = useState(() => !hasStoredSession());
  const { setSessionState } = useAppContext();
  const sessionApi = useSessionApi();

  const restore = useEffectEvent(() => {
    if (isRestored) return;
    void restoreSession(sessionApi)
      // A start without an answer shows the login; the stored session waits for the next one.
      .catch(() => undefined)
      .then((restored) => {
        if (restored) {
          setRecord(restored.record);
          setSessionState(restored.state);
        }
        setIsRestored(true);
      });
  });
  useEffect(() => restore(), []);

  if (!isRestored) return loading;
  const updateSession = (changes: SessionRecord) =>
    setRecord((current) => ({ ...current, ...changes }));
  return <SessionContext value={{ ...record, updateSession }}>{children}</SessionContext>;
}
