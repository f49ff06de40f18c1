/*
 * Restores a stored session before the children are mounted, then shares the session record with
 * them. The read runs only while something is left to restore; its result goes into state and not
 * into the query's data. Until then the start screen stands in, with the error and a way to try
 * again.
 */
import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { queryClient } from '@/http/queryClient';
import { type Read, useRead } from '@/http/useRead';
import { useSessionApi } from '@/model/account/SessionApi';
import { SessionContext, type SessionRecord } from '@/model/account/SessionContext';
import { useAppContext } from './AppContext';
import { fetchAhead } from './fetchAhead';
import { hasStoredSession, restoreSession } from './restoreSession';

const queryKey = ['stored-session'];

type Props = PropsWithChildren<{
  /** Stands for the children until the stored session is restored. */
  StartScreen: ComponentType<Pick<Read<unknown>, 'error' | 'refresh'>>;
}>;

/** Holds the session record, which begins with the session that the device has kept. */
export function SessionContextProvider({ StartScreen, children }: Props) {
  const [record, setRecord] = useState<SessionRecord>({});
  // The initializer runs once, on mounting; without a stored session the children appear at once
  // and the read stays disabled.
  const [isRestored, setIsRestored] = useState(() => !hasStoredSession());
  const { setSessionState } = useAppContext();
  const sessionApi = useSessionApi();
  const { error, refresh } = useRead({
    queryKey,
    queryFn: async ({ signal }) => {
      fetchAhead(sessionApi);
      const restored = await restoreSession(sessionApi, signal);
      if (restored) {
        setRecord(restored.record);
        setSessionState(restored.state);
      }
      // Set last and also when nothing was restored, so that the children find the record in place
      // and a session that is gone does not block the start.
      setIsRestored(true);
      return null;
    },
    enabled: !isRestored,
  });
  // The running attempt is cancelled first, so that the retry starts afresh instead of waiting for
  // it.
  const startAgain = async () => {
    await queryClient.cancelQueries({ queryKey });
    await refresh();
  };

  if (!isRestored) return <StartScreen error={error} refresh={startAgain} />;
  // Merges into the latest record, so calls in a row do not undo each other; a key given as
  // undefined overwrites.
  const updateSession = (changes: SessionRecord) =>
    setRecord((current) => ({ ...current, ...changes }));
  return <SessionContext value={{ ...record, updateSession }}>{children}</SessionContext>;
}
