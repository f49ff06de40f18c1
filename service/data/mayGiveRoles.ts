import type { MemberChanges } from '@/model/organisation/members/endpoints';
import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import type { Viewer } from './Viewer';

/**
 * Administrators give and take every role but the owner's own; supervisors make others managers and
 * supervisors of the teams that they supervise themselves.
 */
export function mayGiveRoles(
  { company, member: giver }: Viewer,
  member: Json<Member>,
  { isAdmin, ...teams }: Pick<MemberChanges, 'isAdmin' | 'managedTeamIds' | 'supervisedTeamIds'>,
): boolean {
  if (giver.isAdmin) return isAdmin !== false || member.accountId !== company.group.masterAccountId;
  const isOwnTeam = (teamId: string) => !!giver.supervisedTeamIds?.includes(teamId);
  const areOwnTeams = (before: string[] = [], after = before) =>
    [...before, ...after].every(
      (id) => isOwnTeam(id) || before.includes(id) === after.includes(id),
    );
  return (
    isAdmin === undefined &&
    areOwnTeams(member.managedTeamIds, teams.managedTeamIds) &&
    areOwnTeams(member.supervisedTeamIds, teams.supervisedTeamIds)
  );
}
