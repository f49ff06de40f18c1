import { Member } from '@/model/organisation/Member';
import { groupByRole } from './groupByRole';

const create = (lName: string, role: Partial<Member>) =>
  Object.assign(new Member(), { lName, isAdmin: false }, role);

test('lists everybody under each role that they hold, by last names', () => {
  const members = [
    create('Zola', { accountId: 'owner', isAdmin: true }),
    create('Roy', { supervisedTeamIds: ['cafe'], managedTeamIds: [] }),
    create('Émond', { isAdmin: true, managedTeamIds: ['cafe'] }),
    create('Fortin', { managedTeamIds: ['bakery'], supervisedTeamIds: ['cafe'] }),
  ];
  const namesOf = (ownersAccountId?: string) =>
    groupByRole(members, ownersAccountId, 'fr').map((section) => [
      section.type,
      ...section.members.map(({ lName }) => lName),
    ]);
  const others = [
    ['admin', 'Émond', 'Zola'],
    ['supervisor', 'Fortin', 'Roy'],
    ['manager', 'Émond', 'Fortin'],
  ];
  expect(namesOf('owner')).toEqual([['owner', 'Zola'], ...others]);
  expect(namesOf()).toEqual([['owner'], ...others]);
});
