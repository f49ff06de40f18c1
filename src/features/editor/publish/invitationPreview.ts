import { queryClient } from '@/http/queryClient';
import { operation } from '@/http/service';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import { invitationEndpoints } from '@/model/scheduling/invitation/endpoints';

const findAvailableMembers = operation(invitationEndpoints.findAvailableMembers);

/** Whom the service would invite to a shift. */
export const invitationPreviewQuery = (options: ShiftOptions) => ({
  queryKey: ['event-form-invitations', options],
  queryFn: () => findAvailableMembers(options),
  // What the form asks about the chosen invitees has just been shown.
  staleTime: 10_000,
});

export const findRecommendedIds = async (options: ShiftOptions): Promise<string[]> =>
  (await queryClient.fetchQuery(invitationPreviewQuery(options))).recommendedMembers.map(
    ({ _id }) => _id,
  );

/** How a choice of people differs from what the service recommends. */
export const compareInvitees = (
  inviteeIds: readonly string[],
  recommendedIds: readonly string[],
) => ({
  excludedMemberIds: recommendedIds.filter((id) => !inviteeIds.includes(id)),
  extraMemberIds: inviteeIds.filter((id) => !recommendedIds.includes(id)),
});
