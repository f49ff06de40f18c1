import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isRefusal } from '@/http/HttpError';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { announce } from '@/platform/announce';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { ChatScreenRoute } from '@/routes/messaging';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { PictureViewer } from '@/ui/files/PictureViewer';
import { LongList } from '@/ui/list/LongList';
import { theme } from '@/ui/theme';
import { useAppState } from '@/ui/useAppState';
import { useCloseScreen } from '@/ui/useCloseScreen';
import type { ChatScreenProps } from '../ChatNavigation';
import { useArchiveRoom } from '../rooms/useArchiveRoom';
import { useChatRoomSocket } from '../socket/useChatRoomSocket';
import { forgetUnread, refreshUnreadRooms } from '../useUnreadChatRooms';
import { ChatEmptyRoom } from './ChatEmptyRoom';
import { ChatRoomHeader } from './ChatRoomHeader';
import { ChatComposer } from './composer/ChatComposer';
import { useSendMessage } from './composer/useSendMessage';
import { arrangeMessages, type ChatViewMessage } from './messages/arrangeMessages';
import { ChatMessageView } from './messages/ChatMessageView';
import { addMessage, catchUp } from './messages/heldMessages';
import { TypingFooter } from './messages/TypingFooter';
import { useChatMessages } from './messages/useChatMessages';
import { noteViewer, useChatRoom } from './useChatRoom';
import { useCanSeeMembers } from './useCanSeeMembers';
import { useTypingMembers } from './useTypingMembers';

export function ChatRoomScreen({ route, navigation }: ChatScreenProps<ChatScreenRoute.Room>) {
  const { roomId } = route.params;
  const { t } = useTranslation();
  const close = useCloseScreen();
  const ownId = useCurrentMember()?._id;
  const canSeeMembers = useCanSeeMembers();
  const { chatRoom, read: roomRead } = useChatRoom(roomId);
  const { messages, read } = useChatMessages(roomId);
  const { typingIds, onTyping } = useTypingMembers(ownId);
  const { run: archive } = useArchiveRoom();
  const [viewedImageUrl, setViewedImageUrl] = useState<string>();
  const isFocused = useIsFocused();
  const isLooking = useAppState() === 'active' && isFocused;
  const { sendMessage, sendSeen, sendTyping } = useChatRoomSocket({
    roomId,
    onMessage(message: ChatMessage) {
      void addMessage(roomId, message);
      onTyping({ memberId: message.memberId, isTyping: false });
      if (!isLooking) void refreshUnreadRooms();
      else if (message.memberId !== ownId) {
        const { message: text, memberName: senderName } = message;
        announce(text ? `${senderName}: ${text}` : t('chat:lastMessageFileOther', { senderName }));
      }
    },
    onSeen: ({ member }) => noteViewer(roomId, member),
    onTyping,
    onJoined() {
      catchUp(roomId);
      // Others may have looked at it meanwhile, too.
      void roomRead.refresh();
    },
    onRefused: () => void roomRead.refresh(),
  });
  const { send, isSending, isSendingFile } = useSendMessage({ roomId, messages, sendMessage });

  const { members = [] } = chatRoom ?? {};
  const typing = members.filter(({ _id }) => typingIds.includes(_id));
  const rows = chatRoom && messages && arrangeMessages(messages, members, ownId);

  // Whatever has come is on the screen by now, if anybody looks.
  const tellSeen = useEffectEvent(async () => {
    if (!isLooking) return;
    forgetUnread(roomId);
    await sendSeen();
    // Meanwhile an older answer may have counted the room again.
    forgetUnread(roomId);
  });
  // What is known from the last visit may be without the newest.
  const [knownAt] = useState(read.answeredAt);
  const shownAt = rows && read.answeredAt > knownAt ? read.answeredAt : 0;
  useEffect(() => {
    if (shownAt) void tellSeen();
  }, [shownAt]);

  const openViewers =
    chatRoom && canSeeMembers
      ? (membersViewedByIds: string[]) =>
          navigation.navigate(ChatScreenRoute.MembersViewedList, {
            room: chatRoom,
            membersViewedByIds,
          })
      : undefined;
  // Stands by itself so that it stays the same, and with it what is drawn, while somebody types.
  const renderMessage = (row: ChatViewMessage) => (
    <ChatMessageView
      row={row}
      members={members}
      onImageSelected={setViewedImageUrl}
      onPressReceipts={openViewers}
    />
  );
  const isClosed = isRefusal(roomRead.error);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ChatRoomHeader
        roomId={roomId}
        room={chatRoom}
        navigation={navigation}
        onDelete={() => {
          void archive(roomId);
          close();
        }}
      />
      {isClosed ? (
        <NotLoaded {...roomRead} leadsBack />
      ) : (
        <>
          <LongList
            fromEnd
            data={rows}
            read={chatRoom ? read : { ...read, ...roomRead }}
            keyOf={({ message }) => message._id}
            isFollowed={({ isOwn }) => isOwn}
            renderRow={renderMessage}
            empty={chatRoom && <ChatEmptyRoom chatRoom={chatRoom} />}
            footer={typing.length ? <TypingFooter members={typing} /> : undefined}
          />
          <ChatComposer
            roomId={roomId}
            isSending={isSending}
            isSendingFile={isSendingFile}
            onSend={() => void send()}
            onTyping={(isTyping) => void sendTyping(isTyping)}
          />
        </>
      )}
      <PictureViewer url={viewedImageUrl} onClose={() => setViewedImageUrl(undefined)} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white } });
