/*
 * Reads the announcements for the current platform and passes on when they were answered. That
 * time is returned as askedAt, and SystemAnnouncementModal compares it with the time of closing to
 * decide whether an announcement is due again.
 */
import { systemEndpoints } from '@/model/account/systemEndpoints';
import { later } from '@/http/later';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { httpClient } from '@/http/httpClients';
import { platform } from '@/startup/platform';

/** What everybody who uses the app is told; nothing until it is known. */
export function useSystemAnnouncements() {
  const { data, answeredAt: askedAt } = useRead({
    queryKey: keyOf(systemEndpoints.getAnnouncement),
    queryFn: later(() => httpClient.send(systemEndpoints.getAnnouncement, { query: { platform } })),
    retry: false,
    staleTime: Infinity,
  });
  return { systemAnnouncements: data?.announcements ?? [], askedAt };
}
