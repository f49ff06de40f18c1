import { useEffect, useEffectEvent, useState } from 'react';
import { isWithoutAnswer } from '@/http/HttpError';
import { useCurrentMember } from '@/model/account/SessionContext';
import { fileUploadService } from '@/model/organisation/fileUploadService';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import type { ChatMessageContent } from '@/model/scheduling/chat/socketEvents';
import { useWrite } from '@/http/useWrite';
import { useChatContext } from '../../socket/ChatContext';
import { fetchNewest, readHeld } from '../messages/heldMessages';
import { withoutArrived } from './withoutArrived';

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
    mayRepeat: true,
    write: (deliver: () => Promise<void>) => deliver(),
  });
  const [hasFile, setHasFile] = useState(false);

  async function send() {
    let draft = drafts.read(roomId);
    const failure = await run(async () => {
      // Only now: while another one is being sent, this one stays.
      draft = drafts.take(roomId);
      setHasFile(!!draft.file);
      if (draft.attempt) draft = withoutArrived(draft, (await fetchNewest(roomId)).messages, ownId);
      const { text, file } = draft;
      if (!text && !file) return;
      const [uploaded] = file ? await fileUploadService.uploadChatAttachment(roomId, file) : [];
      // Without it an older message that says the same would pass for this one.
      const { messages: before } = readHeld(roomId) ?? (await fetchNewest(roomId));
      const after = before[0]?._id;
      draft = { text, file };
      await sendMessage({
        message: text,
        attachmentPath: uploaded?.path,
        attachmentName: uploaded?.name,
      }).catch((reason: unknown) => {
        if (!isWithoutAnswer(reason)) throw reason;
        // The message may have come back before its answer was lost.
        const { messages: held = [] } = readHeld(roomId) ?? {};
        draft = withoutArrived({ text, file, attempt: { text, file, after } }, held, ownId);
        if (draft.attempt) throw reason;
      });
    });
    if (failure) drafts.putBack(roomId, draft);
  }

  // What got no answer may turn up in the room later: then nobody has to send it again.
  const forgetArrived = useEffectEvent(() => {
    const draft = drafts.read(roomId);
    const rest = withoutArrived(draft, messages, ownId);
    if (rest !== draft) drafts.write(roomId, rest);
  });
  useEffect(() => forgetArrived(), [messages]);

  return { send, isSending: isRunning, isSendingFile: isRunning && hasFile };
}
