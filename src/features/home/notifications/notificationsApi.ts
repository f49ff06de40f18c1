import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import { notificationEndpoints } from './endpoints';

export const notificationsApi = {
  get: reading(notificationEndpoints.get, () =>
    send(notificationEndpoints.get, { query: { skip: 0, take: 200 } }),
  ),
  getUnseenCount: operation(notificationEndpoints.getUnseenCount),
  read: operation(notificationEndpoints.read),
  readAll: operation(notificationEndpoints.readAll),
  seenAll: operation(notificationEndpoints.seenAll),
};
