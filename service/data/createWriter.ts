import type { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import {
  type ChatMessage,
  ChatMessageType,
  type ChatPollAnswer,
} from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import type { Company } from './companies';
import { memberNameOf } from './memberNameOf';
import { type Audience, participantsOf } from './participantsOf';

/** A chat room, or an announcement, which is one in which only the author writes. */
export type Room = Json<ChatRoom> & {
  isAnnouncement: boolean;
  /** The oldest first. */
  messages: Json<ChatMessage>[];
  /** When each member last looked into it. */
  viewedAt: Record<string, number>;
  pollResults: ChatPollAnswer[];
};

export type Line = [memberId: string, text: string];

/** Makes the rooms of a company as they stand at the given moment. */
export function createWriter(company: Company, now: DateTime) {
  /** Talk goes round in circles, a few messages a day until an hour ago. */
  const talk = (_id: string, lines: readonly Line[], count: number) =>
    Array.from({ length: count }, (_, index): Json<ChatMessage> => {
      const [memberId, message] = lines[index % lines.length] ?? ['', ''];
      const createdAt = now.minus({ hours: 1 + (count - 1 - index) * 5 }).toMillis();
      return {
        _id: `${_id}-${index + 1}`,
        type: ChatMessageType.MESSAGE,
        chatRoomId: _id,
        memberId,
        memberName: memberNameOf(company, memberId),
        message,
        createdAt,
      };
    });
  const room = (
    _id: string,
    customName: string,
    messages: Json<ChatMessage>[],
    audience: Audience,
    unreadBy: string[] = [],
  ): Room => {
    const createdByMemberId = messages[0]?.memberId ?? '';
    const participants = participantsOf(audience, company);
    const readers = participants.filter(({ _id: id }) => !unreadBy.includes(id));
    return {
      _id,
      names: {},
      customName,
      createdAt: messages[0]?.createdAt ?? now.toMillis(),
      createdByMemberId,
      ...audience,
      isAnnouncement: false,
      messages,
      viewedAt: Object.fromEntries(readers.map(({ _id: id }) => [id, now.toMillis()])),
      pollResults: [],
    };
  };
  return { talk, room };
}
