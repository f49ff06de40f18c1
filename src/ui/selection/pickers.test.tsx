import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { Location } from '@/model/organisation/Location';
import { Skill } from '@/model/organisation/Skill';
import { Team } from '@/model/organisation/Team';
import { LocationPickerBottomSheet } from './LocationPickerBottomSheet';
import { SkillPickerBottomSheet } from './SkillPickerBottomSheet';
import { TeamPickerBottomSheet } from './TeamPickerBottomSheet';

const named = ['Driver', 'Baker', 'Cashier'].map((en) => ({
  _id: en.toLowerCase(),
  names: { en },
}));
const skills = deserialize(Skill, named);
const teams = deserialize(Team, named);
const locations = deserialize(Location, [
  { _id: 'port', locData: { name: 'Old Port' } },
  { _id: 'nameless', locData: {} },
  { _id: 'gare', locData: { name: 'Gare' } },
]);

const choose = jest.fn();
const dismiss = jest.fn();
const names = (role: 'radio' | 'checkbox') =>
  screen.getAllByRole(role).map((row) => row.findAllByType('Text' as never).at(-1)?.props.children);
const press = (name: string) => fireEvent.press(screen.getByText(name));

beforeAll(() => startI18n('en'));
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

it('offers one position, and lists last those that cannot be chosen', () => {
  render(
    <SkillPickerBottomSheet
      visible
      skills={skills}
      selected={skills.slice(0, 1)}
      getIsDisabled={({ _id }) => _id === 'baker'}
      disabledMessage="No clocking"
      valueChanged={choose}
      onDismiss={dismiss}
    />,
  );
  expect(names('radio')).toEqual(['Cashier', 'Driver', 'Baker\nNo clocking']);
  expect(screen.getByRole('radio', { name: /Driver/ })).toBeChecked();
  press('Baker\nNo clocking');
  expect(choose).not.toHaveBeenCalled();
  press('Cashier');
  expect(choose).toHaveBeenCalledWith([skills[2]]);
  expect(dismiss).toHaveBeenCalledTimes(1);
});

it('says so when there is nothing to choose from', () => {
  render(<SkillPickerBottomSheet visible skills={[]} valueChanged={choose} onDismiss={dismiss} />);
  expect(screen.getByText('No results')).toBeVisible();
});

it('keeps ticks while the search hides them, and forgets them with Cancel', () => {
  const picker = (visible: boolean) => (
    <LocationPickerBottomSheet
      multiple
      visible={visible}
      locations={locations}
      valueChanged={choose}
      onDismiss={dismiss}
    />
  );
  const { rerender } = render(picker(true));
  expect(names('checkbox')).toEqual(['Gare', 'Old Port']);
  press('Gare');
  press('Cancel');
  rerender(picker(false));
  act(() => jest.runAllTimers());
  rerender(picker(true));

  press('Old Port');
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'gare');
  act(() => jest.advanceTimersByTime(750));
  expect(names('checkbox')).toEqual(['Gare']);
  press('Select');
  expect(choose.mock.calls).toEqual([[[locations[0]]]]);
});

it('keeps the ticks of teams for the next time, until the choice itself changes', () => {
  const picker = (props: Partial<ComponentProps<typeof TeamPickerBottomSheet>>) => (
    <TeamPickerBottomSheet
      multiple
      visible
      teams={teams}
      valueChanged={choose}
      onDismiss={dismiss}
      {...props}
    />
  );
  const reopen = (selected?: Team[]) => {
    rerender(picker({ visible: false, selected }));
    act(() => jest.runAllTimers());
    rerender(picker({ selected }));
  };
  const { rerender } = render(picker({}));
  press('Baker');
  press('Cancel');
  reopen();
  expect(screen.getByRole('checkbox', { name: /Baker/ })).toBeChecked();
  reopen(teams.slice(0, 1));
  expect(screen.getByRole('checkbox', { name: /Baker/ })).not.toBeChecked();
  expect(screen.getByRole('checkbox', { name: /Driver/ })).toBeChecked();
});
