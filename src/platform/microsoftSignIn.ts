import { signInWithOpenId } from './openIdSignIn';

type Directory = { authority: string; tenantId: string; clientId: string };

/** Resolves with the identity token of a work account; with nothing when the person gives up. */
export async function askMicrosoftIdentity(
  { authority, tenantId, clientId }: Directory,
  email: string,
): Promise<string | undefined> {
  const endpoints = `${authority}/${encodeURIComponent(tenantId)}/oauth2/v2.0`;
  const identity = await signInWithOpenId({
    authorizationEndpoint: `${endpoints}/authorize`,
    tokenEndpoint: `${endpoints}/token`,
    clientId,
    scope: 'openid profile User.Read Mail.Read',
    loginHint: email,
  });
  return identity?.idToken;
}
