import { generateKeyPairSync, sign, verify } from 'node:crypto';

/** Whom a provider has recognised, and for which application. */
export type Identity = {
  aud: string;
  email: string;
  given_name: string;
  family_name: string;
  nonce?: string;
};

const LIFE_IN_S = 60 * 60;
const keys = generateKeyPairSync('ed25519');

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const now = () => Math.floor(Date.now() / 1000);

export function createIdentityToken(identity: Identity): string {
  const content = `${encode({ alg: 'EdDSA', typ: 'JWT' })}.${encode({ ...identity, iat: now(), exp: now() + LIFE_IN_S })}`;
  return `${content}.${sign(null, Buffer.from(content), keys.privateKey).toString('base64url')}`;
}

/** What a token says, if the provider has signed it and it still holds. */
export function readIdentityToken(token: string): Identity | undefined {
  const [header = '', claims = '', signature = ''] = token.split('.');
  const content = Buffer.from(`${header}.${claims}`);
  if (!verify(null, content, keys.publicKey, Buffer.from(signature, 'base64url'))) return undefined;
  const identity = JSON.parse(Buffer.from(claims, 'base64url').toString()) as Identity & {
    exp: number;
  };
  return identity.exp > now() ? identity : undefined;
}
