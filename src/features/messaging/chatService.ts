import { httpClient } from '@/http/httpClients';
import { groupPath } from '@/model/organisation/groupPath';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';

export const chatService = {
  /** The ids of the rooms with messages that the person has not seen. */
  getChatRoomsUnread: async () =>
    httpClient.send(chatEndpoints.getUnreadRooms, { params: await groupPath() }),
};
