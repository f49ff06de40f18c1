import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { withChanges } from '@/http/withChanges';
import { ChatRoomMember, type ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { chatService } from '../chatService';

/** A room with its people, and when each of them last looked at it. */
export function useChatRoom(roomId: string) {
  const { data: chatRoom, ...read } = useRead(chatService.getChatRoom.query(roomId));
  return { chatRoom, read };
}

/** Somebody has just looked at the room. */
export function noteViewer(roomId: string, viewer: ChatRoomMember): void {
  const queryKey = chatService.getChatRoom.key(roomId);
  queryClient.setQueryData<ChatRoomWithRelations>(queryKey, (room) => {
    if (!room) return room;
    const members = [...(room.members ?? [])];
    const place = members.findIndex(({ _id }) => _id === viewer._id);
    const latest = Object.assign(new ChatRoomMember(), members[place], viewer);
    if (place < 0) members.push(latest);
    else members[place] = latest;
    return withChanges(room, { members });
  });
  // An answer that is on its way may be without it.
  if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey });
}
