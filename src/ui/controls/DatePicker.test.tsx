import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { DatePicker } from './DatePicker';
import { TimeTile } from './TimeTile';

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

it('takes the hour that was picked, though the phone has flown to another zone', () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  const onPick = jest.fn();
  const time = DateTime.fromISO('2027-01-15T10:00', { zone: 'America/Toronto' });
  render(<TimeTile title="Start" time={time} onPick={onPick} />);
  fireEvent.press(screen.getByText('Start'));
  const { value, timeZoneName: zone = 'Asia/Tokyo', onValueChange } = open.mock.lastCall![0];
  // As the phone's own picker does.
  const shown = DateTime.fromJSDate(value, { zone });
  expect(shown.hour).toBe(10);
  act(() => onValueChange?.({} as never, shown.set({ hour: 9 }).toJSDate()));
  expect(onPick).toHaveBeenCalledWith(9 * 60);
});
