import type { ChatPollAnswer, ChatPollAnswerOption } from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';

export type CountedAnswer = ChatPollAnswerOption & {
  isChosen: boolean;
  count: number;
  /** How much of the bar is filled, from 0 to 1. */
  share: number;
  /** Those who chose it and still belong to the announcement. */
  answerers: ChatRoomMember[];
};

/** What a poll says about each of its answers. */
export const countAnswers = (
  answers: readonly ChatPollAnswerOption[],
  results: readonly ChatPollAnswer[],
  recipients: readonly ChatRoomMember[],
  ownId: string | undefined,
): CountedAnswer[] => {
  const recipientsById = new Map(recipients.map((member) => [member._id, member]));
  return answers.map((answer) => {
    const chosenBy = results.filter(({ answerId }) => answerId === answer._id);
    const count = chosenBy.length;
    return {
      ...answer,
      isChosen: chosenBy.some(({ memberId }) => memberId === ownId),
      count,
      share: recipients.length ? Math.min(count / recipients.length, 1) : 0,
      answerers: chosenBy.flatMap(({ memberId }) => recipientsById.get(memberId) ?? []),
    };
  });
};
