import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { startI18n } from '@/i18n/i18n';
import { Location } from '@/model/organisation/Location';
import { Member } from '@/model/organisation/Member';
import { Skill } from '@/model/organisation/Skill';
import { Team } from '@/model/organisation/Team';
import { NOBODY, type TSLSelection } from './tslEntities';
import { TSLSelector } from './TSLSelector';

const lists = {
  members: deserialize(Member, [
    { _id: 'm1', fName: 'Zoé', lName: 'Adam' },
    { _id: 'm2', fName: 'Ana', lName: 'Barnes' },
    { _id: 'm3', fName: 'Ben', lName: 'Cole' },
    { _id: 'm4', fName: 'Mia', lName: 'Diaz', code: '0412' },
  ]),
  teams: deserialize(Team, [
    { _id: 't1', names: { en: 'Night', fr: 'Nuit' } },
    { _id: 't2', names: { en: 'Ana’s bar' } },
  ]),
  skills: deserialize(Skill, [{ _id: 's1', names: { en: 'Baker' } }]),
  locations: deserialize(Location, [{ _id: 'l1', locData: { name: 'Old Port', code: '12' } }]),
};

/** What was chosen, one change after the other. */
const reports: TSLSelection[] = [];
const report = () => reports.at(-1);

function Selector({ chosen }: { chosen: Partial<TSLSelection> }) {
  const [selection, setSelection] = useState({ ...NOBODY, ...chosen });
  const change = (next: TSLSelection) => {
    reports.push(next);
    setSelection(next);
  };
  return (
    <QueryClientProvider client={queryClient}>
      <TSLSelector {...lists} selection={selection} onChangeSelection={change} hideTeams />
    </QueryClientProvider>
  );
}
const open = (chosen: Partial<TSLSelection> = {}) => render(<Selector chosen={chosen} />);
const input = () => screen.getByLabelText('Send to:');
const box = (name: string | RegExp) => screen.getByRole('checkbox', { name });
const pressBackspace = () => fireEvent(input(), 'keyPress', { nativeEvent: { key: 'Backspace' } });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeAll(() => startI18n('en'));
beforeEach(() => {
  jest.useFakeTimers();
  reports.length = 0;
});
afterEach(() => jest.useRealTimers());

it('reports the whole selection after every change', () => {
  open({ selectedTeamIds: ['t1'] });
  fireEvent.press(box(/Mia Diaz - 0412/));
  fireEvent.press(box(/Ana/));
  fireEvent.press(box(/Mia/));
  expect(reports.map(({ selectedMemberIds }) => selectedMemberIds)).toEqual([
    ['m4'],
    ['m4', 'm2'],
    ['m2'],
  ]);
  expect(report()?.selectedTeamIds).toEqual(['t1']);
});

it('selects all of a kind and none, and says which of it is the case', () => {
  open({ selectedMemberIds: ['m2'] });
  expect(box('All employees')).toBePartiallyChecked();
  fireEvent.press(box('All employees'));
  expect(report()?.selectedMemberIds).toEqual(['m1', 'm2', 'm3', 'm4']);
  expect(box('All employees')).toBeChecked();
  fireEvent.press(box('All employees'));
  expect(report()?.selectedMemberIds).toEqual([]);
});

it('names up to three of a kind, counts more, and takes back the last with Backspace', () => {
  open({ selectedMemberIds: ['m1', 'm2', 'm3'], selectedLocationIds: ['l1', 'gone'] });
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Remove: Zoé Adam',
    'Remove: Ana Barnes',
    'Remove: Ben Cole',
    'Remove: Old Port',
  ]);
  pressBackspace();
  expect(reports).toEqual([]);

  fireEvent.press(screen.getByLabelText('Remove: Old Port'));
  fireEvent.press(box(/Mia/));
  expect(screen.getByText('4 Employees')).toBeVisible();
});

it('clears a counted kind with one Backspace, unless there is text to delete', () => {
  open({ selectedTeamIds: ['t1'], selectedLocationIds: ['a', 'b', 'c', 'd'] });
  fireEvent.changeText(input(), 'x');
  pressBackspace();
  expect(reports).toEqual([]);
  fireEvent.changeText(input(), '');
  pressBackspace();
  expect(report()).toMatchObject({ selectedTeamIds: ['t1'], selectedLocationIds: [] });
});

it('finds every kind in any language once nobody types, and chooses with one press', () => {
  open();
  fireEvent.changeText(input(), 'a');
  wait(500);
  fireEvent.changeText(input(), 'ana');
  wait(749);
  expect(box('All employees')).toBeVisible();
  wait(1);
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual([
    'Employee',
    'Team',
  ]);

  fireEvent.changeText(input(), 'nuit');
  wait(750);
  fireEvent.press(box('Night'));
  wait(0);
  expect(report()?.selectedTeamIds).toEqual(['t1']);
  expect(input().props.value).toBe('');
  expect(box('All employees')).toBeVisible();

  // What is typed next never brings the former matches back.
  fireEvent.changeText(input(), 'nobody');
  wait(2000);
  expect(box('All employees')).toBeVisible();
});
