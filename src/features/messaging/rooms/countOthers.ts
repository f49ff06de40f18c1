import type { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';

type Counted = Pick<ChatRoomWithRelations, 'members' | 'memberCount'>;

/** How many a room has beside its two first members, as its avatar says it; nothing when there are none. */
export function countOthers({ members, memberCount = 0 }: Counted): string | undefined {
  const count = members?.length ?? memberCount;
  if (count <= 2) return undefined;
  return members && count >= 100 ? '99+' : `+${count - 2}`;
}
