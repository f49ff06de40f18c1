import { deserialize } from '@/http/deserialize';
import { Division, Team } from '@/model/organisation/Team';
import { groupTeams, toggleSection } from './divisionTeams';
import { statusOfItems } from './selectedIds';

const teams = deserialize(
  Team,
  Object.entries({
    bar: 'south',
    bakery: 'south',
    kitchen: 'north',
    temps: undefined,
    old: 'gone',
  }).map(([_id, divisionId]) => ({ _id, divisionId, names: { en: _id } })),
);
const divisions = deserialize(Division, [
  { _id: 'north', names: { en: 'North' } },
  { _id: 'south', names: { en: 'South' } },
]);
const nameOf = (record: Team | Division) => record.getLocalizedName('en');
const group = (searched: string, of = divisions) =>
  groupTeams(teams, of, searched, nameOf).map(({ division, data }) => [
    division?._id,
    ...data.map(({ _id }) => _id),
  ]);

it('lists teams under the divisions that are there', () => {
  expect(group('')).toEqual([
    ['north', 'kitchen'],
    ['south', 'bar', 'bakery'],
    [undefined, 'temps'],
  ]);
  expect(group('ba')).toEqual([['south', 'bar', 'bakery']]);
  expect(group('k', [])).toEqual([[undefined, 'bakery', 'kitchen']]);
});

it.each([
  { searched: '', before: [], status: 'unchecked', after: ['bar', 'bakery'] },
  { searched: '', before: ['bar'], status: 'indeterminate', after: [] },
  {
    searched: 'bar',
    before: ['bar', 'temps', 'bakery', '?'],
    status: 'checked',
    after: ['temps'],
  },
  { searched: 'bar', before: ['bakery'], status: 'unchecked', after: ['bakery', 'bar'] },
])('with $before of "$searched" a division is $status, then $after', (row) => {
  const south = groupTeams(teams, divisions, row.searched, nameOf).find(
    ({ division }) => division?._id === 'south',
  );
  if (!south) throw new Error('There is no such division');
  expect(statusOfItems(south.data, row.before)).toBe(row.status);
  expect(toggleSection(south, row.before, teams)).toEqual(row.after);
});
