import { useRead } from '@/http/useRead';
import { notificationsApi } from './notificationsApi';

/** The person's notifications, asked anew on each return to their screen. */
export function useNotifications() {
  const { data, ...read } = useRead({
    queryKey: ['notifications'],
    queryFn: notificationsApi.get,
    whileFocused: true,
  });
  return { notifications: data, read };
}
