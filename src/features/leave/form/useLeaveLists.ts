import { useRead } from '@/http/useRead';
import { useLocations } from '@/model/organisation/lists/useLocations';
import { useSkills } from '@/model/organisation/lists/useSkills';
import { useTeams } from '@/model/organisation/lists/useTeams';
import type { Member } from '@/model/organisation/Member';
import { memberService } from '@/model/organisation/members/memberService';
import { useMember } from '@/model/organisation/members/useMember';
import type { LeaveRequestType } from '@/model/scheduling/leave/LeaveRequestType';
import { useLeaveRequestTypes } from '@/model/scheduling/leave/useLeaveRequestTypes';
import type { LeaveChoices } from './LeaveRequestFormValues';

type Items = readonly { _id: string }[] | undefined;

const among = <Item extends { _id: string }>(items: Item[], ids: readonly string[] | undefined) =>
  items.filter(({ _id }) => ids?.includes(_id));

/** What is chosen among what a member has. Until that is known, it may be what another member had. */
export function settle(id: string | undefined, options: Items, takesOnly: boolean) {
  if (options?.some(({ _id }) => _id === id)) return id;
  return takesOnly && options?.length === 1 ? options[0]?._id : undefined;
}

interface Options {
  /** The member, where he or she is loaded already. */
  known?: Member;
  /** What was chosen for this member before the form opened. */
  stored?: LeaveChoices;
  /** It may no longer be offered. */
  storedType?: LeaveRequestType;
}

/** Who and what there is to choose from for a member's leave. */
export function useLeaveLists(memberId: string, { known, stored, storedType }: Options) {
  const { member = known, read: memberRead } = useMember(memberId);
  const { leaveRequestTypes, ...typesRead } = useLeaveRequestTypes(memberId);
  const managersRead = useRead({
    ...memberService.getManagers.query(memberId),
  });
  const managers = managersRead.data;
  const teams = useTeams();
  const skills = useSkills();
  const locations = useLocations();
  const places = {
    teams: among(teams.teams, member?.teamIds),
    skills: among(skills.skills, member?.skillIds),
    locations: among(locations.locations, member?.locationIds),
  };
  const lacking = [teams, skills, locations, { ...memberRead, data: member }].filter(
    ({ data }) => !data,
  );
  const isPlaced = !lacking.length;
  const placesRead = {
    data: isPlaced || undefined,
    error: lacking.find(({ error }) => error)?.error ?? null,
    refresh: async () => {
      await Promise.all(lacking.map(({ refresh }) => refresh()));
    },
  };

  /** The values with what fits the member. What is stored for this member stays, whoever has chosen it. */
  function settleAll(values: LeaveChoices, kept = stored) {
    const type =
      leaveRequestTypes.find(({ _id }) => _id === values.typeId) ??
      (storedType?._id === values.typeId ? storedType : undefined);
    const fit = (
      name: 'managerId' | 'teamId' | 'skillId' | 'locationId',
      options: Items,
      takesOnly = true,
    ) =>
      values[name] && values[name] === kept?.[name]
        ? values[name]
        : settle(values[name], options, takesOnly);
    const takesOnly = !!type?.forceTSL;
    return {
      type,
      managerId: fit('managerId', managers),
      teamId: fit('teamId', isPlaced ? places.teams : undefined, takesOnly),
      skillId: fit('skillId', isPlaced ? places.skills : undefined, takesOnly),
      locationId: fit('locationId', isPlaced ? places.locations : undefined, takesOnly),
    };
  }
  return {
    member,
    types: leaveRequestTypes,
    typesRead,
    managers,
    managersRead,
    places,
    placesRead,
    settleAll,
  };
}
