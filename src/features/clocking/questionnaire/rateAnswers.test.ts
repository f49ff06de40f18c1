import { CustomFormAnswerType, type CustomFormQuestion } from './endpoints';
import { createAnswers, rateAnswers } from './rateAnswers';

/** Choices with a star are expected. */
const question = (_id: string, choices: string, answerType = CustomFormAnswerType.BOOLEAN) =>
  ({
    _id,
    answerType,
    metaAnswers: choices
      .split(' ')
      .map((choice) => ({ _id: choice.replace('*', ''), expected: choice.endsWith('*') })),
  }) as CustomFormQuestion;
const other = 'CHOICE' as CustomFormAnswerType;

it.each([
  ['a wrong answer', question('q', 'yes* no'), 'no', { valid: false, answer: 'no' }],
  ['the last of two expected ones', question('q', 'a* b*'), 'b', { valid: true, answer: 'b' }],
  ['the first of two expected ones', question('q', 'a* b*'), 'a', { valid: false, answer: 'a' }],
  ['what nobody expects', question('q', 'yes no'), 'no', { valid: true, answer: 'no' }],
  ['no yes and no no', question('q', 'yes* no'), undefined, { valid: false, answer: null }],
  ['no choice', question('q', 'a b', other), undefined, { valid: true }],
])('sends %s', (_, asked, answer, expected) => {
  const form = { questions: [asked] };
  const answers = { ...createAnswers(form), ...(answer && { q: answer }) };
  expect(JSON.parse(JSON.stringify(rateAnswers(form, answers)))).toEqual([
    { questionId: 'q', ...expected },
  ]);
});
