import { QuestionPriority } from './Question';

/** The order in which the priorities are shown. */
export const questionPriorities = [QuestionPriority.MUST_HAVE, QuestionPriority.NICE_TO_HAVE];

export type QuestionIdsByPriority = Partial<Record<QuestionPriority, string[]>>;

export const emptyQuestionIdsByPriority: QuestionIdsByPriority = {
  [QuestionPriority.MUST_HAVE]: [],
  [QuestionPriority.NICE_TO_HAVE]: [],
};

/** A priority without questions has no entry; the others follow the first question of each. */
export function questionsToQuestionIdsByPriority(
  questions: readonly { _id: string; priority: QuestionPriority }[],
): QuestionIdsByPriority {
  const ids: QuestionIdsByPriority = {};
  for (const { _id, priority } of questions) (ids[priority] ??= []).push(_id);
  return ids;
}

export const questionIdsByPriorityToQuestionIds = (ids: QuestionIdsByPriority): string[] =>
  Object.values(ids).flat();
