import { deserialize } from '@/http/deserialize';
import { Question, QuestionPriority } from './Question';
import {
  questionIdsByPriorityToQuestionIds,
  questionsToQuestionIdsByPriority,
} from './questionPriorities';

it('groups questions by priority in the order in which they come', () => {
  const { MUST_HAVE, NICE_TO_HAVE } = QuestionPriority;
  const ids = questionsToQuestionIdsByPriority([
    { _id: 'a', priority: NICE_TO_HAVE },
    { _id: 'b', priority: MUST_HAVE },
    { _id: 'c', priority: NICE_TO_HAVE },
  ]);
  expect(ids).toEqual({ NICE_TO_HAVE: ['a', 'c'], MUST_HAVE: ['b'] });
  expect(questionIdsByPriorityToQuestionIds(ids)).toEqual(['a', 'c', 'b']);
});

it('knows the first answer that is hoped for', () => {
  const question = (...expected: boolean[]) =>
    deserialize(Question, {
      answerChoices: expected.map((value, index) => ({ _id: String(index), expected: value })),
    });
  expect(question(false, true, true).expectedIdealAnswer).toMatchObject({
    _id: '1',
    priority: 'MUST_HAVE',
  });
  expect(question(false).hasIdealAnswer).toBe(false);
});
