import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';

/** Some companies show the list of their people only to those with a role. */
export function useHasDirectory(): boolean {
  const isHidden = useCurrentGroup()?.hideMemberList !== false;
  return !useCurrentMember()?.isEmployee || !isHidden;
}
