import { httpClient } from '@/core/http/httpClients';
import { currentGroupId } from '@/core/http/tokenStore';
import { notificationEndpoints } from './endpoints';

const ofGroup = async () => ({ params: { groupId: (await currentGroupId()) ?? '' } });

export const notificationsApi = {
  getUnseenCount: async () =>
    httpClient.send(notificationEndpoints.getUnseenCount, await ofGroup()),
};
