import { endpoint, type } from '@/core/http/endpoint';

export const chatEndpoints = {
  getChatRoomsUnread: endpoint('GET v1/groups/{groupId}/chat/rooms/unread', {
    answer: type<string[]>(),
  }),
};
