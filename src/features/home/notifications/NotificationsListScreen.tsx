import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { writeQuietly } from '@/http/writeQuietly';
import { useTranslation } from '@/i18n/useTranslation';
import type { Notification } from '@/model/organisation/Notification';
import type { MainParams } from '@/routes/main';
import { EmptyView } from '@/ui/display/EmptyView';
import { HeaderMenu } from '@/ui/header/HeaderMenu';
import { Icon } from '@/ui/Icon';
import { LongList } from '@/ui/list/LongList';
import { theme } from '@/ui/theme';
import { NotificationListItem } from './NotificationListItem';
import { notificationsApi } from './notificationsApi';
import { openNotificationDestination } from './openNotificationDestination';
import { useNotifications } from './useNotifications';

const { grey, tintedGrey } = theme.colors;

export function NotificationsListScreen() {
  const { t } = useTranslation();
  const { notifications, read } = useNotifications();
  const navigation = useNavigation<NavigationProp<MainParams>>();
  const isFocused = useIsFocused();

  // What has come into view counts as seen, and nothing else: the list comes first.
  const markAsSeen = useEffectEvent(() => {
    if (isFocused)
      void writeQuietly(notificationsApi.seenAll(), [notificationsApi.getUnseenCount.key()]);
  });
  useEffect(() => {
    if (read.answeredAt) markAsSeen();
  }, [read.answeredAt]);

  const open = (notification: Notification) => {
    if (notification.isUnread)
      void writeQuietly(notificationsApi.read(notification._id), [
        notificationsApi.getUnseenCount.key(),
        notificationsApi.get.key(),
        // What is new may be missing in the last ones.
        ...listKeys,
      ]);
    openNotificationDestination(navigation, notification);
  };
  return (
    <View style={styles.screen}>
      <HeaderMenu
        options={[
          {
            text: t('notifications:list.markAsRead'),
            handler: () =>
              void writeQuietly(notificationsApi.readAll(), [notificationsApi.get.key()]),
          },
        ]}
      />
      <View style={styles.list}>
        <LongList
          data={notifications}
          read={read}
          keyOf={({ _id }) => _id}
          renderRow={(notification) => (
            <NotificationListItem notification={notification} onPressItem={open} />
          )}
          empty={
            <EmptyView
              icon={<Icon name="material-community/bell-outline" size={50} color={grey[300]} />}
              text={t('notifications:list.emptyText')}
              subText={t('notifications:list.emptySubText')}
            />
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: tintedGrey[700] },
  list: {
    flex: 1,
    overflow: 'hidden',
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    backgroundColor: grey[200],
  },
});
