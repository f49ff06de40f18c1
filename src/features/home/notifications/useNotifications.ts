import { useRead } from '@/http/useRead';
import { notificationsApi } from './notificationsApi';

export const notificationsKey = ['notifications'];

/** The person's notifications, asked anew on each return to their screen. */
export function useNotifications() {
  const { data, ...read } = useRead({
    queryKey: notificationsKey,
    queryFn: notificationsApi.get,
    whileFocused: true,
  });
  return { notifications: data, read };
}
