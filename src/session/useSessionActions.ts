import { useAuthApi } from '@/model/account/AuthApi';
import type { LoginRequest, ValidateMfaRequest } from '@/model/account/endpoints';
import type { GetUserSessionResponse } from '@/model/account/GetUserSessionResponse';
import { onboardingService } from '@/model/account/onboardingService';
import { useSessionApi } from '@/model/account/SessionApi';
import { isRefusal } from '@/http/HttpError';
import { clearCompanyQueries, clearPersonQueries } from '@/http/queryClient';
import {
  _clearSession,
  type AuthTokens,
  clearTokens,
  sessionNumber,
  updateTokens,
} from '@/http/tokenStore';
import { endOfWrites } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import type { Group } from '@/model/organisation/Group';
import { signOutOfGoogle } from '@/platform/googleSignIn';
import { log } from '@/platform/log';
import { getPushToken, setBadgeCount } from '@/platform/notifications';
import { AppSessionState, type SessionStateData, useAppContext } from './AppContext';
import {
  checkSession,
  groupToOpen,
  memberOf,
  openedSession,
  sessionQuery,
  stateFromAnswer,
} from './sessionAnswer';
import { useSessionContext } from '@/model/account/SessionContext';
import { useAuthMutations } from './useAuthMutations';
import { useDeviceRegistration } from './useDeviceRegistration';

/** How long a logout waits for the service to forget the device, and for what was begun before. */
const LOGOUT_LIMIT = 5000;

/** How long another company waits for what was begun in this one, in milliseconds. */
const WRITES_LIMIT = 10_000;

/** The operation that is changing the session. A logout aborts it. */
let running: AbortController | undefined;

/** Runs one operation at a time; what a logout has overtaken ends at once, without a word. */
async function change(operation: (signal: AbortSignal) => Promise<void>): Promise<void> {
  if (running) return;
  const own = new AbortController();
  running = own;
  const stopped = new Promise<void>((resolve) => {
    own.signal.addEventListener('abort', () => resolve());
  });
  try {
    await Promise.race([operation(own.signal), stopped]);
  } catch (failure) {
    if (!own.signal.aborted) throw failure;
  } finally {
    if (running === own) running = undefined;
  }
}

/** The invitation that may have been answered, though nobody said so. */
let unanswered: string | undefined;

async function answerInvitation(accessCode: string): Promise<void> {
  try {
    await onboardingService.linkAccount(accessCode);
  } catch (failure) {
    if (!isRefusal(failure)) unanswered = accessCode;
    // It counts once: a refusal now says that it counted then.
    else if (accessCode === unanswered) return;
    throw failure;
  }
}

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** The only way into a company and out of the app, but for the session that a start restores. */
export function useSessionActions() {
  const sessionApi = useSessionApi();
  const authApi = useAuthApi();
  const authMutations = useAuthMutations();
  const { unregisterDevice } = useDeviceRegistration();
  const { setSessionState, setBigDataError } = useAppContext();
  const { updateSession, currentGroup, currentMember } = useSessionContext();
  const { t } = useTranslation();

  async function clearSession(data?: SessionStateData) {
    // The state comes first: the connected screens go at once, the rest is cleared behind them.
    setSessionState(AppSessionState.NOT_AUTHENTICATED, data);
    updateSession?.({
      currentUserSessionData: undefined,
      currentMember: undefined,
      currentGroup: undefined,
      currentAccount: undefined,
    });
    clearPersonQueries();
    await clearTokens();
    await _clearSession();
    await setBadgeCount(0);
    await signOutOfGoogle().catch(() => log.warn('Google stays signed in'));
  }

  function openGroup(answer: GetUserSessionResponse, group: Group) {
    const member = memberOf(answer, group);
    if (!member) throw new Error(t('login:noCompany'));
    const isOpen = group._id === currentGroup?._id && member._id === currentMember?._id;
    if (!isOpen) {
      clearCompanyQueries();
      setBigDataError();
      // Its roles follow when its screens open.
      updateSession?.({ permissions: undefined });
    }
    updateSession?.(openedSession(answer, group, member));
    setSessionState(stateFromAnswer(answer));
  }

  async function openSession(signal: AbortSignal, groupId?: string) {
    let answer = checkSession(await sessionApi.get(sessionQuery(groupId)));
    // Whoever has left that company may belong to others.
    if (groupId && !answer.groups?.length) {
      groupId = undefined;
      answer = checkSession(await sessionApi.get(sessionQuery()));
    }
    if (signal.aborted) return;
    if (!answer.groups?.length) {
      await clearSession();
      throw new Error(t('login:noCompany'));
    }
    const group = groupToOpen(answer.groups, groupId);
    if (group) return openGroup(answer, group);
    updateSession?.({ currentUserSessionData: answer });
    setSessionState(AppSessionState.NOT_CONNECTED);
  }

  function stopRunning() {
    running?.abort();
    running = undefined;
  }

  async function forgetDevice() {
    const session = sessionNumber();
    const token = await getPushToken();
    // A network may let it through so late that it is the next person's by then.
    if (token && session === sessionNumber()) await unregisterDevice(token);
  }

  return {
    login: (credentials: LoginRequest) =>
      change(async (signal) => {
        await authMutations.login({ ...credentials, signal });
        if (signal.aborted) return;
        await openSession(signal);
        await setBadgeCount(0);
      }),

    /** Opens the session of a sign-in provider's person. */
    loginSSO: (tokens: AuthTokens) =>
      change(async (signal) => {
        await updateTokens(tokens);
        await openSession(signal);
        await setBadgeCount(0);
      }),

    /** Logs in and links the account to the company whose invitation holds the code. */
    linkAccount: (values: { accessCode: string; emailOrPhone: string; password: string }) =>
      change(async (signal) => {
        const { accessCode, emailOrPhone: userName, password } = values;
        await authMutations.login({ userName, password, validateMfa: true, signal });
        if (signal.aborted) return;
        await answerInvitation(accessCode);
        if (signal.aborted) return;
        await openSession(signal);
      }),

    switchGroup(group: Group) {
      // Writes look first, then send, and requests go to the company that is open. This press is none of them yet.
      const ended = Promise.race([endOfWrites(), wait(WRITES_LIMIT)]);
      return change(async (signal) => {
        await ended;
        if (!signal.aborted) await openSession(signal, group._id);
      });
    },

    /** For whoever does not wait for the other company any longer. */
    stopSwitching: stopRunning,

    /** Enters the code of the second factor, the last step before the company opens. */
    validateMfa: (values: ValidateMfaRequest) =>
      change(async (signal) => {
        const { account, tokens } = await authApi.validateMfa(values);
        if (signal.aborted) return;
        await updateTokens(tokens);
        updateSession?.({ currentAccount: account });
        setSessionState(AppSessionState.CONNECTED);
      }),

    /** Goes on without a second factor, for good. A failure keeps nobody from the company. */
    ignoreMfa: () =>
      change(async (signal) => {
        await authApi.ignoreMfa(true).finally(() => {
          if (!signal.aborted) setSessionState(AppSessionState.CONNECTED);
        });
      }),

    /** Works offline too. The data reach the login screen. */
    logout: async (data?: SessionStateData) => {
      stopRunning();
      const sent = endOfWrites();
      const forgotten = forgetDevice().catch(() => log.warn('The push device stays registered'));
      await Promise.race([Promise.all([forgotten, sent]), wait(LOGOUT_LIMIT)]);
      // Somebody may have pressed a company meanwhile.
      stopRunning();
      await clearSession(data);
    },

    /** For a session that the service has ended: there is nobody left to log out. */
    endRefusedSession: () => {
      stopRunning();
      return clearSession();
    },
  };
}
