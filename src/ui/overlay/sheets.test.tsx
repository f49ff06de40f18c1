import Sheet from '@gorhom/bottom-sheet';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startI18n } from '@/i18n/i18n';
import { ActionSheetProvider } from './ActionSheetProvider';
import { AppModal } from './AppModal';
import { BottomSheet } from './BottomSheet';
import { ChoiceSheet } from './ChoiceSheet';
import { useActionSheet } from './useActionSheet';

beforeAll(() => startI18n('en'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('finds an option without its accents, closes on a press, and opens with the same search', () => {
  const calls: string[] = [];
  const sheet = (visible: boolean) => (
    <ChoiceSheet
      visible={visible}
      searchable
      options={['Day', 'Éloïse', 'Night']}
      label={(option) => option}
      isMarked={(option) => option === 'Day'}
      onChoose={(option) => calls.push(option)}
      onDismiss={() => calls.push('closed')}
    />
  );
  const { rerender } = render(sheet(true));
  expect(screen.getByRole('radio', { name: 'Day' })).toBeChecked();
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'eloi');
  act(() => jest.advanceTimersByTime(750));
  fireEvent.press(screen.getByRole('radio'));
  expect(calls).toEqual(['Éloïse', 'closed']);
  rerender(sheet(false));
  act(() => jest.runAllTimers());
  rerender(sheet(true));
  expect(screen.getByDisplayValue('eloi')).toBeOnTheScreen();
  expect(screen.getAllByRole('radio')).toHaveLength(1);
});

it('comes back after it was dragged away, unless its owner hides it', () => {
  const open = jest.spyOn(Sheet.prototype, 'snapToIndex');
  const onDismiss = jest.fn();
  render(
    <BottomSheet visible onDismiss={onDismiss}>
      {null}
    </BottomSheet>,
  );
  open.mockClear();
  act(() => {
    screen.UNSAFE_getByType(Sheet).props.onClose?.();
  });
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledWith(0);
});

it('is not seen beneath a dialog, but beneath the form that asks for one of its values', () => {
  const above = (kind: 'dialog' | 'form', isVisible: boolean) => (
    <>
      <BottomSheet visible>
        <Text>Shift</Text>
      </BottomSheet>
      <AppModal {...{ kind, isVisible }}>{null}</AppModal>
    </>
  );
  const { rerender } = render(above('dialog', true));
  expect(screen.getByText('Shift')).not.toBeVisible();
  rerender(above('dialog', false));
  expect(screen.getByText('Shift')).toBeVisible();
  rerender(above('form', true));
  expect(screen.getByText('Shift')).toBeVisible();
});

it('runs what was chosen, which may offer the next options', () => {
  const done = jest.fn();
  const { result } = renderHook(useActionSheet, { wrapper: ActionSheetProvider });
  const { showActionSheet } = result.current;
  const next = () => showActionSheet({ options: [{ text: 'Delete', handler: done }] });
  act(() => showActionSheet({ options: [{ text: 'More', handler: next }] }));
  fireEvent.press(screen.getByText('More'));
  expect(done).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Delete'));
  expect(done).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Delete')).toBeNull();
});
