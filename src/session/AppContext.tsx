/*
 * Keeps how far the sign-in has come, and the last refusal of a schedule that was too large, in
 * React state for the components below the provider. Whoever moves the sign-in on calls
 * `setSessionState`, and readers of `useAppContext` render again with the new state.
 */
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { ErrorBody } from '@/http/HttpError';

export enum AppSessionState {
  NOT_AUTHENTICATED = 'NOT_AUTHENTICATED',
  /** Signed in, with several companies and none chosen. */
  NOT_CONNECTED = 'NOT_CONNECTED',
  MFA_SETUP = 'MFA_SETUP',
  MFA_CHOOSE_CHALLENGE = 'MFA_CHOOSE_CHALLENGE',
  MFA_VALIDATE = 'MFA_VALIDATE',
  CONNECTED = 'CONNECTED',
}

export type SessionStateData = { userName?: string };

type AppContextValue = {
  sessionState: AppSessionState;
  /** Given with the last change of state. */
  sessionStateData?: SessionStateData;
  setSessionState: (state: AppSessionState, data?: SessionStateData) => void;
  /** Why the service refused a schedule as too large. */
  bigDataError?: ErrorBody;
  setBigDataError: (body?: ErrorBody) => void;
};

/**
 * Without a provider above, readers see a signed-out session and both setters do nothing, so a
 * change is lost without an error.
 */
export const AppContext = createContext<AppContextValue>({
  sessionState: AppSessionState.NOT_AUTHENTICATED,
  setSessionState: () => undefined,
  setBigDataError: () => undefined,
});

export function AppContextProvider({ children }: PropsWithChildren) {
  // State and data share one object so that they change in a single step.
  const [session, setSession] = useState<{ state: AppSessionState; data?: SessionStateData }>({
    state: AppSessionState.NOT_AUTHENTICATED,
  });
  const [bigDataError, setBigDataError] = useState<ErrorBody>();
  const value: AppContextValue = {
    sessionState: session.state,
    sessionStateData: session.data,
    // Leaving out `data` clears it: after MFA_VALIDATE with a `userName`, a call with CONNECTED
    // alone leaves `sessionStateData` undefined.
    setSessionState: (state, data) => setSession({ state, data }),
    bigDataError,
    setBigDataError,
  };
  return <AppContext value={value}>{children}</AppContext>;
}

export const useAppContext = () => useContext(AppContext);
