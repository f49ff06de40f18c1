import { queryClient } from '@/http/queryClient';
import type { Member } from '@/model/organisation/Member';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import type { MembersAffinitiesWithRelationsWithLimits } from '@/model/scheduling/invitation/InvitationsApi';
import { eventAnswerApi } from '@/model/scheduling/invitation/eventAnswerApi';
import { affinitiesKey } from '../assign/useMemberAffinities';
import type { ActionCode } from './ActionCode';
import { askUnlessKnown, type Warning } from './findWarning';

/**
 * What the service has against giving people a shift as a form describes it, unless it is `known` or their list
 * has said so of this very shift.
 */
export async function findNewWarning(
  shift: ShiftOptions,
  members: readonly Member[],
  code: ActionCode,
  known?: readonly string[],
): Promise<Warning | undefined> {
  const [first] = members;
  if (!first) return undefined;
  const list = queryClient.getQueryData<MembersAffinitiesWithRelationsWithLimits>(
    affinitiesKey(shift),
  );
  const { affinities } = await eventAnswerApi.getAffinities({
    ...shift,
    // Those to include come whatever is searched: a name keeps everybody else away.
    q: first.fullName,
    memberIdsToInclude: members.map(({ _id }) => _id),
  });
  const warnings = members.flatMap(({ _id, fullName }) => {
    const [seen, now] = [list?.membersAffinitiesWithRelations, affinities].map(
      (ofAll) => ofAll?.find(({ member }) => member._id === _id)?.warningMessage,
    );
    return now && now !== seen ? [`${fullName}\n${now}`] : [];
  });
  return askUnlessKnown(warnings, code, known);
}
