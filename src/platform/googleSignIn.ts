import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from '@react-native-google-signin/google-signin';
import type { ProviderIdentity } from './ProviderIdentity';

/** Giving up, a second sign-in beside the first, a phone without the provider's services. */
const QUIET_ENDS: readonly string[] = Object.values(statusCodes);

export function configureGoogleSignIn(webClientId?: string, _authority?: string): void {
  GoogleSignin.configure({ webClientId });
}

/** Asks the person for a Google account; nothing when there is none to be had. */
export async function askGoogleIdentity(): Promise<ProviderIdentity | undefined> {
  try {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { data } = await GoogleSignin.signIn();
    // Android would give the same account to the next person, without a question.
    await signOutOfGoogle().catch(() => undefined);
    if (!data) return undefined;
    const { email, givenName, familyName } = data.user;
    return {
      idToken: data.idToken ?? '',
      email,
      givenName: givenName ?? '',
      familyName: familyName ?? '',
    };
  } catch (error) {
    if (isErrorWithCode(error) && QUIET_ENDS.includes(error.code)) return undefined;
    throw error;
  }
}

export async function signOutOfGoogle(): Promise<void> {
  await GoogleSignin.signOut();
}
