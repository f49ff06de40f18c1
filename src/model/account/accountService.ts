/*
 * Offers the account calls as plain functions, usable outside components because no hook is
 * involved. Reads of the settings and the creation of an account add the app's language by
 * themselves, so callers do not pass it.
 */
import { currentLanguage as locale } from '@/http/locale';
import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import { toServiceNumber } from '@/model/formatting/phoneNumbers';
import { accountEndpoints } from './endpoints';
import type { NotificationSetting } from './notificationSettings';

/** Accounts: the identities that people keep from one company to the next. */
export const accountService = {
  get: operation(accountEndpoints.get),
  getNotificationSettings: reading(
    accountEndpoints.getNotificationSettings,
    async (accountId: string) => {
      // `locale` is an imported binding, so its value is read at each call and not once when the
      // module loads.
      const call = { params: { accountId }, query: { locale } };
      return (await send(accountEndpoints.getNotificationSettings, call)).categories;
    },
  ),
  create: async (
    password: string,
    fName: string,
    lName: string,
    email: string,
    typedPhone: string,
  ) => {
    // The typed number must be converted before the body is built; if that fails, no account is
    // created.
    const phone = await toServiceNumber(typedPhone);
    return send(accountEndpoints.create, {
      body: { password, fName, lName, email, phone, locale },
    });
  },
  update: operation(accountEndpoints.update),
  // Puts the passed list in the place of the stored settings, as the endpoint is a PUT.
  updateNotificationSettings: (categories: NotificationSetting[], accountId: string) =>
    send(accountEndpoints.updateNotificationSettings, {
      params: { accountId },
      body: { categories },
    }),
  reviewLater: operation(accountEndpoints.reviewLater),
};
