import { isRefusal } from '@/http/HttpError';
import { later } from '@/http/later';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { chatService } from './chatService';

const { queryKey, queryFn } = chatService.getChatRoomsUnread.query();

export const refreshUnreadRooms = () => queryClient.invalidateQueries({ queryKey });

/** The person looks at the room: every badge drops at once. */
export const forgetUnread = (roomId: string) =>
  queryClient.setQueryData<string[]>(queryKey, (ids) => ids?.filter((id) => id !== roomId));

/** The rooms with unseen messages, asked again every minute; nothing until they are known. */
export function useUnreadChatRooms() {
  const { data: unreadRooms, error } = useRead({
    queryKey,
    queryFn: later(queryFn),
    refetchInterval: NUMBER_OF_MILLISECONDS_PER_MINUTE,
  });
  // A company that the chat refuses has none.
  const unreadRoomsCount = unreadRooms?.length ?? (isRefusal(error) ? 0 : undefined);
  return { unreadRooms, unreadRoomsCount };
}
