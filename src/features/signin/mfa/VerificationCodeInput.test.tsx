/*
 * Checks how the boxes share one value: each case starts from a code, acts on one box and compares
 * what all six then show. The events imitate several kinds of keyboard, among them those that name
 * no key.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { startI18n } from '@/i18n/i18n';
import { VerificationCodeInput } from './VerificationCodeInput';

beforeAll(() => startI18n('en'));

/**
 * Holds the value as a parent would; the boxes keep nothing themselves, so without it no change
 * would show.
 */
function Form({ code }: { code: string }) {
  const [value, setValue] = useState(code);
  return <VerificationCodeInput value={value} valueLength={6} onChange={setValue} />;
}

const boxAt = (box: number) => screen.getByLabelText(`Code ${box + 1}`);
const code = () => [0, 1, 2, 3, 4, 5].map((box) => boxAt(box).props.value || '_').join('');

const type = (text: string) => (box: number) => fireEvent.changeText(boxAt(box), text);

/** Phones name the key first and then tell of the box that it has emptied. */
function erase(box: number) {
  // Read before the key press, which already changes the boxes: after erasing in box 2 of 123456,
  // that box shows 4.
  const wasFilled = boxAt(box).props.value !== '';
  fireEvent(boxAt(box), 'keyPress', {
    nativeEvent: { key: 'Backspace' },
    preventDefault: () => undefined,
  });
  // The component has to ignore this second event, or one Backspace would take two digits and turn
  // 123456 into 1256__.
  if (wasFilled) fireEvent.changeText(boxAt(box), '');
}

/** Some keyboards only tell of the empty box. */
const empty = type('');

it.each([
  ['a digit', '12', 2, type('3'), '123___'],
  ['a digit behind empty boxes', '12', 5, type('3'), '123___'],
  ['a digit behind the one in its box', '123456', 1, type('29'), '193456'],
  ['a digit before the one in its box', '123456', 1, type('92'), '193456'],
  ['a few pasted digits', '123456', 1, type('789'), '178956'],
  ['a pasted code', '', 3, type('654321'), '654321'],
  ['a code pasted in groups', '', 0, type('123 456'), '123456'],
  ['a code pasted behind a digit', '123456', 0, type('1654321'), '654321'],
  ['a code pasted before a digit', '123456', 0, type('6543211'), '654321'],
  ['Backspace', '123456', 2, erase, '12456_'],
  ['Backspace in an empty box', '12', 2, erase, '12____'],
  ['an emptied box', '123456', 2, empty, '12456_'],
])('takes %s', (_, before, box, act, after) => {
  render(<Form code={before} />);
  act(box);
  expect(code()).toBe(after);
});
