import { useAuthApi } from '@/model/account/AuthApi';
import type {
  ForgotPasswordRequest,
  LoginRequest,
  ResetPasswordRequest,
} from '@/model/account/endpoints';
import { type AuthTokens, updateTokens } from '@/http/tokenStore';
import { PlatformOrigin } from '@/model/organisation/Platform';

const platformOrigin = PlatformOrigin.KESPO;

type Login = LoginRequest & {
  /** Aborted when something else has taken the session over: its answer is then dropped. */
  signal?: AbortSignal;
};

/** Logging in, and the writes about passwords: a screen hands these to `useWrite`. */
export function useAuthMutations() {
  const authApi = useAuthApi();
  return {
    async login({ signal, ...credentials }: Login): Promise<AuthTokens> {
      const tokens = await authApi.login(credentials);
      if (!signal?.aborted) await updateTokens(tokens);
      return tokens;
    },
    forgotPassword: (values: Omit<ForgotPasswordRequest, 'platformOrigin'>) =>
      authApi.forgotPassword({ ...values, platformOrigin }),
    resetPassword: (values: Omit<ResetPasswordRequest, 'platformOrigin'>) =>
      authApi.resetPassword({ ...values, platformOrigin }),
  };
}
