import { MemberRoleType } from '@/model/organisation/members/MemberRoleType';

/** What the screens say and send for each role that people can be given. */
export const givenRoles = {
  [MemberRoleType.ADMIN]: {
    name: 'roles.administrator',
    description: 'roles.administratorDesc',
    add: 'roles.addAdministrator',
    edit: 'roles.editAdministrator',
    revoke: 'roles.revokeAdministrator',
    revoked: { isAdmin: false },
    ofTeams: undefined,
  },
  [MemberRoleType.SUPERVISOR]: {
    name: 'roles.supervisor',
    description: 'roles.supervisorDesc',
    add: 'roles.addSupervisor',
    edit: 'roles.editSupervisor',
    revoke: 'roles.revokeSupervisor',
    revoked: { supervisedTeamIds: [] as string[] },
    ofTeams: { field: 'supervisedTeamIds', label: 'roles.superviseTeams' },
  },
  [MemberRoleType.MANAGER]: {
    name: 'roles.manager',
    description: 'roles.managerDesc',
    add: 'roles.addManager',
    edit: 'roles.editManager',
    revoke: 'roles.revokeManager',
    revoked: { managedTeamIds: [] as string[] },
    ofTeams: { field: 'managedTeamIds', label: 'roles.manageTeams' },
  },
} as const;
