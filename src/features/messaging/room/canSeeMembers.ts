import type { Group } from '@/model/organisation/Group';
import type { Member } from '@/model/organisation/Member';

/** Some companies show their people only to administrators. */
export const canSeeMembers = (group: Group | undefined, member: Member | undefined): boolean =>
  !group?.hideMemberList || !!member?.isAdmin;
