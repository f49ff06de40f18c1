import { MemberGender } from '@/model/organisation/Member';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { fullNameOf } from '@/model/organisation/personNames';
import { avatarsOf } from '../data/avatars';
import { toE164 } from '../data/logins';
import { mayGiveRoles } from '../data/mayGiveRoles';
import { memberFilesOf } from '../data/memberFiles';
import { showMember } from '../data/sideLists';
import { withIds } from '../data/withIds';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { found, Refusal } from '../frame/Refusal';

const { M, F, X, P } = MemberGender;

/** What people change of themselves; the rest is for those who keep their file. */
const ownFields = new Set(['fName', 'lName', 'email', 'phone', 'gender', 'locale', 'comChannels']);

const notAllowed = {
  en: 'You are not allowed to change this.',
  fr: 'Vous n’avez pas le droit de modifier ceci.',
  es: 'No tiene permiso para cambiar esto.',
};
const wrongPhone = {
  en: 'This is not a phone number.',
  fr: 'Ceci n’est pas un numéro de téléphone.',
  es: 'Esto no es un número de teléfono.',
};

export const members = [
  handle(
    memberEndpoints.get,
    { query: { includeRelationships: 'boolean', includeFutureChanges: 'boolean' } },
    (call) => {
      const { company, params } = call;
      const member = found(company.members.find(({ _id }) => _id === params.memberId));
      const { viewer } = call;
      const { skillIds = [], skillRatings = [] } = member;
      const { futureChanges } = memberFilesOf(call)(member._id);
      return {
        ...showMember(member, viewer),
        ...(viewer.mayKnow(member) && {
          ratingBySkill: Object.fromEntries(skillIds.map((id, at) => [id, skillRatings[at] ?? 0])),
          futureChanges,
          futureTeams: withIds(company.teams, futureChanges?.futureTeams?.memberTeamIds),
        }),
        teams: withIds(company.teams, member.teamIds),
        skills: withIds(company.skills, member.skillIds),
        locations: withIds(company.locations, member.locationIds),
        managedTeams: withIds(company.teams, member.managedTeamIds),
        supervisedTeams: withIds(company.teams, member.supervisedTeamIds),
      };
    },
  ),

  handle(
    memberEndpoints.update,
    {
      body: {
        'code?': 'string',
        'comChannels?': 'number',
        'email?': 'string',
        'fName?': 'string',
        'gender?': oneOf(M, F, X, P),
        'hiringDate?': 'number',
        'hourlyWage?': 'number',
        'isAdmin?': 'boolean',
        'lName?': 'string',
        'locale?': 'string',
        'locationIds?': ['string'],
        'managedTeamIds?': ['string'],
        'maxHoursPerPayPeriod?': 'number',
        'maxHoursPerWeek?': 'number',
        'phone?': 'string',
        'skillIds?': ['string'],
        'supervisedTeamIds?': ['string'],
        'teamIds?': ['string'],
        'typeId?': 'string',
      },
    },
    (call) => {
      const { phone, ...changes } = call.body;
      const { viewer } = call;
      const { isAdmin, managedTeamIds, supervisedTeamIds, ...others } = call.body;
      const member = found(call.company.members.find(({ _id }) => _id === call.params.memberId));
      const names = Object.keys(others);
      const isOwn = member._id === viewer.id && names.every((name) => ownFields.has(name));
      const mayChange = names.length === 0 || isOwn || viewer.keepsFileOf(member);
      if (names.length > 0) found(viewer.findKnown(member._id));
      if (
        !mayChange ||
        !mayGiveRoles(viewer, member, { isAdmin, managedTeamIds, supervisedTeamIds })
      )
        throw new Refusal(403, notAllowed);
      if (phone && !toE164(phone)) throw new Refusal(400, wrongPhone);
      Object.assign(member, changes, phone !== undefined && { phoneE164: toE164(phone) });
      return member;
    },
  ),

  handle(memberEndpoints.resendInvitation, (call) => {
    const member = found(call.viewer.findKnown(call.params.memberId));
    member.joinGroupSentAt = call.world.now();
  }),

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
