import { Api } from '@/http/Api';
import type { AuthTokens } from '@/http/tokenStore';
import { useApi } from '@/http/useApi';
import { type PersonalIdentity, ssoEndpoints } from './ssoEndpoints';

/** Exchanges what a sign-in provider says about a person for the service's own tokens. */
export class SsoApi extends Api {
  get baseUrl(): string {
    return `${this.apiUrl}/v1/sso`;
  }

  validateGoogle(query: PersonalIdentity): Promise<AuthTokens> {
    return this.send(ssoEndpoints.validateGoogle, { query });
  }
  validateApple(body: PersonalIdentity): Promise<AuthTokens> {
    return this.send(ssoEndpoints.validateApple, { body });
  }
  validateMicrosoft(body: { idToken: string; accessCode?: string; platformOrigin: string }) {
    return this.send(ssoEndpoints.validateMicrosoft, { body });
  }
  /** Asks by the person's address, or by the code of an invitation. */
  getMicrosoftMobileConfig(query: { email: string } | { accessCode: string }) {
    return this.send(ssoEndpoints.getMicrosoftMobileConfig, { query });
  }
}

export const useSsoApi = (): SsoApi => useApi(SsoApi, {});
