import { createHash, randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply } from 'fastify';
import { emailOf, people } from '../data/people';
import { createIdentityToken, type Identity } from './identityTokens';
import { signInPage } from './signInPage';

/** What an application asks in the address of the sign-in page. */
type Question = {
  client_id: string;
  redirect_uri: string;
  response_type: 'code' | 'id_token';
  state: string;
  nonce?: string;
  code_challenge?: string;
  login_hint?: string;
  prompt?: 'select_account';
};
type Answer = { email?: string; cancel?: string };
type Exchange = { client_id: string; redirect_uri: string; code: string; code_verifier?: string };

/** Codes that no application has exchanged yet. */
const codes = new Map<string, { question: Question; identity: Identity }>();

function identify(email: string | undefined, { client_id: aud, nonce }: Question) {
  const person = people.find((one) => emailOf(one) === email?.trim().toLowerCase());
  return (
    person && {
      aud,
      nonce,
      email: emailOf(person),
      given_name: person.fName,
      family_name: person.lName,
    }
  );
}

/** The address of the application, with the answer in its query, or behind "#" when it holds a token. */
function addressWith({ redirect_uri, response_type, state }: Question, answer: object): string {
  const separator = response_type === 'id_token' ? '#' : '?';
  return `${redirect_uri}${separator}${new URLSearchParams({ ...answer, state })}`;
}

/** Sends a person back to the application, with what tells who they are. The browser remembers them. */
function admit(reply: FastifyReply, question: Question, identity: Identity) {
  reply.header('Set-Cookie', `email=${encodeURIComponent(identity.email)}`);
  if (question.response_type === 'id_token')
    return reply.redirect(addressWith(question, { id_token: createIdentityToken(identity) }), 303);
  const code = randomUUID();
  codes.set(code, { question, identity });
  return reply.redirect(addressWith(question, { code }), 303);
}

/**
 * Stands for the providers of work and private accounts: OpenID Connect with a code and its proof key,
 * or with the token at once. It knows everybody of the demo company and asks for no password. Where somebody
 * has signed in before, it asks nothing at all, unless the application names an account or wants one chosen.
 */
export async function identityProvider(app: FastifyInstance): Promise<void> {
  app.addContentTypeParser<string>(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    (_, text, done) => done(null, Object.fromEntries(new URLSearchParams(text))),
  );

  for (const path of ['/:tenantId/oauth2/v2.0/authorize', '/o/oauth2/v2/auth']) {
    app.get<{ Querystring: Question }>(path, ({ query, headers }, reply) => {
      const [, email = ''] = /\bemail=([^;]+)/.exec(headers.cookie ?? '') ?? [];
      const known = identify(decodeURIComponent(email), query);
      if (known && !query.login_hint && !query.prompt) return admit(reply, query, known);
      return reply.type('text/html').send(signInPage(query.login_hint));
    });
    app.post<{ Querystring: Question; Body: Answer }>(path, ({ query, body }, reply) => {
      if (body.cancel) return reply.redirect(addressWith(query, { error: 'access_denied' }), 303);
      const identity = identify(body.email, query);
      if (!identity)
        return reply.type('text/html').send(signInPage(body.email, 'Nobody has this address.'));
      return admit(reply, query, identity);
    });
  }

  app.post<{ Body: Exchange }>('/:tenantId/oauth2/v2.0/token', ({ body }, reply) => {
    const granted = codes.get(body.code);
    codes.delete(body.code);
    const proof = createHash('sha256')
      .update(body.code_verifier ?? '')
      .digest('base64url');
    if (
      granted?.question.client_id !== body.client_id ||
      granted.question.redirect_uri !== body.redirect_uri ||
      granted.question.code_challenge !== proof
    )
      return reply.code(400).send({ error: 'invalid_grant' });
    return {
      token_type: 'Bearer',
      access_token: randomUUID(),
      expires_in: 3600,
      id_token: createIdentityToken(granted.identity),
    };
  });
}
