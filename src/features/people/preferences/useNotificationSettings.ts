import { useRead } from '@/http/useRead';
import { accountService } from '@/model/account/accountService';
import type { NotificationSetting } from '@/model/account/notificationSettings';
import { useChoices } from '@/http/useChoices';

/** On which ways each kind of notification reaches the owner of an account, and how that is changed. */
export function useNotificationSettings(accountId: string) {
  const query = accountService.getNotificationSettings.query(accountId);
  const { data: notificationSettings, ...read } = useRead(query);
  const choose = useChoices<NotificationSetting[]>(query.queryKey, () =>
    accountService.getNotificationSettings(accountId),
  );
  return {
    notificationSettings,
    read,
    updateNotificationSettings: (
      id: string,
      code: NotificationSetting['code'],
      change: (setting: NotificationSetting) => NotificationSetting,
    ) =>
      choose({
        id,
        change: (settings) => settings.map((one) => (one.code === code ? change(one) : one)),
        // The service takes them only all together.
        save: (settings) => accountService.updateNotificationSettings(settings, accountId),
      }),
  };
}
