import { isGone } from '@/http/isGone';
import { refreshKeys } from '@/http/refreshQueries';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useShowError } from '@/http/useShowError';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { announce } from '@/platform/announce';
import { listKeys } from '../announcementKeys';
import { announcementService } from '../announcementService';

/** What was announced to the person, and what of it is still unread. */
export function useAnnouncements() {
  const { t } = useTranslation();
  const showError = useShowError();
  const { data: announcements, ...read } = useRead(announcementService.getAll.query());
  useFailure(read, showError);
  const { data: unreadAnnouncementIds = [] } = useRead({
    ...announcementService.getUnread.query(),
    whileFocused: true,
  });
  const { run: deleteAnnouncement } = useWrite({
    mayRepeat: true,
    write: (announcementId: string) => isGone(announcementService.delete(announcementId)),
    invalidates: listKeys,
    onDone: () => announce(t('done')),
  });
  const refresh = () =>
    refreshKeys([announcementService.getAll.key(), announcementService.getUnread.key()]);
  return {
    announcements,
    unreadAnnouncementIds,
    read: { ...read, refresh },
    deleteAnnouncement,
  };
}
