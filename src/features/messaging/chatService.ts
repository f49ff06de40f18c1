import { operation } from '@/http/service';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';

export const chatService = {
  /** The ids of the rooms with messages that the person has not seen. */
  getChatRoomsUnread: operation(chatEndpoints.getUnreadRooms),
};
