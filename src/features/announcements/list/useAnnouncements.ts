import { isGone } from '@/http/isGone';
import { refreshKeys } from '@/http/refreshQueries';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useShowError } from '@/http/useShowError';
import { useWrite } from '@/http/useWrite';
import { announcementsKey, listKeys, unreadKey } from '../announcementKeys';
import { announcementService } from '../announcementService';

/** What was announced to the person, and what of it is still unread. */
export function useAnnouncements() {
  const showError = useShowError();
  const { data: announcements, ...read } = useRead({
    queryKey: announcementsKey,
    queryFn: announcementService.getAll,
  });
  useFailure(read, showError);
  const { data: unreadAnnouncementIds = [] } = useRead({
    queryKey: unreadKey,
    queryFn: announcementService.getUnread,
  });
  const { run: deleteAnnouncement } = useWrite({
    // Done is done, also by a request whose answer was lost.
    write: (announcementId: string) => isGone(announcementService.delete(announcementId)),
    invalidates: listKeys,
  });
  const refresh = () => refreshKeys([announcementsKey, unreadKey]);
  return {
    announcements,
    unreadAnnouncementIds,
    read: { ...read, refresh },
    deleteAnnouncement,
  };
}
