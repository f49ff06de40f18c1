import { queryClient } from '@/http/queryClient';
import { operation } from '@/http/service';
import { without } from '@/model/collections/collections';
import { invitationEndpoints, type ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import type { FindAvailableMembersResponse } from '@/model/scheduling/invitation/MemberAffinity';

const findAvailableMembers = operation(invitationEndpoints.findAvailableMembers);

/** Whom the service would invite to a shift. */
export const invitationPreviewQuery = (options: ShiftOptions) => ({
  ...findAvailableMembers.query(options),
});

/** The same for who saves the shift, and wants to hear of a failure. */
export async function findRecommendedIds(options: ShiftOptions): Promise<string[]> {
  const { queryKey } = invitationPreviewQuery(options);
  const shown = queryClient.getQueryData<FindAvailableMembersResponse>(queryKey);
  const { recommendedMembers } = shown ?? (await findAvailableMembers(options));
  return recommendedMembers.map(({ _id }) => _id);
}

/** How a choice of people differs from what the service recommends. */
export const compareInvitees = (
  inviteeIds: readonly string[],
  recommendedIds: readonly string[],
) => ({
  excludedMemberIds: without(recommendedIds, inviteeIds),
  extraMemberIds: without(inviteeIds, recommendedIds),
});
