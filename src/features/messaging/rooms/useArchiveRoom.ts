import { useWrite } from '@/http/useWrite';
import { chatService } from '../chatService';
import { unreadRoomsKey } from '../useUnreadChatRooms';
import { roomsKey } from './useChatRooms';

export const useArchiveRoom = () =>
  useWrite({
    write: chatService.deleteChatRoom,
    invalidates: [roomsKey, unreadRoomsKey],
  });
