import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import type { ChatRoomBody } from '@/model/scheduling/chat/endpoints';
import { isSameText } from '@/ui/form/isSameText';

const kinds = ['memberIds', 'teamIds', 'skillIds', 'locationIds'] as const;

/** Whether a room has that name and is for those people. Its creator belongs to it either way. */
export function isAsWritten(room: ChatRoom, body: ChatRoomBody): boolean {
  const idsOf = (ids: readonly string[] = []) =>
    ids
      .filter((id) => id !== room.createdByMemberId)
      .sort()
      .join();
  return (
    isSameText(room.customName, body.customName) &&
    kinds.every((kind) => idsOf(room[kind]) === idsOf(body[kind]))
  );
}
