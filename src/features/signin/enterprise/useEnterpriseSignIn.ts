import { useSsoApi } from '@/model/account/SsoApi';
import { HttpError } from '@/http/HttpError';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/session/useWrite';
import { useAppConfigContext } from '@/startup/AppConfigContext';
import { PlatformOrigin } from '@/model/organisation/Platform';
import { log } from '@/platform/log';
import { askMicrosoftIdentity } from '@/platform/microsoftSignIn';

/** The way in with a work account; it answers the invitation of the code, if any. */
export function useEnterpriseSignIn(accessCode?: string) {
  const ssoApi = useSsoApi();
  const { loginSSO } = useSessionActions();
  const { microsoftAuthority: authority } = useAppConfigContext();

  async function signIn(email: string) {
    const config = await ssoApi.getMicrosoftMobileConfig(accessCode ? { accessCode } : { email });
    const idToken = await askMicrosoftIdentity({ ...config, authority }, email);
    if (idToken === undefined) return;
    const platformOrigin = PlatformOrigin.TANDRO;
    await loginSSO(await ssoApi.validateMicrosoft({ idToken, accessCode, platformOrigin }));
  }

  return useWrite({
    write: (email: string) =>
      signIn(email).catch((error: unknown) => {
        const { status, errorCode } = error instanceof HttpError ? error : {};
        log.warn('The enterprise sign-in failed', { status, errorCode });
        throw error;
      }),
  });
}
