import type { InvitedPerson } from '@/model/account/endpoints';
import type { OnboardingSession } from '@/model/account/onboarding';

/** The screens that lead into the app. */
export enum LoginRoute {
  Login = 'Login',
  ForgotPassword = 'Forgot',
  ResetPassword = 'Reset',
  Join = 'Join',
  CreateAccount = 'CreateAccount',
  NewPassword = 'NewPassword',
  Enterprise = 'Enterprise',
  JoinEnterprise = 'JoinEnterprise',
}

/** An invitation and what the service tells about it. */
export type Invitation = { onboardingSession: OnboardingSession; accessCode: string };

export type LoginParams = {
  [LoginRoute.Login]:
    | {
        username?: string;
        /** When the password was changed, if that has led here. */
        passwordSetAt?: number;
        onboardingSession?: OnboardingSession;
        /** The invitation to which a login with a password links the account. */
        accessCodeForMerging?: string;
      }
    | undefined;
  [LoginRoute.ForgotPassword]: undefined;
  [LoginRoute.ResetPassword]: { username?: string; code?: string } | undefined;
  [LoginRoute.Join]: { code?: string } | undefined;
  [LoginRoute.CreateAccount]: Invitation;
  [LoginRoute.NewPassword]: InvitedPerson & { accessCode: string };
  [LoginRoute.Enterprise]: undefined;
  [LoginRoute.JoinEnterprise]: Invitation;
};
