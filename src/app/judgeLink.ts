import { AppSessionState } from '@/session/AppContext';
import type { DeepLink } from '@/platform/DeepLink';
import { DeeplinkDestination } from './DeeplinkDestination';

/** These lead to the sign-in screens, all others into a company. */
const signInDestinations = new Set<string | undefined>([
  DeeplinkDestination.ForgotPassword,
  DeeplinkDestination.JoinCompany,
  DeeplinkDestination.ResetPassword,
]);

/** Whether a link is followed at once, once its company is open, or never. */
export function judgeLink(
  { action, destination, groupId }: DeepLink,
  sessionState: AppSessionState,
  openGroupId: string | undefined,
): 'follow' | 'wait' | 'drop' {
  if (signInDestinations.has(action ?? destination))
    return sessionState === AppSessionState.NOT_AUTHENTICATED ? 'follow' : 'drop';
  if (sessionState !== AppSessionState.CONNECTED) return 'wait';
  return groupId && groupId === openGroupId ? 'follow' : 'drop';
}
