import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { fullNameOf } from '@/model/organisation/personNames';
import { showMember } from '../data/sideLists';
import { Viewer } from '../data/Viewer';
import { withIds } from '../data/withIds';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { found } from '../frame/Refusal';

export const members = [
  handle(
    memberEndpoints.get,
    { query: { includeRelationships: 'boolean', includeFutureChanges: 'boolean' } },
    (call) => {
      const { company, params } = call;
      const member = found(company.members.find(({ _id }) => _id === params.memberId));
      return {
        ...showMember(member, new Viewer(call)),
        teams: withIds(company.teams, member.teamIds),
        skills: withIds(company.skills, member.skillIds),
        locations: withIds(company.locations, member.locationIds),
        managedTeams: withIds(company.teams, member.managedTeamIds),
        supervisedTeams: withIds(company.teams, member.supervisedTeamIds),
      };
    },
  ),

  handle(
    memberEndpoints.getAvatarUrl,
    { query: { avatarVersion: 'string' } },
    ({ company, params, origin }) => {
      const member = found(company.members.find(({ _id }) => _id === params.memberId));
      return pictureUrl(origin, fullNameOf(member));
    },
  ),
];
