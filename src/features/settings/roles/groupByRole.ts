import type { Member } from '@/model/organisation/Member';
import { MemberRoleType } from '@/model/organisation/members/MemberRoleType';
import { sortByText } from '@/model/collections/sortByText';

const { OWNER, ADMIN, SUPERVISOR, MANAGER } = MemberRoleType;

/** Who holds each role, by last names; somebody may hold several. */
export function groupByRole(
  members: readonly Member[],
  ownersAccountId: string | undefined,
  language: string,
): { type: MemberRoleType; members: Member[] }[] {
  const holds: Record<MemberRoleType, (member: Member) => boolean> = {
    [OWNER]: ({ accountId }) => !!accountId && accountId === ownersAccountId,
    [ADMIN]: ({ isAdmin }) => isAdmin,
    [SUPERVISOR]: ({ isSupervisor }) => isSupervisor,
    [MANAGER]: ({ isManager }) => isManager,
  };
  const sorted = sortByText(members, ({ lName }) => lName, language);
  return [OWNER, ADMIN, SUPERVISOR, MANAGER].map((type) => ({
    type,
    members: sorted.filter(holds[type]),
  }));
}
