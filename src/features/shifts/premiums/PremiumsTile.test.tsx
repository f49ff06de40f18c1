import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { choosePremiums } from '@/model/scheduling/premium/choosePremiums';
import { ApplicablePremium } from '@/model/scheduling/premium/Premium';
import { FormField } from '@/ui/form/FormField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { PremiumsTile } from './PremiumsTile';

const offered = ['Night', 'Sunday'].map((en) =>
  deserialize(ApplicablePremium, {
    _id: en,
    names: { en },
    locked: en === 'Night',
    selected: en === 'Night',
  }),
);
const read = { isLoading: false, error: null, refresh: async () => undefined };

function Shift({ canEditFinance = true, isKnown = true }) {
  const form = useForm({ initialValues: { decided: {} }, onSubmit: () => undefined });
  const decided = useFormValue(form, 'decided');
  const choices = choosePremiums({ stored: [], offered: offered.slice(isKnown ? 0 : 1), decided });
  return (
    <FormField form={form} name="decided">
      <PremiumsTile premiums={{ choices, read }} canEditFinance={canEditFinance} />
    </FormField>
  );
}

beforeAll(() => startI18n('en'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const open = () => {
  act(() => jest.runAllTimers());
  fireEvent.press(screen.getByRole('button', { name: /Shift Premiums/ }));
};
const row = (name: string) => screen.getByRole('checkbox', { name });

it.each([true, false])('lets locked premiums be changed by who may: %s', (canEditFinance) => {
  render(<Shift canEditFinance={canEditFinance} />);
  open();
  for (const name of ['Night', 'Sunday']) fireEvent.press(row(name));
  fireEvent.press(screen.getByText('Select'));
  open();
  expect(row('Sunday')).toBeChecked();
  const locked = expect(row('Night'));
  if (canEditFinance) locked.not.toBeChecked();
  else locked.toBeChecked();
});

it('keeps ticks after a press beside the sheet, and forgets them with "Cancel"', () => {
  render(<Shift />);
  open();
  fireEvent.press(row('Sunday'));
  act(() => void screen.UNSAFE_getByType(BottomSheet).props.onDismiss?.());
  open();
  expect(row('Sunday')).toBeChecked();
  fireEvent.press(screen.getByText('Cancel'));
  open();
  expect(row('Sunday')).not.toBeChecked();
});

it('takes no premium away that is proposed while the list is open', () => {
  const { rerender } = render(<Shift isKnown={false} />);
  open();
  fireEvent.press(row('Sunday'));
  rerender(<Shift />);
  expect(row('Night')).toBeChecked();
  fireEvent.press(screen.getByText('Select'));
  open();
  for (const name of ['Night', 'Sunday']) expect(row(name)).toBeChecked();
});
