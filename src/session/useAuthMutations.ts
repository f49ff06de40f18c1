import { useMutation } from '@tanstack/react-query';
import { useAuthApi } from '@/model/account/AuthApi';
import type {
  ChangePasswordRequest,
  ForgotPasswordRequest,
  LoginRequest,
  ResetPasswordRequest,
} from '@/model/account/endpoints';
import { updateTokens } from '@/http/tokenStore';
import { PlatformOrigin } from '@/model/organisation/Platform';
import { useShowError } from './useShowError';

const platformOrigin = PlatformOrigin.KESPO;

type Login = LoginRequest & {
  /** Aborted when something else has taken the session over: its answer is then dropped. */
  signal?: AbortSignal;
};

/** Logging in and everything about passwords. */
export function useAuthMutations() {
  const authApi = useAuthApi();
  const onError = useShowError();

  const login = useMutation({
    mutationFn: async ({ signal, ...credentials }: Login) => {
      const tokens = await authApi.login(credentials);
      if (!signal?.aborted) await updateTokens(tokens);
      return tokens;
    },
  });
  const forgotPassword = useMutation({
    mutationFn: (values: Omit<ForgotPasswordRequest, 'platformOrigin'>) =>
      authApi.forgotPassword({ ...values, platformOrigin }),
    onError,
  });
  const resetPassword = useMutation({
    mutationFn: (values: Omit<ResetPasswordRequest, 'platformOrigin'>) =>
      authApi.resetPassword({ ...values, platformOrigin }),
    onError,
  });
  // Its caller reports a failure.
  const changePassword = useMutation({
    mutationFn: (values: ChangePasswordRequest) => authApi.editPassword(values),
  });

  return {
    login: login.mutateAsync,
    isLoadingLogin: login.isPending,
    forgotPassword: forgotPassword.mutateAsync,
    isLoadingForgotPassword: forgotPassword.isPending,
    resetPassword: resetPassword.mutateAsync,
    isLoadingResetPassword: resetPassword.isPending,
    changePassword: changePassword.mutateAsync,
  };
}
