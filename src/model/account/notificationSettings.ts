import type { NotificationCategory } from '@/model/organisation/Notification';

export { NotificationCategory as NotificationsCategories } from '@/model/organisation/Notification';

/** Flags of the ways to reach a person; a set of them is their sum. */
export enum ComChannels {
  PUSH_CHANNEL_FLAG = 1,
  EMAIL_CHANNEL_FLAG = 2,
  SMS_CHANNEL_FLAG = 4,
}

export class NotificationSetting {
  code!: NotificationCategory;
  texts!: { title: string; description: string };
  push!: boolean;
  email!: boolean;
  sms!: boolean;
}

export class NotificationSettingsResponse {
  static nested = { categories: NotificationSetting };

  categories: NotificationSetting[] = [];
}
