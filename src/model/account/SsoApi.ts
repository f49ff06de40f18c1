import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { ssoEndpoints } from './ssoEndpoints';

/** Exchanges what a sign-in provider says about a person for the service's own tokens. */
class SsoApi extends Api {
  validateGoogle = this.operation(ssoEndpoints.validateGoogle);
  validateApple = this.operation(ssoEndpoints.validateApple);
  validateMicrosoft = this.operation(ssoEndpoints.validateMicrosoft);
  /** Asks by the person's address, or by the code of an invitation. */
  getMicrosoftMobileConfig = this.operation(ssoEndpoints.getMicrosoftMobileConfig);
  getMicrosoftConfig = this.operation(ssoEndpoints.getMicrosoft);
}

export const useSsoApi = () => useApi(SsoApi, {});
