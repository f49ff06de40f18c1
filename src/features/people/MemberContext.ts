import { createContext, use } from 'react';
import type { Account } from '@/model/account/Account';
import { type PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import type { Member } from '@/model/organisation/Member';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';
import { usePermissions } from '@/session/company/usePermissions';

type MemberOfPage = {
  member: MemberWithFutureChanges;
  /** Only for those who may see it, and once it is there. */
  account?: Account;
};

/** Whom the page of a member is about. */
export const MemberContext = createContext<MemberOfPage | undefined>(undefined);

export function useMemberContext(): MemberOfPage {
  const page = use(MemberContext);
  if (!page) throw new Error('useMemberContext needs a MemberDetailScreen around it.');
  return page;
}

/** What the signed-in member may do with another one. Without a team only a right over all teams counts. */
export function useMemberRight({ teamIds }: Pick<Member, 'teamIds'>) {
  const { getHasPermission } = usePermissions();
  return (code: PermissionCode, type = ResourceTypeCode.MEMBER): boolean =>
    getHasPermission(code, type, undefined, teamIds ?? []);
}
