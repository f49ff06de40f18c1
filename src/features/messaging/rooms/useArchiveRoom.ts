import { isGone } from '@/http/isGone';
import { useWrite } from '@/http/useWrite';
import { chatService } from '../chatService';
import { unreadRoomsKey } from '../useUnreadChatRooms';
import { roomsKey } from './useChatRooms';

/** Archives a room. One that is not there any more is done, though the first answer was lost. */
export const useArchiveRoom = () =>
  useWrite({
    write: (roomId: string) => isGone(chatService.deleteChatRoom(roomId)),
    invalidates: [roomsKey, unreadRoomsKey],
  });
