import { isGone } from '@/http/isGone';
import { keyOf } from '@/http/reading';
import { useWrite } from '@/http/useWrite';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { chatService } from '../chatService';

/** Archives a room. One that is not there any more is done, though the first answer was lost. */
export const useArchiveRoom = () =>
  useWrite({
    mayRepeat: true,
    write: (roomId: string) => isGone(chatService.deleteChatRoom(roomId)),
    invalidates: [keyOf(chatEndpoints.getRooms), chatService.getChatRoomsUnread.key()],
  });
