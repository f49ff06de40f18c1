import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';
import { randomHex } from './randomHex';
import { openSignInPage, returnAddress } from './signInPage';
import { Unreachable } from './Unreachable';

type Request = {
  authorizationEndpoint: string;
  /** Without one, the provider hands over the token itself in place of a code. */
  tokenEndpoint?: string;
  clientId: string;
  scope: string;
  /** The account that the page proposes. */
  loginHint?: string;
};

type IdentityClaims = {
  nonce?: string;
  email?: string;
  given_name?: string;
  family_name?: string;
};

/** What the provider compares with the secret that comes with the code. */
async function proofOf(secret: string): Promise<string> {
  const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, secret, {
    encoding: CryptoEncoding.BASE64,
  });
  return hash.replaceAll('+', '-').replaceAll('/', '_').replace('=', '');
}

type TokenAnswer = { id_token?: string; error_description?: string };

async function exchangeCode(endpoint: string, fields: Record<string, string>): Promise<string> {
  const request = fetch(endpoint, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams({ grant_type: 'authorization_code', ...fields }).toString(),
  });
  const answer = await request
    .then((response) => response.json() as Promise<TokenAnswer>)
    .catch(() => Promise.reject(new Unreachable(endpoint)));
  if (!answer.id_token) throw new Error(answer.error_description);
  return answer.id_token;
}

function readClaims(idToken: string): IdentityClaims {
  const [, claims = ''] = idToken.split('.');
  const bytes = atob(claims.replaceAll('-', '+').replaceAll('_', '/'));
  const text = new TextDecoder().decode(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
  return JSON.parse(text) as IdentityClaims;
}

/** Signs a person in with an OpenID Connect provider; nothing when the person gives up. */
export async function signInWithOpenId({
  authorizationEndpoint,
  tokenEndpoint,
  clientId,
  scope,
  loginHint,
}: Request): Promise<{ idToken: string; claims: IdentityClaims } | undefined> {
  const [state, nonce, secret] = [randomHex(32), randomHex(32), randomHex(32)];
  const writeAddress = async () => {
    const request = new URLSearchParams({
      client_id: clientId,
      redirect_uri: returnAddress,
      scope,
      state,
      nonce,
      // Otherwise the page takes whoever has signed in last in this browser, without a question.
      ...(loginHint ? { login_hint: loginHint } : { prompt: 'select_account' }),
      ...(tokenEndpoint
        ? {
            response_type: 'code',
            code_challenge: await proofOf(secret),
            code_challenge_method: 'S256',
          }
        : { response_type: 'id_token' }),
    });
    return `${authorizationEndpoint}?${request}`;
  };
  const returned = await openSignInPage(writeAddress());
  if (!returned) return undefined;

  const { search, hash } = new URL(returned);
  const answer = new URLSearchParams(`${search}&${hash.slice(1)}`);
  if (answer.get('state') !== state) throw new Error('This answer belongs to another sign-in.');
  if (answer.get('error') === 'access_denied') return undefined;
  if (answer.has('error')) throw new Error(answer.get('error_description') ?? undefined);

  const idToken = tokenEndpoint
    ? await exchangeCode(tokenEndpoint, {
        client_id: clientId,
        redirect_uri: returnAddress,
        code: answer.get('code') ?? '',
        code_verifier: secret,
      })
    : (answer.get('id_token') ?? '');
  const claims = readClaims(idToken);
  if (claims.nonce !== nonce) throw new Error('This identity belongs to another sign-in.');
  return { idToken, claims };
}
