import { signInWithOpenId } from './openIdSignIn';
import type { ProviderIdentity } from './ProviderIdentity';

let provider = { clientId: '', authority: '' };

/** Remembers the app's name with the provider, and where the provider's pages are. */
export function configureGoogleSignIn(clientId = '', authority = ''): void {
  provider = { clientId, authority };
}

/** Asks the person for a Google account; nothing when there is none to be had. */
export async function askGoogleIdentity(): Promise<ProviderIdentity | undefined> {
  const identity = await signInWithOpenId({
    authorizationEndpoint: `${provider.authority}/o/oauth2/v2/auth`,
    clientId: provider.clientId,
    scope: 'openid email profile',
  });
  if (!identity) return undefined;
  const { email = '', given_name: givenName = '', family_name: familyName = '' } = identity.claims;
  return { idToken: identity.idToken, email, givenName, familyName };
}

// The browser keeps nothing of the sign-in that the app could end.
export const signOutOfGoogle = async (): Promise<void> => undefined;
