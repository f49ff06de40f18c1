import { httpClient } from '@/http/httpClients';
import { groupPath } from '@/model/organisation/groupPath';
import { notificationEndpoints } from './endpoints';

export const notificationsApi = {
  getUnseenCount: async () =>
    httpClient.send(notificationEndpoints.getUnseenCount, { params: await groupPath() }),
};
