import { fireEvent, render, screen } from '@testing-library/react-native';
import { startI18n } from '@/i18n/i18n';
import { MemberRecordsSheet } from './MemberRecordsSheet';

beforeAll(() => startI18n('en'));

it('keeps what somebody has though the list tells of it only while the sheet is open', () => {
  const save = jest.fn();
  const sheet = (...ids: string[]) => (
    <MemberRecordsSheet
      visible
      title="Positions"
      items={ids.map((_id) => ({ _id }))}
      label={({ _id }) => _id}
      read={{ data: ids, error: null, refresh: jest.fn() }}
      initialValue={['Baker', 'New']}
      isBusy={false}
      onEditValue={save}
      onDismiss={jest.fn()}
    />
  );
  const { rerender } = render(sheet('Baker', 'Driver'));
  rerender(sheet('Baker', 'Driver', 'New'));
  fireEvent.press(screen.getByText('Driver'));
  fireEvent.press(screen.getByText('Save'));
  expect(save).toHaveBeenCalledWith(['Baker', 'New', 'Driver']);
});
