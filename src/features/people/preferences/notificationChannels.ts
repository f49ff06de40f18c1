import { withChanges } from '@/http/withChanges';
import type { NotificationSetting } from '@/model/account/notificationSettings';

export type Channel = 'push' | 'email' | 'sms';

/** On which ways a person is told anything at all, and whether text messages come beside the others. */
export type OpenChannels = Record<Channel, boolean> & { enforceSMS: boolean };

/** The box of one way for one kind of notification. Unless the company wants both, SMS is the last resort. */
export function readChannel(setting: NotificationSetting, channel: Channel, open: OpenChannels) {
  if (channel !== 'sms')
    return { isTicked: setting[channel] && open[channel], isDisabled: !open[channel] };
  const isToldOtherwise =
    !open.enforceSMS && ((setting.push && open.push) || (setting.email && open.email));
  return { isTicked: setting.sms && !isToldOtherwise, isDisabled: isToldOtherwise };
}

export function tickChannel(
  setting: NotificationSetting,
  channel: Channel,
  isTicked: boolean,
  { enforceSMS }: OpenChannels,
): NotificationSetting {
  const others =
    !isTicked || enforceSMS
      ? {}
      : channel === 'sms'
        ? { push: false, email: false }
        : { sms: false };
  return withChanges(setting, { ...others, [channel]: isTicked });
}
