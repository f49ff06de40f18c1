import { createContext, use } from 'react';
import type { Account } from '@/model/account/Account';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';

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
