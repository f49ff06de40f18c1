import { createHash } from 'node:crypto';
import { signInWithOpenId } from './openIdSignIn';
import { openSignInPage } from './signInPage';

jest.mock('./signInPage', () => ({
  returnAddress: 'msauth.app://auth',
  openSignInPage: jest.fn(),
}));
jest.mock('expo-crypto', () => ({
  getRandomBytes: (size: number) => crypto.getRandomValues(new Uint8Array(size)),
  digestStringAsync: async (_: string, text: string) =>
    Buffer.from(await crypto.subtle.digest('SHA-256', Buffer.from(text))).toString('base64'),
  CryptoDigestAlgorithm: {},
  CryptoEncoding: {},
}));

type Fields = Record<string, string>;

/** Signs in with a provider that answers the app's questions so: on its page, then for the code. */
function signIn(returned: Fields, claims: (asked: Fields) => object = () => ({})) {
  let asked: Fields = {};
  jest.mocked(openSignInPage).mockImplementation(async (address) => {
    asked = Object.fromEntries(new URL(await address).searchParams);
    return `msauth.app://auth?${new URLSearchParams({ state: asked.state ?? '', ...returned })}`;
  });
  global.fetch = jest.fn(async (_, { body }: { body: string }) => {
    const secret = new URLSearchParams(body).get('code_verifier') ?? '';
    expect(createHash('sha256').update(secret).digest('base64url')).toBe(asked.code_challenge);
    const part = Buffer.from(JSON.stringify(claims(asked))).toString('base64url');
    return { json: async () => ({ id_token: `header.${part}.signature` }) };
  }) as jest.Mock;
  return signInWithOpenId({
    authorizationEndpoint: 'https://provider.example/authorize',
    tokenEndpoint: 'https://provider.example/token',
    clientId: 'app',
    scope: 'openid',
  });
}

it('exchanges the code for the identity, with the secret behind the challenge', async () => {
  const identity = await signIn({ code: 'one' }, ({ nonce }) => ({ nonce, given_name: 'Inès' }));
  expect(identity?.claims.given_name).toBe('Inès');
});

it('refuses what answers another sign-in', async () => {
  const sameNonce = ({ nonce }: Fields) => ({ nonce });
  await expect(signIn({ code: 'one', state: 'x' }, sameNonce)).rejects.toThrow('another sign-in');
  await expect(signIn({ code: 'one' }, () => ({ nonce: 'x' }))).rejects.toThrow('another sign-in');
});

it('ends quietly when the person refuses, and tells any other failure', async () => {
  await expect(signIn({ error: 'access_denied' })).resolves.toBeUndefined();
  const failure = { error: 'server_error', error_description: 'Try later' };
  await expect(signIn(failure)).rejects.toThrow('Try later');
});
