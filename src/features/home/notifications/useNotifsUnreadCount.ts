import { later } from '@/http/later';
import { useRead } from '@/http/useRead';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { notificationsApi } from './notificationsApi';

/** How many notifications the person has not seen, asked again every minute; nothing until that is known. */
export function useNotifsUnreadCount(): { notifsCount?: number } {
  const { data: notifsCount } = useRead({
    queryKey: notificationsApi.getUnseenCount.key(),
    queryFn: later(notificationsApi.getUnseenCount),
    refetchInterval: NUMBER_OF_MILLISECONDS_PER_MINUTE,
  });
  return { notifsCount };
}
