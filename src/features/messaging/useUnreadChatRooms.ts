import { later } from '@/http/later';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { chatService } from './chatService';

export const unreadRoomsKey = ['chat-rooms-unread'];

export const refreshUnreadRooms = () => queryClient.invalidateQueries({ queryKey: unreadRoomsKey });

/** The person looks at the room: every badge drops at once. */
export const forgetUnread = (roomId: string) =>
  queryClient.setQueryData<string[]>(unreadRoomsKey, (ids) => ids?.filter((id) => id !== roomId));

/** The rooms with unseen messages, asked again every minute. */
export function useUnreadChatRooms() {
  const { data: unreadRooms = [] } = useRead({
    queryKey: unreadRoomsKey,
    queryFn: later(chatService.getChatRoomsUnread),
    refetchInterval: NUMBER_OF_MILLISECONDS_PER_MINUTE,
  });
  return { unreadRooms, unreadRoomsCount: unreadRooms.length };
}
