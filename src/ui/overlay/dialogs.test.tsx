import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { useDialogsContext } from '@/http/DialogsContext';
import { startI18n } from '@/i18n/i18n';
import { Dialog } from './Dialog';
import { DialogsProvider } from './DialogsProvider';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const action = jest.fn();

const start = () => renderHook(useDialogsContext, { wrapper: DialogsProvider }).result.current;

beforeAll(() => startI18n('en'));
beforeEach(() => action.mockClear());

it('waits for the note it needs, and tells of the check box before the answer', () => {
  const answers: unknown[] = [];
  const dialog = (visible: boolean) => (
    <Dialog
      visible={visible}
      hasNote
      noteOptional={false}
      skipModal={false}
      primaryActionText="Send"
      handleSkipModal={(checked) => answers.push(checked)}
      confirmAction={(note) => answers.push(note)}
    />
  );
  render(dialog(true));
  press('Send');
  fireEvent.changeText(screen.getByLabelText('Note'), ' ');
  fireEvent.press(screen.getByRole('checkbox'));
  press('Send');
  expect(answers).toEqual([true, ' ']);

  screen.rerender(dialog(false));
  screen.rerender(dialog(true));
  expect(screen.getByLabelText('Note').props.value).toBe('');
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

it('keeps the note as it is being sent, but nobody who waits in vain', () => {
  jest.useFakeTimers();
  const dialog = (isBusy: boolean) => <Dialog visible hasNote isBusy={isBusy} onDismiss={action} />;
  render(dialog(true));
  expect(screen.getByLabelText(/^Note/)).toHaveProp('editable', false);
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(action).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(10_000));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(action).toHaveBeenCalledTimes(1);
  screen.rerender(dialog(false));
  expect(screen.getByLabelText(/^Note/)).not.toHaveProp('editable', false);
  screen.rerender(dialog(true));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(action).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('shows an alert without any options', () => {
  const dialogs = start();
  act(() => void dialogs.alert());
  expect(screen.getByRole('heading')).toHaveTextContent('Alert');
  press('OK');
  expect(screen.queryByText('Alert')).toBeNull();
});

it('keeps the question that an answer leads to', () => {
  const dialogs = start();
  act(() => dialogs.confirm(() => dialogs.confirm(action, { title: 'Really?' })));
  press('OK');
  expect(screen.getByText('Really?')).toBeOnTheScreen();
  press('OK');
  expect(action).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Really?')).toBeNull();
});

it.each([
  ['the second button', () => press('Cancel')],
  ['the back button', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')],
  [
    'a press beside it',
    () => fireEvent(screen.getByTestId('backdrop', hidden), 'responderRelease'),
  ],
])('takes %s for a no', (_, dismiss) => {
  const dialogs = start();
  act(() => dialogs.prompt(action, { title: 'Refuse?' }));
  dismiss();
  expect(screen.queryByText('Refuse?')).toBeNull();
  expect(action).not.toHaveBeenCalled();
});

const hidden = { includeHiddenElements: true };
