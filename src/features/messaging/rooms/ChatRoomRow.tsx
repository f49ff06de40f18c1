import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { DateBadge } from '@/ui/display/DateBadge';
import { SwipeRow } from '@/ui/list/SwipeRow';
import { pressedRow } from '@/ui/pressedRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ChatRoomAvatar } from './ChatRoomAvatar';

const { grey, highlight, white } = theme.colors;

interface Props {
  room: ChatRoomWithRelations;
  isFirst: boolean;
  unread: boolean;
  onPress: () => void;
  onDelete: () => void;
}

export function ChatRoomRow({ room, isFirst, unread, onPress, onDelete }: Props) {
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const ownId = useCurrentMember()?._id;
  const { createdAtDateTime, createdByMemberId, customName, lastMessage, names } = room;

  const describe = ({ message, memberId, memberName: senderName }: ChatMessage) =>
    message ||
    (memberId === ownId
      ? t('chat:lastMessageFileCurrentMember')
      : t('chat:lastMessageFileOther', { senderName }));
  const row = (
    <Pressable
      role="button"
      onPress={onPress}
      android_ripple={{ color: grey[200] }}
      style={({ pressed }) => [styles.row, pressed && pressedRow]}
    >
      <ChatRoomAvatar chatRoom={room} avatarSize={50} />
      <View style={[styles.content, !isFirst && styles.divided]}>
        <View style={styles.texts}>
          <Text weight="medium" size={16} numberOfLines={1}>
            {customName || getLocalizedValue(names)}
          </Text>
          <Text
            weight={unread ? 'medium' : 'regular'}
            color={unread ? grey[800] : grey[700]}
            numberOfLines={2}
          >
            {lastMessage && describe(lastMessage)}
          </Text>
        </View>
        <View style={styles.side}>
          <DateBadge
            date={(lastMessage ?? room).createdAtDateTime ?? createdAtDateTime}
            style={styles.date}
          />
          {unread && <View style={styles.unread} />}
        </View>
      </View>
    </Pressable>
  );
  if (createdByMemberId !== ownId) return row;
  return (
    <SwipeRow
      icon="material-community/archive-outline"
      label={t('common:archive')}
      onPress={onDelete}
    >
      {row}
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    paddingStart: 16,
    backgroundColor: white,
  },
  content: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingEnd: 16,
  },
  divided: { borderTopWidth: 1, borderColor: grey[200] },
  texts: { flex: 1, gap: 2 },
  side: { flexDirection: 'row', alignItems: 'center' },
  date: { fontSize: 12, color: grey[700] },
  // In the margin, so that the dates stand below each other.
  unread: {
    position: 'absolute',
    end: -12,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: highlight.high,
  },
});
