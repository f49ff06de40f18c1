import { httpClient } from '@/core/http/httpClients';
import { currentGroupId } from '@/core/http/tokenStore';
import { chatEndpoints } from './endpoints';

const ofGroup = async () => ({ params: { groupId: (await currentGroupId()) ?? '' } });

export const chatService = {
  /** The ids of the rooms with messages that the person has not seen. */
  getChatRoomsUnread: async () =>
    httpClient.send(chatEndpoints.getChatRoomsUnread, await ofGroup()),
};
