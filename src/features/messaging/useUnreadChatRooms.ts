import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { chatService } from './chatService';

export const unreadRoomsKey = ['chat-rooms-unread'];

/** The rooms with unseen messages, asked again every minute. */
export function useUnreadChatRooms() {
  const { data: unreadRooms = [] } = useRead({
    queryKey: unreadRoomsKey,
    queryFn: chatService.getChatRoomsUnread,
    refetchInterval: NUMBER_OF_MILLISECONDS_PER_MINUTE,
  });
  return {
    unreadRooms,
    unreadRoomsCount: unreadRooms.length,
    refreshUnreadRooms: () => queryClient.invalidateQueries({ queryKey: unreadRoomsKey }),
  };
}
