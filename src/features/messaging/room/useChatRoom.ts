import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { ChatRoomMember, ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { chatService } from '../chatService';

export const roomKey = (roomId: string) => ['chat-room', roomId];

/** A room with its people, and when each of them last looked at it. */
export function useChatRoom(roomId: string) {
  const { data: chatRoom, ...read } = useRead({
    queryKey: roomKey(roomId),
    queryFn: () => chatService.getChatRoom(roomId),
  });
  return { chatRoom, read };
}

/** The latest to look stands last. */
export function noteViewer(roomId: string, viewer: ChatRoomMember): void {
  queryClient.setQueryData<ChatRoomWithRelations>(roomKey(roomId), (room) => {
    if (!room) return room;
    const { members = [] } = room;
    const former = members.find(({ _id }) => _id === viewer._id);
    const others = members.filter((member) => member !== former);
    const latest = Object.assign(new ChatRoomMember(), former, viewer);
    return Object.assign(new ChatRoomWithRelations(), room, { members: [...others, latest] });
  });
}
