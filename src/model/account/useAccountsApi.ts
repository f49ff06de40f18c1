/*
 * Reads and changes an account by its id, together with its notification settings, through the
 * client and the API address of the surrounding context.
 */
import { useApiContext, useHttpClient } from '@/http/ApiContext';
import type { Account } from './Account';
import { accountEndpoints } from './endpoints';
import type { NotificationSetting } from './notificationSettings';

export function useAccountsApi() {
  const httpClient = useHttpClient();
  const { apiUrl: baseURL } = useApiContext();
  return {
    get: (accountId: string) =>
      httpClient.send(accountEndpoints.get, { params: { accountId } }, { baseURL }),
    update: (accountId: string, body: Partial<Account>) =>
      httpClient.send(accountEndpoints.update, { params: { accountId }, body }, { baseURL }),
    // The account comes second here, behind another string, so swapped arguments would still
    // compile.
    getNotificationSettings: async (locale: string, accountId: string) => {
      const call = { params: { accountId }, query: { locale } };
      const answer = await httpClient.send(accountEndpoints.getNotificationSettings, call, {
        baseURL,
      });
      // Callers get the bare list; updateNotificationSettings wraps it in categories again when it
      // sends it back.
      return answer.categories;
    },
    updateNotificationSettings: (categories: NotificationSetting[], accountId: string) =>
      httpClient.send(
        accountEndpoints.updateNotificationSettings,
        { params: { accountId }, body: { categories } },
        { baseURL },
      ),
  };
}
