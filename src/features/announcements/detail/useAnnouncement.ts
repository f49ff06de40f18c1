import type { Reading } from '@/http/reading';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useShowError } from '@/http/useShowError';
import { writeQuietly } from '@/http/writeQuietly';
import { unreadKeys } from '../announcementKeys';
import { announcementService } from '../announcementService';

/**
 * The service notes by itself who has read it; then it is unread nowhere, also for those who leave before the
 * answer has come.
 */
const reads = <Answer>({ queryKey, queryFn }: ReturnType<Reading<[], Answer>['query']>) => ({
  queryKey,
  queryFn: () => {
    const answer = queryFn();
    void writeQuietly(answer, unreadKeys);
    return answer;
  },
});

/** One announcement with everybody whom it is for, and what was written in it. */
export function useAnnouncement(announcementId: string) {
  const { data: announcement, ...about } = useRead(
    reads(announcementService.get.query(announcementId)),
  );
  const { data, ...content } = useRead(
    reads(announcementService.getMessages.query(announcementId)),
  );
  // What is gone is gone with its messages: one alert says so.
  useFailure(about, useShowError());

  return {
    announcement,
    messages: data?.messages,
    read: {
      error: about.error ?? content.error,
      refresh: async () => {
        await Promise.all([about.refresh(), content.refresh()]);
      },
    },
  };
}
