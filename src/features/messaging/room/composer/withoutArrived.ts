import type { PickedFile } from '@/platform/filePicker';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { isSameText } from '@/ui/form/isSameText';
import type { Draft } from './DraftStore';

/** Something that was sent and got no answer. */
export type Attempt = {
  text: string;
  file?: PickedFile;
  /** The newest message at that time, if there was one. */
  after?: string;
};

/** Takes away what stands in the room all the same, among what has come since; else the draft stays. */
export function withoutArrived(
  draft: Draft,
  newestFirst: readonly ChatMessage[],
  ownId: string | undefined,
): Draft {
  const { text, file, attempt } = draft;
  // Whatever was written since stands behind it.
  if (!attempt || !text.startsWith(attempt.text)) return draft;
  const before = newestFirst.findIndex(({ _id }) => _id === attempt.after);
  const since = before < 0 ? newestFirst : newestFirst.slice(0, before);
  const hasArrived = since.some(
    ({ memberId, message, attachmentName }) =>
      memberId === ownId &&
      isSameText(message, attempt.text) &&
      !!attachmentName === !!attempt.file,
  );
  if (!hasArrived) return draft;
  return {
    text: text.slice(attempt.text.length).trimStart(),
    file: file === attempt.file ? undefined : file,
  };
}
