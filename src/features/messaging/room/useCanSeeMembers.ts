import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';

/** Some companies show their people only to administrators. */
export function useCanSeeMembers(): boolean {
  const isHidden = useCurrentGroup()?.hideMemberList;
  const isAdmin = useCurrentMember()?.isAdmin;
  return !isHidden || !!isAdmin;
}
