import { ssoEndpoints } from '@/model/account/ssoEndpoints';
import { companiesOf } from '../data/companies';
import { findInvitation } from '../data/invitations';
import { createLogin, findLogin, loginsOf } from '../data/logins';
import { sessionsOf } from '../data/sessions';
import { handle } from '../frame/handle';
import { Refusal } from '../frame/Refusal';
import type { World } from '../frame/World';
import { type Identity, readIdentityToken } from '../identity/identityTokens';

const proof = { idToken: 'string', 'accessCode?': 'string', platformOrigin: 'string' } as const;
const person = { ...proof, email: 'string', givenName: 'string', familyName: 'string' } as const;

type Proof = { idToken: string; accessCode?: string };

function readIdentity(idToken: string): Identity {
  const identity = readIdentityToken(idToken);
  if (!identity)
    throw new Refusal(401, {
      en: 'Your identity could not be confirmed.',
      fr: 'Votre identité n’a pas pu être confirmée.',
      es: 'No se pudo confirmar su identidad.',
    });
  return identity;
}

/** Opens the session of whoever the provider has recognised; an invitation makes the account if need be. */
function signIn(world: World, { idToken, accessCode }: Proof) {
  const { email, given_name: fName, family_name: lName } = readIdentity(idToken);
  let login = findLogin(world, email);
  if (accessCode) {
    const { member } = findInvitation(world, accessCode);
    if (!login) {
      login = createLogin({ fName, lName, email, phone: member.phoneE164 ?? '' });
      loginsOf(world).push(login);
    }
    member.accountId = login.account._id;
  }
  if (!login)
    throw new Refusal(404, {
      en: 'No account belongs to this identity.',
      fr: 'Aucun compte ne correspond à cette identité.',
      es: 'Ninguna cuenta corresponde a esta identidad.',
    });
  return sessionsOf(world).open(login.account._id);
}

export const sso = [
  handle(ssoEndpoints.validateGoogle, { query: person }, ({ world, query }) =>
    signIn(world, query),
  ),
  handle(ssoEndpoints.validateApple, { body: person }, ({ world, body }) => signIn(world, body)),

  handle(ssoEndpoints.validateMicrosoft, { body: proof }, ({ world, body }) => {
    const { aud } = readIdentity(body.idToken);
    if (!companiesOf(world).some(({ microsoft }) => microsoft?.clientId === aud))
      throw new Refusal(401, 'The identity token was made for another application');
    return signIn(world, body);
  }),

  handle(
    ssoEndpoints.getMicrosoftMobileConfig,
    { query: { 'email?': 'string', 'accessCode?': 'string' } },
    ({ world, query: { email, accessCode } }) => {
      const companies = accessCode
        ? [findInvitation(world, accessCode).company]
        : companiesOf(world).filter(({ members }) => members.some((one) => one.email === email));
      const microsoft = companies.find((company) => company.microsoft)?.microsoft;
      if (!microsoft)
        throw new Refusal(404, {
          en: 'Your organization does not use single sign-on.',
          fr: 'Votre organisation n’utilise pas l’authentification unique.',
          es: 'Su organización no utiliza el inicio de sesión único.',
        });
      return microsoft;
    },
  ),
];
