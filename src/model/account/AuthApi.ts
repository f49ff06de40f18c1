import { Api } from '@/http/Api';
import { useApiContext } from '@/http/ApiContext';
import { requestNewTokens } from '@/http/requestNewTokens';
import { useApi } from '@/http/useApi';
import { authEndpoints, type ChangePasswordRequest } from './endpoints';

export class AuthApi extends Api<{ basicToken: string }> {
  refresh = (bearer: string, refreshToken: string) =>
    requestNewTokens(this.apiUrl, refreshToken, bearer);
  login = this.operation(authEndpoints.login);
  forgotPassword = this.operation(authEndpoints.forgotPassword);
  resetPassword = this.operation(authEndpoints.resetPassword);
  /** `bearer` stands for whoever has not signed in yet. */
  editPassword = (body: ChangePasswordRequest, bearer?: string) =>
    this.send(
      authEndpoints.editPassword,
      { body },
      bearer ? { headers: { Authorization: `Bearer ${bearer}` } } : {},
    );
  setupMfa = this.operation(authEndpoints.setupMfa);
  ignoreMfa = (ignoreMfa: boolean) => this.send(authEndpoints.ignoreMfa, { body: { ignoreMfa } });
  validateMfa = this.operation(authEndpoints.validateMfa);
  sendMfaCode = this.operation(authEndpoints.sendMfaCode);
}

export function useAuthApi(): AuthApi {
  const { basicToken } = useApiContext();
  return useApi(AuthApi, { basicToken });
}
