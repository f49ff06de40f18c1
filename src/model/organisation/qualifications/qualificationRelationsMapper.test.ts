/*
 * Checks how qualifications are joined with the records they name, and when one that a member
 * holds counts as expired. The records are made with `deserialize`, so they are real instances
 * with their getters.
 */
import { deserialize } from '@/http/deserialize';
import { Member } from '../Member';
import { Qualification, QualificationCategory } from '../Qualification';
import { Team } from '../Team';
import { MemberQualification } from './MemberQualification';
import { qualificationRelationsMapper } from './qualificationRelationsMapper';

/**
 * Team 'x' has no record below, and it stands first so that a dropped place would show.
 */
const firstAid = deserialize(Qualification, { _id: 'aid', categoryId: 'c', teamIds: ['x', 't'] });

it('keeps a place for every team and finds who holds the qualification', () => {
  const [joined] = qualificationRelationsMapper.mapQualificationsWithRelations([firstAid], {
    teams: deserialize(Team, [{ _id: 't' }]),
    categories: deserialize(QualificationCategory, [{ _id: 'c' }]),
    members: deserialize(Member, [
      { _id: 'a', qualifications: [{ _id: 'aid' }] },
      { _id: 'b' },
      { _id: 'd', qualifications: [{ _id: 'other' }, { _id: 'aid' }] },
    ]),
  });
  expect(joined?.teams.map((team) => team?._id)).toEqual([undefined, 't']);
  // 'b' has no list of qualifications at all, and 'd' holds this one only as its second.
  expect(joined?.members.map(({ _id }) => _id)).toEqual(['a', 'd']);
  expect(joined?.category?._id).toBe('c');
});

it.each([
  ['without an end', undefined, false],
  ['with an open end', 0, false],
  ['that ended a second ago', Date.now() - 1000, true],
  ['that ends in an hour', Date.now() + 3_600_000, false],
])('a qualification %s is judged by its end', (_, toDate, expected) => {
  // Neither undefined nor 0 is an end, so both mean not expired.
  expect(deserialize(MemberQualification, { toDate }).isExpired).toBe(expected);
});
