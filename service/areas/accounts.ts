import { accountEndpoints } from '@/model/account/endpoints';
import { loginsOf, toE164 } from '../data/logins';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';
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
];
