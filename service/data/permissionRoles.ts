/*
 * Works out the permission roles of a member from the admin flag and from the ids of the teams
 * they manage or supervise. The tables of rights are built once, when the module loads, and
 * permissionRolesOf puts the same table objects into the roles it returns. It only picks tables
 * and adds a scope, so a change to a table reaches the members who have that role.
 */
import {
  PermissionCode,
  type PermissionRole,
  ResourceTypeCode,
  type RolePermissions,
} from '@/model/account/PermissionRole';
import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';

const { ARCHIVE, APPROVE, CREATE, DELETE, EDIT, VIEW } = PermissionCode;
const { EDIT_FINANCE, EDIT_HR, VIEW_FINANCE, VIEW_HR } = PermissionCode;

type Resources = Json<RolePermissions>;

/**
 * The types of one call share a single `access` array, so changing it for one type would change it
 * for the others too.
 */
const grant = (access: PermissionCode[], types: ResourceTypeCode[]): Resources =>
  Object.fromEntries(types.map((type) => [type, { access }]));

const everything = grant(Object.values(PermissionCode), Object.values(ResourceTypeCode));

/** Everybody can change and take back what they have asked for themselves. */
const coworker: Resources = {
  ...grant(
    [VIEW],
    [
      ResourceTypeCode.EVENT,
      ResourceTypeCode.MEMBER,
      ResourceTypeCode.TEAM,
      ResourceTypeCode.SKILL,
      ResourceTypeCode.LOCATION,
      ResourceTypeCode.SUBLOCATION,
      ResourceTypeCode.DISCUSSION,
      ResourceTypeCode.LEAVE_HOURS,
    ],
  ),
  ...grant([VIEW, EDIT, DELETE], [ResourceTypeCode.LEAVE_REQUEST]),
  ...grant([EDIT], [ResourceTypeCode.MEMBER_INFO]),
};

/**
 * A later spread replaces the whole access list of a type and merges nothing. MEMBER is [VIEW] in
 * coworker and becomes VIEW, CREATE, EDIT and VIEW_HR here, while MEMBER_INFO, which is not named
 * again, keeps its EDIT. A right that should stay must be repeated in the later list.
 */
const manager: Resources = {
  ...coworker,
  ...grant(
    [VIEW, CREATE, EDIT, DELETE, APPROVE],
    [
      ResourceTypeCode.EVENT,
      ResourceTypeCode.INVITATION,
      ResourceTypeCode.REQUEST,
      ResourceTypeCode.LEAVE_REQUEST,
      ResourceTypeCode.TIMESHEET,
      ResourceTypeCode.DAY_NOTE,
      ResourceTypeCode.DAY_AVAILABILITY,
      ResourceTypeCode.DATE_AVAILABILITY,
      ResourceTypeCode.TEAM_MEMBER,
    ],
  ),
  ...grant([VIEW], [ResourceTypeCode.LEAVE_HOURS, ResourceTypeCode.BUDGET]),
  ...grant([VIEW, CREATE, EDIT, VIEW_HR], [ResourceTypeCode.MEMBER]),
};

/** Supervisors plan no shifts, but see and change all that is confidential about their people. */
const supervisor: Resources = {
  ...coworker,
  ...grant(
    [VIEW, EDIT, APPROVE, VIEW_FINANCE],
    [
      ResourceTypeCode.EVENT,
      ResourceTypeCode.REQUEST,
      ResourceTypeCode.LEAVE_REQUEST,
      ResourceTypeCode.TIMESHEET,
      ResourceTypeCode.DAY_AVAILABILITY,
      ResourceTypeCode.DATE_AVAILABILITY,
    ],
  ),
  ...grant([VIEW, EDIT], [ResourceTypeCode.TEAM]),
  ...grant([VIEW], [ResourceTypeCode.MEMBER_QUALIFICATION]),
  ...grant(
    [VIEW, CREATE, EDIT, ARCHIVE, VIEW_HR, EDIT_HR, VIEW_FINANCE, EDIT_FINANCE],
    [
      ResourceTypeCode.MEMBER,
      ResourceTypeCode.MEMBER_INFO,
      ResourceTypeCode.TEAM_MEMBER,
      ResourceTypeCode.LEAVE_HOURS,
    ],
  ),
};

export function permissionRolesOf(member: Json<Member>): Json<PermissionRole>[] {
  const { groupId, isAdmin, managedTeamIds = [], supervisedTeamIds = [] } = member;
  const inCompany = (name: string, resources: Resources) => ({
    name,
    scope: [groupId],
    permissions: { resources },
    metadata: { teamId: '*' },
  });
  // Gives one role for each team id, and none for an empty list.
  const inTeams = (name: string, resources: Resources, teamIds: string[]) =>
    teamIds.map((teamId) => ({
      name,
      scope: [groupId, teamId],
      permissions: { resources },
      metadata: { teamId },
    }));
  // An administrator gets this single role, and the team lists are not looked at. Somebody else
  // who manages one team and supervises two gets four roles: COWORKER, one MANAGER and two
  // SUPERVISOR.
  if (isAdmin) return [inCompany('ADMINISTRATOR', everything)];
  return [
    inCompany('COWORKER', coworker),
    ...inTeams('MANAGER', manager, managedTeamIds),
    ...inTeams('SUPERVISOR', supervisor, supervisedTeamIds),
  ];
}
