/*
 * Answers for a person's own account: reading it, changing its email address or phone number, and
 * calls about devices and reviews that are accepted without effect. The handlers work on the
 * account objects held in the world's logins, so an update is seen by whatever reads that login
 * next.
 */
import { accountEndpoints } from '@/model/account/endpoints';
import { loginsOf, toE164 } from '../data/logins';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';
import type { World } from '../frame/World';
import { checkIsNew } from './joining';

const accountOf = (world: World, { accountId }: { accountId: string }) =>
  found(loginsOf(world).find(({ account }) => account._id === accountId)).account;

const notYours = {
  en: 'This is not your account.',
  fr: 'Ce n’est pas votre compte.',
  es: 'Esta no es su cuenta.',
};
const pushDevice = { pushId: 'string', deviceOs: oneOf('FCM', 'iOS') } as const;

export const accounts = [
  handle(accountEndpoints.get, ({ world, params }) => accountOf(world, params)),

  handle(
    accountEndpoints.update,
    { body: { 'email?': 'string', 'phone?': 'string' } },
    ({ world, login: { account }, params, body: { email, phone } }) => {
      if (account._id !== params.accountId) throw new Refusal(403, notYours);
      // Both checks come before either change, so a phone number that is refused leaves the email
      // address as it was. A value equal to the present one skips its check.
      if (email && email !== account.email) checkIsNew(world, email);
      if (phone && toE164(phone) !== account.phoneE164) checkIsNew(world, phone);
      // A field left out stays as it is. Sending an address, even the same one, clears its
      // validation.
      if (email !== undefined) Object.assign(account, { email, emailValidatedAt: undefined });
      if (phone !== undefined) Object.assign(account, { phone, phoneE164: toE164(phone) });
    },
  ),

  // No push message and no request for a review leaves this service.
  handle(accountEndpoints.registerDevice, { body: pushDevice }, () => {}),
  handle(accountEndpoints.unregisterDevice, { body: pushDevice }, () => {}),
  handle(accountEndpoints.reviewLater, () => {}),
];
