/** A role as it is granted to a member. */
export enum MemberRoleType {
  OWNER = 'owner',
  ADMIN = 'admin',
  MANAGER = 'manager',
  SUPERVISOR = 'supervisor',
}
