import type { AxiosResponse } from 'axios';
import { Api } from '@/http/Api';
import { useApiContext } from '@/http/ApiContext';
import { requestNewTokens } from '@/http/requestNewTokens';
import type { AuthTokens } from '@/http/tokenStore';
import { useApi } from '@/http/useApi';
import type { Account, ChallengeType } from './Account';
import type { AuthMfaValidateCodeResponse } from './AuthMfaValidateCodeResponse';
import {
  authEndpoints,
  type ChangePasswordRequest,
  type ForgotPasswordRequest,
  type LoginRequest,
  type ResetPasswordRequest,
  type ValidateMfaRequest,
} from './endpoints';

export class AuthApi extends Api<{ basicToken: string }> {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/auth`;
  }

  refresh(bearer: string, refreshToken: string): Promise<AxiosResponse<AuthTokens>> {
    return requestNewTokens(this.apiUrl, refreshToken, bearer);
  }
  login(body: LoginRequest): Promise<AuthTokens> {
    return this.send(authEndpoints.login, { body });
  }
  forgotPassword(body: ForgotPasswordRequest): Promise<unknown> {
    return this.send(authEndpoints.forgotPassword, { body });
  }
  resetPassword(body: ResetPasswordRequest): Promise<unknown> {
    return this.send(authEndpoints.resetPassword, { body });
  }
  editPassword(body: ChangePasswordRequest): Promise<unknown> {
    return this.send(authEndpoints.editPassword, { body });
  }
  setupMfa(body: { challenge: ChallengeType }): Promise<Account> {
    return this.send(authEndpoints.setupMfa, { body });
  }
  ignoreMfa(ignoreMfa: boolean): Promise<unknown> {
    return this.send(authEndpoints.ignoreMfa, { body: { ignoreMfa } });
  }
  validateMfa(body: ValidateMfaRequest): Promise<AuthMfaValidateCodeResponse> {
    return this.send(authEndpoints.validateMfa, { body });
  }
  sendMfaCode(body: { challenge: ChallengeType }): Promise<unknown> {
    return this.send(authEndpoints.sendMfaCode, { body });
  }
}

export function useAuthApi(): AuthApi {
  const { basicToken } = useApiContext();
  return useApi(AuthApi, { basicToken });
}
