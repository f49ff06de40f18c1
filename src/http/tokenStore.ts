import { storage } from '@/startup/storage';
import { HttpError } from './HttpError';

export type AuthTokens = { accessToken: string; refreshToken: string };

export async function currentAccessToken(): Promise<string | undefined> {
  return storage.getMap<AuthTokens>('tokens')?.accessToken;
}

export async function currentRefreshToken(): Promise<string | undefined> {
  return storage.getMap<AuthTokens>('tokens')?.refreshToken;
}

export async function updateTokens({ accessToken, refreshToken }: AuthTokens): Promise<void> {
  // Half a pair signs nobody in, and would take the place of a good one.
  if (!accessToken || !refreshToken) throw new HttpError('');
  refusal = undefined;
  await storage.setMap('tokens', { refreshToken, accessToken });
}

let logouts = 0;

let refusal: HttpError | undefined;

/** Why the service has ended the last session, if it has, until somebody signs in. */
export const refusalOfSession = (): HttpError | undefined => refusal;

/** Another one after each logout: what was sent before it belongs to somebody else. */
export const sessionNumber = (): number => logouts;

const whoAndWhere = () => `${logouts} ${storage.getString('groupId')}`;

/**
 * For what is sent only after a look at what is there. Whoever waits no longer for that may have logged out by then,
 * or opened another company: it would go out in the next person's name, or to strangers.
 */
export function inThisSession(): <Answer>(send: () => Promise<Answer>) => Promise<Answer> {
  const begun = whoAndWhere();
  return async (send) => {
    if (whoAndWhere() !== begun) throw new HttpError('');
    return send();
  };
}

export function clearTokens(why?: HttpError): Promise<void> {
  logouts += 1;
  refusal = why;
  return storage.remove('tokens');
}

export async function currentGroupId(): Promise<string | undefined> {
  return storage.getString('groupId');
}

export async function currentMemberId(): Promise<string | undefined> {
  return storage.getString('memberId');
}

export const _clearSession = (): Promise<void> => storage.remove('groupId', 'memberId');
