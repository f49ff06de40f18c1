import { useCurrentMember } from '@/model/account/SessionContext';
import { useTeams } from '@/model/organisation/lists/useTeams';

/** The teams that the person may write to. */
export function useManagedTeams() {
  const member = useCurrentMember();
  const { teams, isLoadingTeams } = useTeams();
  return {
    managedTeams: member?.isAdmin
      ? teams
      : teams.filter(({ _id }) => member?.managedTeamIds?.includes(_id)),
    isLoadingManagedTeams: isLoadingTeams,
  };
}
