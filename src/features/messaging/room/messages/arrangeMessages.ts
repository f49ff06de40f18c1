import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';

/** A message as the room shows it, by what stands around it. */
export type ChatViewMessage = {
  message: ChatMessage;
  isOwn: boolean;
  isNewest: boolean;
  /** It heads what was written on that day. */
  isFirstOfDay: boolean;
  /** The same person wrote the older or the newer one next to it, on the same day. */
  continuesOlder: boolean;
  continuesNewer: boolean;
  /** Other people have seen it than the next newer one. */
  hasOwnViewers: boolean;
};

const dayOf = ({ createdAt }: ChatMessage) => new Date(createdAt).setHours(0, 0, 0, 0);

const isSameRun = (one: ChatMessage, other: ChatMessage | undefined) =>
  !!other && one.memberId === other.memberId && dayOf(one) === dayOf(other);

/** Turns the messages around: the newest comes last. */
export function arrangeMessages(
  newestFirst: readonly ChatMessage[],
  members: readonly ChatRoomMember[],
  ownId: string | undefined,
): ChatViewMessage[] {
  // Whoever has seen a message has seen all older ones: the viewers only become more.
  const looks = members
    .filter(({ _id }) => _id !== ownId)
    .map(({ chatRoomViewedAt = 0 }) => chatRoomViewedAt)
    .sort((a, b) => b - a);
  let viewerCount = 0;
  return newestFirst
    .map((message, index) => {
      const newer = newestFirst[index - 1];
      const older = newestFirst[index + 1];
      const countBefore = viewerCount;
      while ((looks[viewerCount] ?? -1) >= message.createdAt) viewerCount++;
      return {
        message,
        isOwn: message.memberId === ownId,
        isNewest: !newer,
        isFirstOfDay: !older || dayOf(message) !== dayOf(older),
        continuesOlder: isSameRun(message, older),
        continuesNewer: isSameRun(message, newer),
        hasOwnViewers: !newer || viewerCount !== countBefore,
      };
    })
    .reverse();
}
