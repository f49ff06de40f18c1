import { StyleSheet, View } from 'react-native';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import type { ChatViewMessage } from './arrangeMessages';
import { ChatBubble } from './ChatBubble';
import { DayLabel } from './DayLabel';
import { ReadReceipts } from './ReadReceipts';

const AVATAR = 25;

interface Props {
  row: ChatViewMessage;
  members: readonly ChatRoomMember[];
  onImageSelected: (url: string) => void;
  /** Without it nobody may see who has read what. */
  onPressReceipts?: (viewerIds: string[]) => void;
}

/** One message with all that stands around it. */
export function ChatMessageView({ row, members, onImageSelected, onPressReceipts }: Props) {
  const { message, isOwn, isFirstOfDay, continuesNewer, hasOwnViewers } = row;
  return (
    <View style={[styles.row, !continuesNewer && styles.endOfRun]}>
      {isFirstOfDay && <DayLabel day={message.createdAtDateTime} />}
      <View style={[styles.message, isOwn && styles.own]}>
        {!isOwn && (
          <View style={styles.avatar}>
            {!continuesNewer && (
              <MemberAvatar
                member={members.find(({ _id }) => _id === message.memberId)}
                size={AVATAR}
              />
            )}
          </View>
        )}
        <ChatBubble row={row} onSelectImage={onImageSelected} />
      </View>
      {hasOwnViewers && (
        <ReadReceipts
          viewers={members.filter((member) => member.hasSeen(message))}
          onPress={onPressReceipts}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 12, paddingBottom: 2 },
  endOfRun: { paddingBottom: 10 },
  message: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  own: { justifyContent: 'flex-end' },
  avatar: { width: AVATAR, minHeight: AVATAR, justifyContent: 'flex-end' },
});
