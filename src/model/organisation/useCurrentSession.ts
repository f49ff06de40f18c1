import { useSessionContext } from '@/model/account/SessionContext';

/** Who is signed in, and where. */
export function useCurrentSession() {
  const { currentAccount, currentGroup, currentMember } = useSessionContext();
  return { currentAccount, currentGroup, currentMember };
}
