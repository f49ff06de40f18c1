import { httpClient } from '@/http/httpClients';
import { currentLanguage as locale } from '@/http/locale';
import { accountEndpoints } from './endpoints';
import type { Account } from './Account';
import type { NotificationSetting } from './notificationSettings';

/** Accounts: the identities that people keep from one company to the next. */
export const accountService = {
  get: (accountId: string) => httpClient.send(accountEndpoints.get, { params: { accountId } }),

  async getNotificationSettings(accountId: string): Promise<NotificationSetting[]> {
    const call = { params: { accountId }, query: { locale } };
    return (await httpClient.send(accountEndpoints.getNotificationSettings, call)).categories;
  },

  create: (password: string, fName: string, lName: string, email: string, phone: string) =>
    httpClient.send(accountEndpoints.create, {
      body: { password, fName, lName, email, phone, locale },
    }),

  update: (accountId: string, body: Partial<Pick<Account, 'email' | 'phone'>>) =>
    httpClient.send(accountEndpoints.update, { params: { accountId }, body }),

  updateNotificationSettings: (categories: NotificationSetting[], accountId: string) =>
    httpClient.send(accountEndpoints.updateNotificationSettings, {
      params: { accountId },
      body: { categories },
    }),

  reviewLater: () => httpClient.send(accountEndpoints.reviewLater, {}),
};
