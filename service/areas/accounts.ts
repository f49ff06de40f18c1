import { accountEndpoints, onboardingEndpoints } from '@/core/api/endpoints';
import { companiesOf } from '../data/companies';
import { loginsOf, toE164 } from '../data/logins';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';
import type { World } from '../frame/World';

const accountOf = (world: World, { accountId }: { accountId: string }) =>
  found(loginsOf(world).find(({ account }) => account._id === accountId)).account;

const pushDevice = { pushId: 'string', deviceOs: oneOf('FCM', 'iOS') } as const;

export const accounts = [
  handle(accountEndpoints.get, ({ world, params }) => accountOf(world, params)),

  handle(
    accountEndpoints.update,
    { body: { 'email?': 'string', 'phone?': 'string' } },
    ({ world, params, body: { email, phone } }) => {
      const account = accountOf(world, params);
      if (email !== undefined) Object.assign(account, { email, emailValidatedAt: undefined });
      if (phone !== undefined) Object.assign(account, { phone, phoneE164: toE164(phone) });
    },
  ),

  // No push message and no request for a review leaves this service.
  handle(accountEndpoints.registerDevice, { body: pushDevice }, () => {}),
  handle(accountEndpoints.unregisterDevice, { body: pushDevice }, () => {}),
  handle(accountEndpoints.reviewLater, () => {}),

  handle(onboardingEndpoints.linkAccount, ({ world, login, params }) => {
    for (const { invitations, members } of companiesOf(world)) {
      const invitation = invitations.find(({ accessCode }) => accessCode === params.accessCode);
      const member = members.find(({ _id }) => _id === invitation?.memberId);
      if (member) {
        member.accountId = login.account._id;
        return;
      }
    }
    throw new Refusal(404, {
      en: 'This invitation code is not valid.',
      fr: 'Ce code d’invitation n’est pas valide.',
      es: 'Este código de invitación no es válido.',
    });
  }),
];
