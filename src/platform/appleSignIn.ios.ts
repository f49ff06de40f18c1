import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import type { useAppleSignIn as Android } from './appleSignIn';

const QUIET_ENDS = ['ERR_REQUEST_CANCELED', 'ERR_REQUEST_UNKNOWN'];

async function askAppleIdentity() {
  try {
    const { identityToken, email, fullName } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    });
    return {
      idToken: identityToken ?? '',
      email: email ?? '',
      givenName: fullName?.givenName ?? '',
      familyName: fullName?.familyName ?? '',
    };
  } catch (error) {
    if (QUIET_ENDS.includes((error as { code?: string }).code ?? '')) return undefined;
    throw error;
  }
}

/** The phone's own sign-in needs no page. */
export const useAppleSignIn: typeof Android = () => ({ askAppleIdentity });
