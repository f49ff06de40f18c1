import { endpoint, type } from '@/http/endpoint';
import { Notification } from '@/model/organisation/Notification';

export const notificationEndpoints = {
  get: endpoint('GET v1/groups/{groupId}/notifications', {
    query: type<{ skip: number; take: number }>(),
    answer: [Notification],
  }),
  getUnseenCount: endpoint('GET v1/groups/{groupId}/notifications/unseen/count', {
    answer: type<number>(),
  }),
  read: endpoint('PATCH v1/groups/{groupId}/notifications/{notificationId}/read'),
  readAll: endpoint('PATCH v1/groups/{groupId}/notifications/read'),
  seenAll: endpoint('PATCH v1/groups/{groupId}/notifications/seen'),
};
