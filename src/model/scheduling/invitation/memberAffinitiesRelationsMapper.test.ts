import { deserialize } from '@/http/deserialize';
import { GetMemberAffinitiesResponse } from './MemberAffinity';
import { memberAffinitiesRelationsMapper } from './memberAffinitiesRelationsMapper';

it('gives each member what matches the shift, without what the answer does not hold', () => {
  const affinities = memberAffinitiesRelationsMapper.mapGetMemberAffinitiesResult(
    deserialize(GetMemberAffinitiesResponse, {
      affinities: [
        { member: { fName: 'Ann', lName: 'Roy' }, matchingTeamIds: ['b', 'gone', 'a'] },
        { member: { fName: 'Bob', lName: 'Lee' }, matchingSkillIds: [] },
      ],
      teams: [{ _id: 'a' }, { _id: 'b' }],
      skills: [{ _id: 'c' }],
      locations: [],
    }),
  );
  expect(affinities).toMatchObject([
    { member: { fullName: 'Ann Roy' }, matchingTeams: [{ _id: 'b' }, { _id: 'a' }] },
    { member: { fullName: 'Bob Lee' }, matchingTeams: [], matchingSkills: [] },
  ]);
});
