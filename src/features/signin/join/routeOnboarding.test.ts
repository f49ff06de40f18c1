import { IdentityProvider, OnboardingSession } from '@/model/account/onboarding';
import { routeOnboarding } from './routeOnboarding';

const { GOOGLE, MICROSOFT } = IdentityProvider;

it.each([
  [{ identityProviders: [GOOGLE, MICROSOFT], hasAccount: true }, 'JoinEnterprise'],
  [{ identityProviders: [GOOGLE], hasAccount: true }, 'Login'],
  [{ hasAccount: true }, 'Login'],
  [{ identityProviders: [], hasAccount: false }, 'CreateAccount'],
])('leads %j to %s', (answer, screen) => {
  expect(routeOnboarding(Object.assign(new OnboardingSession(), answer), 'CODE').name).toBe(screen);
});
