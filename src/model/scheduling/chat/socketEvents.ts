import type { Json } from '@/http/Json';
import type { ChatMessage } from './ChatMessage';
import type { ChatRoomMember } from './ChatRoom';

type OfRoom = { groupId: string; roomId: string };
type Done = () => void;

/** A file goes up first; its path and name are what the answer to that calls it. */
export type ChatMessageContent = {
  message: string;
  attachmentPath?: string;
  attachmentName?: string;
};

export type ChatTyping = { memberId: string; isTyping: boolean };

/** What the app tells the chat's socket. */
export type ChatClientEvents = {
  join: (room: OfRoom) => void;
  leave: (room: OfRoom) => void;
  message: (message: OfRoom & ChatMessageContent, done: Done) => void;
  seen: (room: OfRoom, done: Done) => void;
  typing: (typing: OfRoom & Pick<ChatTyping, 'isTyping'>, done: Done) => void;
};

/** What it hears there of the rooms that it has joined. */
export type ChatServerEvents = {
  /** Its author hears it, too. */
  message: (message: Json<ChatMessage>) => void;
  seen: (by: { member: Json<ChatRoomMember> }) => void;
  typing: (typing: ChatTyping) => void;
  /** Something was refused; nothing tells what, and it gets no other answer. */
  exception: (reason: unknown) => void;
};
