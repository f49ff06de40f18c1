import { useState } from 'react';
import { chatService } from '@/features/messaging/chatService';
import { queryClient } from '@/http/queryClient';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatPollAnswer } from '@/model/scheduling/chat/ChatMessage';
import { useShowError } from '@/http/useShowError';
import { useWrite } from '@/http/useWrite';

/** What was answered to an announcement's poll, and the person's own answer. */
export function useAnnouncementPoll(announcementId: string, messageId = '') {
  const memberId = useCurrentMember()?._id ?? '';
  const [sentId, setSentId] = useState<string>();
  const poll = chatService.getPoll.query(announcementId, messageId);
  const { data: results = [], ...read } = useRead({ ...poll, enabled: !!messageId });
  useFailure(read, useShowError());

  const { run: answerPoll, isRunning } = useWrite({
    // Everybody has one voice.
    mayRepeat: true,
    write(answerId: string) {
      setSentId(answerId);
      return chatService.answerPoll(announcementId, messageId, answerId);
    },
    invalidates: [poll.queryKey],
    // It shows at once, not only when the others' answers have come again.
    onDone: (_, answerId) =>
      queryClient.setQueryData<ChatPollAnswer[]>(poll.queryKey, (former = []) => [
        ...former.filter((result) => result.memberId !== memberId),
        { memberId, answerId, answeredAt: Date.now() },
      ]),
  });
  return { results, read, answerPoll, sendingId: isRunning ? sentId : undefined };
}
