/**
 * One set of states for members and locations, which re-export it as MemberStatus and
 * LocationStatus.
 */
export enum EntityStatus {
  Active = 'active',
  Inactive = 'inactive',
  Deleted = 'deleted',
  Needs_approval = 'needs_approval',
}
