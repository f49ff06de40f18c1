import { useEffect, useEffectEvent } from 'react';
import { isWithoutAnswer } from '@/http/HttpError';
import { useCurrentMember } from '@/model/account/SessionContext';
import { fileUploadService } from '@/model/organisation/fileUploadService';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import type { ChatMessageContent } from '@/model/scheduling/chat/socketEvents';
import { useWrite } from '@/session/useWrite';
import { useChatContext } from '../../socket/ChatContext';
import { fetchNewest } from '../messages/heldMessages';
import type { Draft } from './DraftStore';
import { isDelivered } from './isDelivered';

interface Options {
  roomId: string;
  messages: readonly ChatMessage[] | undefined;
  sendMessage: (content: ChatMessageContent) => Promise<void>;
}

/** Sends a room's draft: it ends in the room, or in the composer again with the reason. */
export function useSendMessage({ roomId, messages = [], sendMessage }: Options) {
  const { drafts } = useChatContext();
  const ownId = useCurrentMember()?._id;

  const { run, isRunning } = useWrite({
    async write({ text, file, attempt }: Draft) {
      if (attempt && isDelivered(attempt, (await fetchNewest(roomId)).messages, ownId)) return;
      const [uploaded] = file ? await fileUploadService.uploadChatAttachment(roomId, file) : [];
      await sendMessage({
        message: text,
        attachmentPath: uploaded?.path,
        attachmentName: uploaded?.name,
      });
    },
  });

  async function send() {
    const draft = drafts.take(roomId);
    const failure = await run(draft);
    if (!failure) return;
    const { text, file } = draft;
    const attempt = { text, hasFile: !!file, after: messages[0]?._id };
    drafts.putBack(roomId, { attempt: isWithoutAnswer(failure) ? attempt : undefined, ...draft });
  }

  // What got no answer may turn up in the room: then nobody has to send it again.
  const forgetDelivered = useEffectEvent(() => {
    const { attempt } = drafts.read(roomId);
    if (attempt && isDelivered(attempt, messages, ownId)) drafts.take(roomId);
  });
  useEffect(() => forgetDelivered(), [messages]);

  return { send, isSending: isRunning };
}
