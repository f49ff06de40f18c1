import { useEffect } from 'react';
import { queryClient } from '@/http/queryClient';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useShowError } from '@/http/useShowError';
import { unreadKeys } from '../announcementKeys';
import { announcementService } from '../announcementService';

/** One announcement with everybody whom it is for, and what was written in it. */
export function useAnnouncement(announcementId: string) {
  const { data: announcement, ...about } = useRead(announcementService.get.query(announcementId));
  const { data, ...content } = useRead(announcementService.getMessages.query(announcementId));
  // What is gone is gone with its messages: one alert says so.
  useFailure(about, useShowError());

  // The service notes by itself who has read it; then it is unread nowhere.
  const readAt = Math.min(about.answeredAt, content.answeredAt);
  useEffect(() => {
    if (readAt) for (const queryKey of unreadKeys) void queryClient.invalidateQueries({ queryKey });
  }, [readAt]);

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
