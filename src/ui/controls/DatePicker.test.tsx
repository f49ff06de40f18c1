import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import { DatePicker } from './DatePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

it('leaves what is being chosen alone while the screen behind is drawn anew', () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  const [before, after] = [jest.fn(), jest.fn()];
  const picker = (onConfirm: (date: Date) => void) => (
    <DatePicker mode="time" isVisible onConfirm={onConfirm} onCancel={jest.fn()} />
  );
  render(picker(before)).rerender(picker(after));
  expect(open).toHaveBeenCalledTimes(1);

  const chosen = new Date();
  open.mock.lastCall?.[0].onValueChange?.({} as never, chosen);
  expect(before).not.toHaveBeenCalled();
  expect(after).toHaveBeenCalledWith(chosen);
});
