import { NotificationSetting } from '@/model/account/notificationSettings';
import { type Channel, readChannel, tickChannel } from './notificationChannels';

const channels = ['push', 'email', 'sms'] as const;
const settingWith = (...ticked: Channel[]) =>
  Object.assign(
    new NotificationSetting(),
    Object.fromEntries(channels.map((channel) => [channel, ticked.includes(channel)])),
  );
const all = { push: true, email: true, sms: true, enforceSMS: false };

/** The boxes as they show: ticked ones in capitals, those that cannot be pressed in brackets. */
const draw = (setting: NotificationSetting, open: typeof all) =>
  channels
    .map((channel) => {
      const { isTicked, isDisabled } = readChannel(setting, channel, open);
      const name = isTicked ? channel.toUpperCase() : channel;
      return isDisabled ? `(${name})` : name;
    })
    .join(' ');

it.each<[string, Channel[], Partial<typeof all>, string]>([
  ['a text message is the last resort', ['push', 'sms'], {}, 'PUSH email (sms)'],
  ['and comes when no other way is open', ['push', 'sms'], { push: false }, '(push) email SMS'],
  ['or beside the others', ['push', 'sms'], { enforceSMS: true }, 'PUSH email SMS'],
])('%s', (_, ticked, open, drawn) => {
  expect(draw(settingWith(...ticked), { ...all, ...open })).toBe(drawn);
});

it.each<[Channel[], Channel, boolean, Channel[]]>([
  [['sms'], 'email', false, ['email']],
  [['push', 'email'], 'sms', false, ['sms']],
  [['push', 'email'], 'sms', true, ['push', 'email', 'sms']],
])('of %j, with %s ticked (both ways: %s), remain %j', (ticked, channel, enforceSMS, left) => {
  expect(tickChannel(settingWith(...ticked), channel, true, { ...all, enforceSMS })).toEqual(
    settingWith(...left),
  );
});
