import { useEffect, useEffectEvent, useRef } from 'react';
import { deserialize } from '@/http/deserialize';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import type {
  ChatMessageContent,
  ChatServerEvents,
  ChatTyping,
} from '@/model/scheduling/chat/socketEvents';
import { useChatContext } from './ChatContext';

type Handlers = {
  onMessage: (message: ChatMessage) => void;
  /** A member has just looked at the room. */
  onSeen: (by: { member: ChatRoomMember }) => void;
  onTyping: (typing: ChatTyping) => void;
  /** After a gap in which nothing was heard; not for a room that is joined as it opens. */
  onJoined: () => void;
  /** Something was refused: perhaps the person no longer belongs to the room. */
  onRefused: () => void;
};

/** The live side of one room, which is joined whenever there is a connection. */
export function useChatRoomSocket({ roomId, ...handlers }: Handlers & { roomId: string }) {
  const { connected, socket, send } = useChatContext();
  const groupId = useCurrentGroup()?._id ?? '';
  const onMessage = useEffectEvent(handlers.onMessage);
  const onSeen = useEffectEvent(handlers.onSeen);
  const onTyping = useEffectEvent(handlers.onTyping);
  const onJoined = useEffectEvent(handlers.onJoined);
  const onRefused = useEffectEvent(handlers.onRefused);
  const hasOpened = useRef(false);

  useEffect(() => {
    if (!socket || !connected) return;
    const listeners: ChatServerEvents = {
      message(message) {
        // One of the room that was left just now may still be on its way.
        if ((message.chatRoomId ?? roomId) === roomId) onMessage(deserialize(ChatMessage, message));
      },
      seen: ({ member }) => onSeen({ member: deserialize(ChatRoomMember, member) }),
      typing: (typing) => onTyping(typing),
      exception: () => onRefused(),
    };
    const events = Object.keys(listeners) as (keyof ChatServerEvents)[];
    for (const event of events) socket.on(event, listeners[event]);
    socket.emit('join', { groupId, roomId });
    if (hasOpened.current) onJoined();
    return () => {
      for (const event of events) socket.off(event, listeners[event]);
      // Kept for the next connection, it would follow the next joining.
      if (socket.connected) socket.emit('leave', { groupId, roomId });
    };
  }, [socket, connected, groupId, roomId]);
  useEffect(() => {
    hasOpened.current = true;
  }, []);

  const ofRoom = { groupId, roomId };
  /** What others would learn too late is not worth waiting for a connection. */
  const sendLive = async (sent: () => Promise<void>) => {
    if (connected) await sent().catch(() => undefined);
  };
  const sendTyping = (isTyping: boolean) => sendLive(() => send('typing', { ...ofRoom, isTyping }));
  return {
    async sendMessage(content: ChatMessageContent) {
      await send('message', { ...ofRoom, ...content });
      void sendTyping(false);
    },
    sendSeen: () => sendLive(() => send('seen', ofRoom)),
    sendTyping,
  };
}
