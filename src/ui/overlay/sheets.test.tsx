import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { startI18n } from '@/i18n/i18n';
import { ActionSheetProvider } from './ActionSheetProvider';
import { BottomSheet } from './BottomSheet';
import { ChoiceSheet } from './ChoiceSheet';
import { useActionSheet } from './useActionSheet';

beforeAll(() => startI18n('en'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('finds an option without its accents, and closes on a press', () => {
  const calls: string[] = [];
  render(
    <ChoiceSheet
      visible
      searchable
      options={['Day', 'Éloïse', 'Night']}
      label={(option) => option}
      isMarked={(option) => option === 'Day'}
      onChoose={(option) => calls.push(option)}
      onDismiss={() => calls.push('closed')}
    />,
  );
  expect(screen.getByRole('radio', { name: 'Day' })).toBeChecked();
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'eloi');
  act(() => jest.advanceTimersByTime(750));
  fireEvent.press(screen.getByRole('radio'));
  expect(calls).toEqual(['Éloïse', 'closed']);
});

it.each([
  { way: 60, time: 400, closes: 0 },
  { way: 60, time: 60, closes: 1 },
  { way: 200, time: 2000, closes: 1 },
])('dragged by $way in $time ms, closes $closes times', async ({ way, time, closes }) => {
  const onDismiss = jest.fn();
  render(
    <BottomSheet visible title="Note" onDismiss={onDismiss}>
      {null}
    </BottomSheet>,
  );
  const head = screen.getByText('Note');
  await act(async () => {
    fireEvent(head, 'layout', { nativeEvent: { layout: { height: 300 } } });
  });
  const touch = (name: string, pageY: number, timestamp: number) =>
    fireEvent(head, name, { nativeEvent: { pageY, timestamp } });
  touch('responderGrant', 500, 0);
  touch('responderMove', 500 + way, time);
  touch('responderRelease', 500 + way, time);
  act(() => jest.advanceTimersByTime(1000));
  expect(onDismiss).toHaveBeenCalledTimes(closes);
});

it('runs what was chosen, which may offer the next options', () => {
  const done = jest.fn();
  const { result } = renderHook(useActionSheet, { wrapper: ActionSheetProvider });
  const { showActionSheet } = result.current;
  const next = () => showActionSheet({ options: [{ text: 'Delete', handler: done }] });
  act(() =>
    showActionSheet({
      options: [
        { text: 'Archive', disabled: true, handler: done },
        { text: 'More', handler: next },
      ],
    }),
  );
  fireEvent.press(screen.getByText('Archive'));
  fireEvent.press(screen.getByText('More'));
  expect(done).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Delete'));
  expect(done).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Delete')).toBeNull();
});
