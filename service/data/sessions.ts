import { randomUUID } from 'node:crypto';
import type { AuthTokens } from '@/http/tokenStore';
import { DEFAULT_CONFIG } from '@/startup/config';
import { MINUTE } from '../frame/durations';
import { perWorld, type World } from '../frame/World';

const ACCESS_TOKEN_LIFE_IN_MS = 15 * MINUTE;
const applicationBearer = process.env.BEARER ?? DEFAULT_CONFIG.bearer;

export type Session = {
  readonly id: string;
  readonly accountId: string;
  refreshToken: string;
  /** Holds until somebody uses the pair after it: that may have been lost on a bad line. */
  formerRefreshToken?: string;
  /** When each access token expires, the latest last. */
  readonly accessTokens: Map<string, number>;
  hasEnteredCode: boolean;
};

/** Whom the `Authorization` header of a request stands for. */
export type Bearer =
  { kind: 'person'; session: Session } | { kind: 'none' | 'application' | 'expired' | 'revoked' };

class Sessions {
  private readonly sessions = new Map<string, Session>();

  constructor(private readonly world: World) {}

  open(accountId: string): AuthTokens {
    const session: Session = {
      id: randomUUID(),
      accountId,
      refreshToken: '',
      accessTokens: new Map(),
      hasEnteredCode: false,
    };
    this.sessions.set(session.id, session);
    return this.renew(session);
  }

  /** Gives a session its next pair. */
  renew(session: Session): AuthTokens {
    // The chat socket, which has no other header, finds the world by the first part.
    const createToken = () => [this.world.id, session.id, randomUUID()].join('.');
    const accessToken = createToken();
    session.accessTokens.set(accessToken, this.world.now() + ACCESS_TOKEN_LIFE_IN_MS);
    session.formerRefreshToken ??= session.refreshToken;
    session.refreshToken = createToken();
    return { accessToken, refreshToken: session.refreshToken };
  }

  /** A refresh token that comes once more after the next pair was used may be stolen: it ends the session. */
  refresh(refreshToken: string): AuthTokens | undefined {
    const session = this.find(refreshToken);
    if (!session) return undefined;
    if (refreshToken === session.refreshToken) session.formerRefreshToken = undefined;
    else if (refreshToken !== session.formerRefreshToken) {
      this.sessions.delete(session.id);
      return undefined;
    }
    return this.renew(session);
  }

  identify(authorization = ''): Bearer {
    const token = authorization.replace(/^Bearer /, '');
    if (!token) return { kind: 'none' };
    if (token === applicationBearer) return { kind: 'application' };
    const session = this.find(token);
    const expiresAt = session?.accessTokens.get(token);
    if (!session || !expiresAt) return { kind: 'revoked' };
    if (token === [...session.accessTokens.keys()].at(-1)) session.formerRefreshToken = undefined;
    return expiresAt > this.world.now() ? { kind: 'person', session } : { kind: 'expired' };
  }

  isSignedIn(accountId: string | undefined): boolean {
    return [...this.sessions.values()].some((session) => session.accountId === accountId);
  }

  revokeAll(): void {
    this.sessions.clear();
  }

  private find(token: string): Session | undefined {
    return this.sessions.get(token.split('.')[1] ?? '');
  }
}

export const sessionsOf = perWorld((world) => new Sessions(world));
