import { CustomFormAnswerType, type CustomForm, type CustomFormAnswer } from './endpoints';

/** The chosen choice of each question. */
export type Answers = Record<string, string | null | undefined>;

/** A yes or no that is missing is sent as such, anything else is left out. */
export const createAnswers = ({ questions }: Pick<CustomForm, 'questions'>): Answers =>
  Object.fromEntries(
    questions
      .filter(({ answerType }) => answerType === CustomFormAnswerType.BOOLEAN)
      .map(({ _id }) => [_id, null]),
  );

/** The answers as they are sent, in the order of the questions. */
export const rateAnswers = (
  { questions }: Pick<CustomForm, 'questions'>,
  answers: Answers,
): CustomFormAnswer[] =>
  questions.map(({ _id: questionId, metaAnswers }) => {
    const answer = answers[questionId];
    const expected = metaAnswers.findLast((choice) => choice.expected);
    return { questionId, valid: !expected || expected._id === answer, answer };
  });
