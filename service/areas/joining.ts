import { accountEndpoints, onboardingEndpoints } from '@/model/account/endpoints';
import { IdentityProvider } from '@/model/account/onboarding';
import { findInvitation } from '../data/invitations';
import { createLogin, findLogin, loginsOf } from '../data/logins';
import { handle } from '../frame/handle';
import { Refusal } from '../frame/Refusal';
import type { World } from '../frame/World';
import { checkStrength } from './signIn';

const invitedPerson = {
  fName: 'string',
  lName: 'string',
  email: 'string',
  phone: 'string',
} as const;

/** An e-mail address or a phone number leads to one account only. */
export function checkIsNew(world: World, ...userNames: string[]): void {
  if (userNames.some((userName) => userName && findLogin(world, userName)))
    throw new Refusal(409, {
      en: 'Another account has this email or phone number.',
      fr: 'Un autre compte a ce courriel ou ce numéro de téléphone.',
      es: 'Otra cuenta tiene este correo o número de teléfono.',
    });
}

export const joining = [
  handle(
    onboardingEndpoints.startSession,
    { body: { accessCode: 'string', recaptcha: 'string', 'recaptchaSiteKey?': 'string' } },
    ({ world, body }) => {
      const { company, member } = findInvitation(world, body.accessCode);
      const login = findLogin(world, member.email ?? '');
      return {
        group: company.group,
        identityProviders: company.microsoft && [IdentityProvider.MICROSOFT],
        hasAccount: !!login,
        fName: member.fName,
        lName: member.lName,
        email: member.email ?? '',
        phone: member.phoneE164 ?? '',
        userName: login?.account.email ?? '',
      };
    },
  ),

  handle(
    onboardingEndpoints.availableEmail,
    { query: { email: 'string' } },
    ({ world, query }) => ({ isAvailable: !findLogin(world, query.email) }),
  ),
  handle(
    onboardingEndpoints.availablePhone,
    { query: { phone: 'string' } },
    ({ world, query }) => ({ isAvailable: !findLogin(world, query.phone) }),
  ),

  handle(
    onboardingEndpoints.validateAccount,
    { body: invitedPerson },
    ({ world, params, body: { email, phone } }) => {
      findInvitation(world, params.accessCode);
      checkIsNew(world, email, phone);
    },
  ),

  handle(
    accountEndpoints.create,
    { body: { ...invitedPerson, password: 'string', locale: 'string' } },
    ({ world, body: { fName, lName, email, phone, password } }) => {
      checkIsNew(world, email, phone);
      checkStrength(password);
      loginsOf(world).push(createLogin({ fName, lName, email, phone }, password));
    },
  ),

  handle(onboardingEndpoints.linkAccount, ({ world, login, params }) => {
    findInvitation(world, params.accessCode).member.accountId = login.account._id;
  }),
];
