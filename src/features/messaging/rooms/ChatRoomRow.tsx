/*
 * Turns one room into a MessageRow: its name, its last message or a phrase in place of it, its
 * date and its unread colour. The id of the current member decides both how a message without text
 * is described and whether the row can be archived.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { MessageRow } from '@/ui/list/MessageRow';
import { theme } from '@/ui/theme';
import { ChatRoomAvatar } from './ChatRoomAvatar';

interface Props {
  room: ChatRoomWithRelations;
  isFirst: boolean;
  unread: boolean;
  onPress: () => void;
  /**
   * Reaches the row only if the current member created the room; for other rooms the row gets no
   * archive action.
   */
  onDelete: () => void;
}

export function ChatRoomRow({ room, isFirst, unread, onPress, onDelete }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const ownId = useCurrentMember()?._id;
  const { _id, createdAtDateTime, createdByMemberId, customName, lastMessage } = room;

  // A message with empty text is described as a file: in one wording if the current member sent
  // it, otherwise with the sender's name.
  const describe = ({ message, memberId, memberName: senderName }: ChatMessage) =>
    message ||
    (memberId === ownId
      ? t('chat:lastMessageFileCurrentMember')
      : t('chat:lastMessageFileOther', { senderName }));
  return (
    <MessageRow
      key={_id}
      avatar={<ChatRoomAvatar chatRoom={room} avatarSize={50} />}
      title={customName || nameOf(room)}
      text={lastMessage && describe(lastMessage)}
      date={(lastMessage ?? room).createdAtDateTime ?? createdAtDateTime}
      isFirst={isFirst}
      unreadColor={unread ? theme.colors.highlight.high : undefined}
      onPress={onPress}
      onArchive={createdByMemberId === ownId ? onDelete : undefined}
    />
  );
}
