import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type NotificationSetting,
  NotificationsCategories,
} from '@/model/account/notificationSettings';
import { Choice } from '@/ui/controls/Choice';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { RowGroup } from '@/ui/layout/RowGroup';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import { type Channel, type OpenChannels, readChannel, tickChannel } from './notificationChannels';
import { useNotificationSettings } from './useNotificationSettings';

const { grey, white } = theme.colors;

interface Props {
  accountId: string;
  open: OpenChannels;
}

/** Kind by kind, on which of the open ways somebody is told. */
export function NotificationSettingsList({ accountId, open }: Props) {
  const { t } = useTranslation();
  const { notificationSettings, read, updateNotificationSettings } =
    useNotificationSettings(accountId);
  const isLarge = useLargeText();
  const labels: [Channel, string][] = [
    ['push', 'Push'],
    ['email', t('email')],
    ['sms', t('sms')],
  ];
  const boxes = (setting: NotificationSetting) =>
    labels
      .filter(([channel]) => channel !== 'sms' || open.sms)
      .map(([channel, label]) => {
        const { isTicked, isDisabled } = readChannel(setting, channel, open);
        return (
          <View key={channel} style={styles.channel}>
            <Text size={12} color={isDisabled ? grey[500] : grey[800]} aria-hidden>
              {label}
            </Text>
            <Choice
              kind="checkbox"
              status={isTicked ? 'checked' : 'unchecked'}
              label={`${setting.texts.title}: ${label}`}
              disabled={isDisabled}
              onPress={() =>
                void updateNotificationSettings(`${setting.code} ${channel}`, setting.code, (one) =>
                  tickChannel(one, channel, !isTicked, open),
                )
              }
            />
          </View>
        );
      });
  return (
    <RowGroup title={t('notifications:types')}>
      {notificationSettings ? (
        notificationSettings
          .filter(({ code }) => code !== NotificationsCategories.GROUP_MODULE)
          .map((setting) => (
            <View key={setting.code} style={styles.row}>
              <View style={[styles.texts, isLarge && styles.above]}>
                <Text>{setting.texts.title}</Text>
                <Text size={12} color={grey[700]}>
                  {setting.texts.description}
                </Text>
              </View>
              {boxes(setting)}
            </View>
          ))
      ) : (
        <NotLoaded {...read} />
      )}
    </RowGroup>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 4,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: white,
  },
  texts: { flex: 1, minWidth: 150, gap: 2, paddingEnd: 8 },
  above: { minWidth: '100%', paddingEnd: 0 },
  channel: { minWidth: 44, alignItems: 'center' },
});
