import { useSsoApi } from '@/model/account/SsoApi';
import { HttpError } from '@/http/HttpError';
import { unlessRefused } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useAppConfigContext } from '@/startup/AppConfigContext';
import { PlatformOrigin } from '@/model/organisation/Platform';
import { Validators } from '@/model/validation/Validators';
import { log } from '@/platform/log';
import { askMicrosoftIdentity } from '@/platform/microsoftSignIn';
import { useDebounce } from '@/ui/useDebounce';

const PAUSE = 500;

/** The way in with a work account; it answers the invitation of the code, if any. */
export function useEnterpriseSignIn(email: string, accessCode?: string) {
  const ssoApi = useSsoApi();
  const { loginSSO } = useSessionActions();
  const { microsoftAuthority: authority } = useAppConfigContext();

  // Known before the press: browsers block a page that opens long after it.
  const settled = useDebounce(email, PAUSE);
  const isAsked = !!accessCode || (settled !== '' && !Validators.email(settled));
  const aboutDirectory = (address: string) => (accessCode ? { accessCode } : { email: address });
  const { data, isLoading } = useRead({
    ...ssoApi.getMicrosoftMobileConfig.query(aboutDirectory(settled)),
    enabled: isAsked,
    retry: unlessRefused,
  });
  const directory = settled === email ? data : undefined;

  async function signIn() {
    const config = directory ?? (await ssoApi.getMicrosoftMobileConfig(aboutDirectory(email)));
    const idToken = await askMicrosoftIdentity({ ...config, authority }, email);
    if (idToken === undefined) return;
    const platformOrigin = PlatformOrigin.TANDRO;
    await loginSSO(await ssoApi.validateMicrosoft({ idToken, accessCode, platformOrigin }));
  }

  const { run, isRunning } = useWrite({
    mayRepeat: true,
    write: () =>
      signIn().catch((error: unknown) => {
        const { status, errorCode } = error instanceof HttpError ? error : {};
        log.warn('The enterprise sign-in failed', { status, errorCode });
        throw error;
      }),
  });
  return { signIn: run, isRunning, isPreparing: settled !== email || (isAsked && isLoading) };
}
