/*
 * Sends the calls for signing in, for passwords and for the second factor. Where a person types a
 * name that may be a phone number, it is first turned into the service's form and only then sent.
 * `useAuthApi` adds the basic token from the context to what the client is built with.
 */
import { Api } from '@/http/Api';
import { useApiContext } from '@/http/ApiContext';
import { requestNewTokens } from '@/http/requestNewTokens';
import { useApi } from '@/http/useApi';
import { toServiceNumber } from '@/model/formatting/phoneNumbers';
import {
  authEndpoints,
  type ChangePasswordRequest,
  type ForgotPasswordRequest,
  type LoginRequest,
  type ResetPasswordRequest,
} from './endpoints';

export class AuthApi extends Api<{ basicToken: string }> {
  /**
   * `requestNewTokens` takes the refresh token before the bearer, the reverse of the order here.
   * Both are strings, so the compiler would not notice a swap.
   */
  refresh = (bearer: string, refreshToken: string) =>
    requestNewTokens(this.apiUrl, refreshToken, bearer);
  /**
   * Only the name is rewritten; the password and the `validateMfa` flag go out as given. If the
   * conversion rejects, nothing is sent.
   */
  login = async ({ userName, ...others }: LoginRequest) =>
    this.send(authEndpoints.login, {
      body: { userName: await toServiceNumber(userName), ...others },
    });
  forgotPassword = async ({ username, ...others }: ForgotPasswordRequest) =>
    this.send(authEndpoints.forgotPassword, {
      body: { username: await toServiceNumber(username), ...others },
    });
  /**
   * Converts the name just as `forgotPassword` does, so that both requests name the same person in
   * the same form.
   */
  resetPassword = async ({ username, ...others }: ResetPasswordRequest) =>
    this.send(authEndpoints.resetPassword, {
      body: { username: await toServiceNumber(username), ...others },
    });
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
