import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { showMember } from '../data/sideLists';
import { Viewer } from '../data/Viewer';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';

const named = <T extends { _id: string }>(records: T[], ids: string[] = []) =>
  records.filter(({ _id }) => ids.includes(_id));

export const members = [
  handle(
    memberEndpoints.get,
    { query: { includeRelationships: 'boolean', includeFutureChanges: 'boolean' } },
    (call) => {
      const { company, params } = call;
      const member = found(company.members.find(({ _id }) => _id === params.memberId));
      return {
        ...showMember(member, new Viewer(call)),
        teams: named(company.teams, member.teamIds),
        skills: named(company.skills, member.skillIds),
        locations: named(company.locations, member.locationIds),
        managedTeams: named(company.teams, member.managedTeamIds),
        supervisedTeams: named(company.teams, member.supervisedTeamIds),
      };
    },
  ),

  handle(
    memberEndpoints.getAvatarUrl,
    { query: { avatarVersion: 'string' } },
    ({ company, params, origin }) => {
      const { fName, lName } = found(company.members.find(({ _id }) => _id === params.memberId));
      return `${origin}/pictures/${encodeURIComponent(`${fName} ${lName}`)}`;
    },
  ),
];
