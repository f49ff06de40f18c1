import { useEffect, useEffectEvent } from 'react';
import { isWithoutAnswer } from '@/http/HttpError';
import { useCurrentMember } from '@/model/account/SessionContext';
import { fileUploadService } from '@/model/organisation/fileUploadService';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import type { ChatMessageContent } from '@/model/scheduling/chat/socketEvents';
import { useWrite } from '@/session/useWrite';
import { useChatContext } from '../../socket/ChatContext';
import { fetchNewest, readHeld } from '../messages/heldMessages';
import type { Draft } from './DraftStore';
import { type Attempt, isDelivered } from './isDelivered';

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
    async write({ text, file, attempt }: Draft, thisAttempt: Attempt) {
      if (attempt && isDelivered(attempt, (await fetchNewest(roomId)).messages, ownId)) return;
      const [uploaded] = file ? await fileUploadService.uploadChatAttachment(roomId, file) : [];
      const content = {
        message: text,
        attachmentPath: uploaded?.path,
        attachmentName: uploaded?.name,
      };
      await sendMessage(content).catch((failure: unknown) => {
        // The message itself may have come back before its answer was lost.
        const { messages: held = [] } = readHeld(roomId) ?? {};
        if (!isWithoutAnswer(failure) || !isDelivered(thisAttempt, held, ownId)) throw failure;
      });
    },
  });

  async function send() {
    const draft = drafts.take(roomId);
    const { text, file } = draft;
    // The second of two quick presses.
    if (!text && !file) return;
    const attempt = { text, hasFile: !!file, after: readHeld(roomId)?.messages[0]?._id };
    const failure = await run(draft, attempt);
    if (!failure) return;
    const lost = isWithoutAnswer(failure) ? attempt : undefined;
    drafts.putBack(roomId, { text, file, attempt: draft.attempt ?? lost });
  }

  // What got no answer may turn up in the room: then nobody has to send it again.
  const forgetDelivered = useEffectEvent(() => {
    const { attempt } = drafts.read(roomId);
    if (attempt && isDelivered(attempt, messages, ownId)) drafts.take(roomId);
  });
  useEffect(() => forgetDelivered(), [messages]);

  return { send, isSending: isRunning };
}
