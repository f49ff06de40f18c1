import { useCurrentMember } from '@/model/account/SessionContext';
import { useTeams } from '@/model/organisation/lists/useTeams';

/** The teams that the person may write to; absent until they are loaded. */
export function useManagedTeams() {
  const member = useCurrentMember();
  const { data, teams } = useTeams();
  const manages = (teamId: string) => member?.isAdmin || member?.managedTeamIds?.includes(teamId);
  return { managedTeams: data && teams.filter(({ _id }) => manages(_id)) };
}
