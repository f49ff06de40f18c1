import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { formatTimeAgo } from '@/model/formatting/formatTimeAgo';
import type { Notification } from '@/model/organisation/Notification';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';
import { NotificationCategoryAvatar } from './NotificationCategoryAvatar';

const { grey, primary, white } = theme.colors;

interface Props {
  notification: Notification;
  onPressItem: (notification: Notification) => void;
}

export function NotificationListItem({ notification, onPressItem }: Props) {
  const { t, i18n } = useTranslation();
  const now = useNow();
  const { category, createdAtDateTime, isUnread, texts } = notification;
  return (
    <PressableRow
      onPress={() => onPressItem(notification)}
      style={[styles.row, { backgroundColor: isUnread ? grey[50] : white }]}
    >
      {isUnread && <View role="img" aria-label={t('event:text.NEW_EVENT')} style={styles.unread} />}
      <NotificationCategoryAvatar category={category} size={35} />
      <View style={styles.texts}>
        <Text weight="bold">{texts.title}</Text>
        <Text>{texts.body}</Text>
        <Text weight="bold" color={grey[700]} style={styles.time}>
          {formatTimeAgo(now, createdAtDateTime, i18n.language)}
        </Text>
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: grey[200],
  },
  unread: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    width: 4,
    backgroundColor: primary[400],
  },
  texts: { flex: 1, gap: 2 },
  time: { textAlign: 'right' },
});
