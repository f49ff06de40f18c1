/*
 * Offers the account endpoints as two clients: one for calls that name no account, the other for
 * calls whose path carries an account id. Components get either through its hook.
 */
import { Api } from '@/http/Api';
import { useApi } from '@/http/useApi';
import { accountEndpoints, type PushDevice } from './endpoints';
import type { NotificationSetting } from './notificationSettings';

/** The signed-in person's own account. */
export class AccountApi extends Api {
  /**
   * Nothing here rewrites the phone number, unlike `accountService.create`, so the caller passes
   * it in the service's form.
   */
  create = this.operation(accountEndpoints.create);
  registerDevice = (pushId: string, deviceOs: PushDevice['deviceOs']) =>
    this.send(accountEndpoints.registerDevice, { body: { pushId, deviceOs } });
  unregisterDevice = (pushId: string, deviceOs: PushDevice['deviceOs']) =>
    this.send(accountEndpoints.unregisterDevice, { body: { pushId, deviceOs } });
  reviewLater = this.operation(accountEndpoints.reviewLater);
}

/** Any account by its id. */
export class AccountsApi extends Api {
  get = this.operation(accountEndpoints.get);
  update = this.operation(accountEndpoints.update);
  /**
   * Unwraps the answer, so callers get the list of settings itself. The locale travels in the
   * query, the account id in the path.
   */
  getNotificationSettings = async (locale: string, accountId: string) => {
    const call = { params: { accountId }, query: { locale } };
    return (await this.send(accountEndpoints.getNotificationSettings, call)).categories;
  };
  /**
   * Wraps the list in `categories` again, the reverse of what `getNotificationSettings` does.
   */
  updateNotificationSettings = (categories: NotificationSetting[], accountId: string) =>
    this.send(accountEndpoints.updateNotificationSettings, {
      params: { accountId },
      body: { categories },
    });
}

export const useAccountApi = () => useApi(AccountApi, {});
export const useAccountsApi = () => useApi(AccountsApi, {});
