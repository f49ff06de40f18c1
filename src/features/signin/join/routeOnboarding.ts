import { IdentityProvider, type OnboardingSession } from '@/model/account/onboarding';
import { type LoginParams, LoginRoute } from '@/routes/signin';

type RouteTo<Name extends LoginRoute> = { name: Name; params: LoginParams[Name] };

/** The screen on which an invited person goes on, once the access code has started a session. */
export function routeOnboarding(
  onboardingSession: OnboardingSession,
  accessCode: string,
):
  | RouteTo<LoginRoute.JoinEnterprise>
  | RouteTo<LoginRoute.Login>
  | RouteTo<LoginRoute.CreateAccount> {
  // A company's own sign-in comes first, whether the person has an account or not.
  if (onboardingSession.identityProviders?.includes(IdentityProvider.MICROSOFT))
    return { name: LoginRoute.JoinEnterprise, params: { onboardingSession, accessCode } };
  if (onboardingSession.hasAccount)
    return {
      name: LoginRoute.Login,
      params: { onboardingSession, accessCodeForMerging: accessCode },
    };
  return { name: LoginRoute.CreateAccount, params: { onboardingSession, accessCode } };
}
