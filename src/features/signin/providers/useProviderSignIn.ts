import { useSsoApi } from '@/model/account/SsoApi';
import { useApiContext } from '@/http/ApiContext';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useAppConfigContext } from '@/startup/AppConfigContext';
import { PlatformOrigin } from '@/model/organisation/Platform';
import { useAppleSignIn } from '@/platform/appleSignIn';
import { askGoogleIdentity } from '@/platform/googleSignIn';

const platformOrigin = PlatformOrigin.TANDRO;

/** The ways in with a Google or an Apple account, which answer the invitation of the code, if any. */
export function useProviderSignIn(accessCode?: string) {
  const ssoApi = useSsoApi();
  const { loginSSO } = useSessionActions();
  const { apiUrl } = useApiContext();
  const { appleServiceId } = useAppConfigContext();
  const { askAppleIdentity, applePage } = useAppleSignIn(
    appleServiceId,
    `${apiUrl}/v1/sso/apple/redirect`,
  );

  const google = useWrite({
    mayRepeat: true,
    write: async () => {
      const identity = await askGoogleIdentity();
      if (identity)
        await loginSSO(await ssoApi.validateGoogle({ ...identity, accessCode, platformOrigin }));
    },
  });
  const apple = useWrite({
    mayRepeat: true,
    write: async () => {
      const identity = await askAppleIdentity?.();
      if (identity)
        await loginSSO(await ssoApi.validateApple({ ...identity, accessCode, platformOrigin }));
    },
  });

  return {
    signInWithGoogle: google.run,
    /** Absent where Apple has no sign-in. */
    signInWithApple: askAppleIdentity && apple.run,
    isBusy: google.isRunning || apple.isRunning,
    /** To be drawn somewhere on the screen. */
    applePage,
  };
}
