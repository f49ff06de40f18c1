import { endpoint, type } from '@/http/endpoint';

export const notificationEndpoints = {
  getUnseenCount: endpoint('GET v1/groups/{groupId}/notifications/unseen/count', {
    answer: type<number>(),
  }),
};
