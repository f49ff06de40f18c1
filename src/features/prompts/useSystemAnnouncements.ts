import { useEffect, useState } from 'react';
import { systemEndpoints } from '@/model/account/systemEndpoints';
import { useRead } from '@/http/useRead';
import { httpClient } from '@/http/httpClients';
import { platform } from '@/startup/platform';

/** The first screen goes first. */
const DELAY = 500;

/** What everybody who uses the app is told; nothing until it is known. */
export function useSystemAnnouncements() {
  const [enabled, setEnabled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setEnabled(true), DELAY);
    return () => clearTimeout(timer);
  }, []);

  const { data, answeredAt: askedAt } = useRead({
    queryKey: ['system-announcement'],
    queryFn: () => httpClient.send(systemEndpoints.getAnnouncement, { query: { platform } }),
    enabled,
    retry: false,
    staleTime: Infinity,
  });
  return { systemAnnouncements: data?.announcements ?? [], askedAt };
}
