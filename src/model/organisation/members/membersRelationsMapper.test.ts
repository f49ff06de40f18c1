/*
 * Checks how the mapper joins members with records, on two teams and members made from plain JSON.
 */
import { deserialize } from '@/http/deserialize';
import { Member } from '../Member';
import { SimplifiedTeam } from '../Team';
import { membersRelationsMapper } from './membersRelationsMapper';

const teams = deserialize(SimplifiedTeam, [{ _id: 'bar' }, { _id: 'floor' }]);
/**
 * Gives the mapper teams alone, so it must manage without the other lists.
 */
const join = (json: object) => {
  const [member] = membersRelationsMapper.mapMembersWithRelations(
    [deserialize(Member, json)],
    teams,
  );
  return member;
};

it('joins a member with the records of its ids, in their order, and passes over unknown ones', () => {
  const member = join({ teamIds: ['floor', 'gone', 'bar'], managedTeamIds: [], accountId: 'a' });
  // The order is that of `teamIds`, not of `teams`, and "gone" has no record.
  expect(member?.teams.map(({ _id }) => _id)).toEqual(['floor', 'bar']);
  expect(member?.managedTeams).toEqual([]);
  // The member has an account id, but no accounts were given to find it in.
  expect(member?.account).toBeUndefined();
});

it('tells a member without teams from one that manages none', () => {
  const member = join({});
  expect(member?.teams).toEqual([]);
  expect(member?.managedTeams).toBeUndefined();
});
