import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';

/** Something that was sent and got no answer. */
export type Attempt = {
  text: string;
  hasFile: boolean;
  /** The newest message at that time, if there was one. */
  after?: string;
};

/** Whether it stands in the room all the same, among what has come since. */
export function isDelivered(
  { text, hasFile, after }: Attempt,
  newestFirst: readonly ChatMessage[],
  ownId: string | undefined,
): boolean {
  const before = newestFirst.findIndex(({ _id }) => _id === after);
  const since = before < 0 ? newestFirst : newestFirst.slice(0, before);
  return since.some(
    ({ memberId, message = '', attachmentName }) =>
      memberId === ownId && message === text && !!attachmentName === hasFile,
  );
}
