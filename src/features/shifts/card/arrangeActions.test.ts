import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { arrangeActions } from './arrangeActions';

const codes = Object.values(EventActionCode);
const actions = (...sequence: (number | undefined)[]) =>
  sequence.map((displaySequence, i) => ({
    code: codes[i] as EventActionCode,
    actionText: String(displaySequence),
    displaySequence,
  }));
const textsOf = (rows: ReturnType<typeof arrangeActions>) =>
  rows.map((row) => row.map(({ actionText }) => actionText).join(' '));

it.each([
  ['none', [], false, []],
  ['two side by side', [2, 1], false, ['1 2']],
  ['two one above the other', [2, 1], true, ['1', '2']],
  ['a single one', [1], true, ['1']],
  ['three', [3, 1, 2], false, ['1', '2 3']],
  ['five, first what has no place', [2, 2, 1, undefined, 4], false, ['undefined 1', '2 2 4']],
])('%s', (_, sequence, vertical, expected) => {
  expect(textsOf(arrangeActions(actions(...sequence), { vertical }))).toEqual(expected);
});

it('leaves a standby shift its own decision', () => {
  const { CANCEL_EVENT, CONFIRM_EVENT, EDIT_EVENT } = EventActionCode;
  const offered = [EDIT_EVENT, CONFIRM_EVENT, CANCEL_EVENT].map((code) => ({
    code,
    actionText: code,
  }));
  expect(textsOf(arrangeActions(offered, { onlyStandby: true }))).toEqual([
    'CONFIRM_EVENT CANCEL_EVENT',
  ]);
});
