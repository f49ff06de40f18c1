import type { Json } from '@/http/Json';
import { organisationEndpoints } from '@/model/organisation/endpoints';
import { EntityStatus } from '@/model/organisation/EntityStatus';
import { makeSearchable } from '@/model/collections/makeSearchable';
import type { Member } from '@/model/organisation/Member';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { GetAllMembersRequest } from '@/model/organisation/members/memberLists';
import { showMember } from '../data/sideLists';
import { withIds } from '../data/withIds';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found } from '../frame/Refusal';

const order = new Intl.Collator('en');
const lastNameFirst = ({ lName, fName }: Json<Member>) => `${lName} ${fName}`;

const sharesOne = (wanted: string[] | undefined, ids: string[] = []) =>
  !wanted || wanted.some((id) => ids.includes(id));

/** Without any role in the request, everybody is meant. */
function hasRole(member: Json<Member>, request: GetAllMembersRequest): boolean {
  const { includeAdmins, includeManagers, includeSupervisors, includeEmployees } = request;
  if ([includeAdmins, includeManagers, includeSupervisors, includeEmployees].every((x) => !x))
    return true;
  if (member.isAdmin) return !!includeAdmins;
  if (member.managedTeamIds?.length) return !!includeManagers;
  return !!includeEmployees || (!!includeSupervisors && !!member.supervisedTeamIds?.length);
}

function isWanted(member: Json<Member>, request: GetAllMembersRequest, search: string): boolean {
  const { status, forMemberIds, forTeamIds, forSkillIds, forLocationIds } = request;
  return (
    hasRole(member, request) &&
    (!status || member.status === status) &&
    sharesOne(forMemberIds, [member._id]) &&
    sharesOne(forTeamIds, member.teamIds) &&
    sharesOne(forSkillIds, member.skillIds) &&
    sharesOne(forLocationIds, member.locationIds) &&
    makeSearchable(`${member.fName} ${lastNameFirst(member)} ${member.code ?? ''}`).includes(search)
  );
}

/** What the light form of a member keeps. */
const simplify = (member: Json<Member>): Json<Member> => ({
  _id: member._id,
  groupId: member.groupId,
  accountId: member.accountId,
  fName: member.fName,
  lName: member.lName,
  code: member.code,
  typeId: member.typeId,
  avatarVersion: member.avatarVersion,
  status: member.status,
  isAdmin: member.isAdmin,
  teamIds: member.teamIds,
  managedTeamIds: member.managedTeamIds,
  supervisedTeamIds: member.supervisedTeamIds,
});

/** The lists that people choose from. */
export const organisation = [
  handle(organisationEndpoints.getTeams, ({ company }) => company.teams),
  handle(organisationEndpoints.getDivisions, ({ company }) => company.divisions),
  handle(organisationEndpoints.getSkills, ({ company }) => company.skills),
  handle(organisationEndpoints.getLocations, ({ company }) => company.locations),
  handle(organisationEndpoints.getAllSubLocations, ({ company }) => company.subLocations),
  handle(organisationEndpoints.getSubLocations, ({ company, params }) => {
    const location = found(company.locations.find(({ _id }) => _id === params.locationId));
    return withIds(company.subLocations, location.orderedSubLocationIds);
  }),

  handle(
    memberEndpoints.getAll,
    {
      body: {
        'take?': 'number',
        'skip?': 'number',
        'simplified?': 'boolean',
        'includeEmployees?': 'boolean',
        'includeManagers?': 'boolean',
        'includeSupervisors?': 'boolean',
        'includeAdmins?': 'boolean',
        'includeNonTeamMembers?': 'boolean',
        'includeUnsupervisedMembers?': 'boolean',
        'includeRelationships?': 'boolean',
        'status?': oneOf(...Object.values(EntityStatus)),
        'sort?': { lfNameLowerCase: oneOf(1, -1) },
        'q?': 'string',
        'forMemberIds?': ['string'],
        'forTeamIds?': ['string'],
        'forSkillIds?': ['string'],
        'forLocationIds?': ['string'],
      },
    },
    (call) => {
      const { company, body } = call;
      const { viewer } = call;
      const search = makeSearchable(body.q ?? '');
      const matching = company.members
        .filter((member) => isWanted(member, body, search))
        .sort(
          (a, b) =>
            order.compare(lastNameFirst(a), lastNameFirst(b)) * (body.sort?.lfNameLowerCase ?? 1),
        );
      const { skip = 0, take = matching.length } = body;
      const page = matching.slice(skip, skip + take);
      return {
        data: page.map((one) => (body.simplified ? simplify(one) : showMember(one, viewer))),
        total: matching.length,
        included: body.includeRelationships
          ? {
              teams: withIds(
                company.teams,
                page.flatMap(({ teamIds = [], managedTeamIds = [], supervisedTeamIds = [] }) => [
                  ...teamIds,
                  ...managedTeamIds,
                  ...supervisedTeamIds,
                ]),
              ),
              skills: withIds(
                company.skills,
                page.flatMap(({ skillIds = [] }) => skillIds),
              ),
              locations: withIds(
                company.locations,
                page.flatMap(({ locationIds = [] }) => locationIds),
              ),
            }
          : undefined,
      };
    },
  ),
];
