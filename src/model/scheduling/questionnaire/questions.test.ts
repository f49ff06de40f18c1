import { deserialize } from '@/core/http/deserialize';
import { Question } from './Question';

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
