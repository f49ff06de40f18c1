import { useRead } from '@/http/useRead';
import { notificationsApi } from './notificationsApi';

/** The person's notifications, asked anew on each return to their screen. */
export function useNotifications() {
  const { data, ...read } = useRead({ ...notificationsApi.get.query(), whileFocused: true });
  return { notifications: data, read };
}
