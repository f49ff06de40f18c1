import { currentLanguage } from '@/http/locale';
import { useRead } from '@/http/useRead';
import { accountService } from '@/model/account/accountService';
import type { NotificationSetting } from '@/model/account/notificationSettings';
import { useChoices } from '@/http/useChoices';

/** On which ways each kind of notification reaches the owner of an account, and how that is changed. */
export function useNotificationSettings(accountId: string) {
  const queryKey = ['notification-settings', accountId, currentLanguage];
  const { data: notificationSettings, ...read } = useRead({
    queryKey,
    queryFn: () => accountService.getNotificationSettings(accountId),
  });
  const choose = useChoices<NotificationSetting[]>(queryKey);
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
