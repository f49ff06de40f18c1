import { operation } from '@/http/service';
import { notificationEndpoints } from './endpoints';

export const notificationsApi = {
  getUnseenCount: operation(notificationEndpoints.getUnseenCount),
};
