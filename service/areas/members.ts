import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { fullNameOf } from '@/model/organisation/personNames';
import { avatarsOf } from '../data/avatars';
import { showMember } from '../data/sideLists';
import { Viewer } from '../data/Viewer';
import { withIds } from '../data/withIds';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { found, Refusal } from '../frame/Refusal';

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
    ({ world, company, params, origin }) => {
      const member = found(company.members.find(({ _id }) => _id === params.memberId));
      return avatarsOf(world).get(member._id) ?? pictureUrl(origin, fullNameOf(member));
    },
  ),

  handle(
    memberEndpoints.uploadAvatar,
    { body: 'unknown' },
    async ({ world, company, params, body }) => {
      const member = found(company.members.find(({ _id }) => _id === params.memberId));
      const picture = body.get('file');
      if (!(picture instanceof Blob)) throw new Refusal(400, 'The form has no file');
      const data = Buffer.from(await picture.arrayBuffer()).toString('base64');
      avatarsOf(world).set(member._id, `data:${picture.type};base64,${data}`);
      member.avatarVersion = String(Number(member.avatarVersion ?? 0) + 1);
    },
  ),
];
