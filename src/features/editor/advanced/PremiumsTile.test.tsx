/*
 * Checks the premiums tile inside a real form: who may change a locked premium, and what becomes
 * of ticks when the sheet is left in different ways.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { FormField } from '@/ui/form/FormField';
import { useForm } from '@/ui/form/useForm';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { PremiumsTile } from './PremiumsTile';

/**
 * Night is locked and Sunday is not, so one pair covers both cases.
 */
const [night, sunday] = ['Night', 'Sunday'].map((en) =>
  deserialize(EventPremium, { _id: en, names: { en }, locked: en === 'Night' }),
) as [EventPremium, EventPremium];

/**
 * Starts with Night ticked, so pressing it tries to remove a locked premium.
 */
function Shift({ canEditFinance = true }) {
  const form = useForm({ initialValues: { premiums: [night] }, onSubmit: () => undefined });
  return (
    <FormField form={form} name="premiums">
      <PremiumsTile premiumOptions={[night, sunday]} canEditFinance={canEditFinance} />
    </FormField>
  );
}

beforeAll(() => startI18n('en'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([true, false])('lets locked premiums be changed by who may: %s', (canEditFinance) => {
  render(<Shift canEditFinance={canEditFinance} />);
  act(() => jest.runAllTimers());
  fireEvent.press(screen.getByRole('button', { name: /Shift Premiums/ }));
  // Both rows are pressed in both runs. Sunday must end up ticked either way, which proves that
  // the presses arrive.
  for (const name of ['Night', 'Sunday']) fireEvent.press(screen.getByRole('checkbox', { name }));
  expect(screen.getByRole('checkbox', { name: 'Sunday' })).toBeChecked();
  const locked = expect(screen.getByRole('checkbox', { name: 'Night' }));
  if (canEditFinance) locked.not.toBeChecked();
  else locked.toBeChecked();
});

it('keeps ticks after a press beside the sheet, and forgets them with "Cancel"', () => {
  render(<Shift />);
  const open = () => {
    act(() => jest.runAllTimers());
    fireEvent.press(screen.getByRole('button', { name: /Shift Premiums/ }));
  };
  const row = () => screen.getByRole('checkbox', { name: 'Sunday' });
  open();
  fireEvent.press(row());
  // Calls the handler of the sheet directly, in place of a press beside it.
  act(() => void screen.UNSAFE_getByType(BottomSheet).props.onDismiss?.());
  open();
  expect(row()).toBeChecked();
  // Going back to unticked also shows that the dismissal before had not put Sunday into the form.
  fireEvent.press(screen.getByText('Cancel'));
  open();
  expect(row()).not.toBeChecked();
});
