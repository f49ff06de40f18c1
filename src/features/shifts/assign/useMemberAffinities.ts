import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { keyOf } from '@/http/reading';
import { listFound, useRead } from '@/http/useRead';
import {
  type GetMemberAffinitiesRequest,
  invitationEndpoints,
} from '@/model/scheduling/invitation/endpoints';
import { useInvitationsApi } from '@/model/scheduling/invitation/InvitationsApi';
import { useTypedSearch } from '@/ui/useSearched';

type ShiftToFill = Omit<GetMemberAffinitiesRequest, 'q'>;

/** Of what the list says of everybody, or of those who are searched. */
export const affinitiesKey = (shift: ShiftToFill, search: unknown = '') =>
  keyOf(invitationEndpoints.getAffinities, shift, search);

/**
 * Who fits the shift, the best first. Selected members stay in the answer, whatever is searched.
 * A press asks nothing anew: the list does not move under the thumb.
 */
export function useMemberAffinities(
  shiftOptions: ShiftToFill,
  search: string,
  selectedMembers?: readonly { _id: string }[],
) {
  const { getAffinities } = useInvitationsApi();
  const q = useTypedSearch(search);
  const ask = () => ({ q, memberIdsToInclude: selectedMembers?.map(({ _id }) => _id) });
  const [asked, setAsked] = useState(ask);
  if (asked.q !== q) setAsked(ask);

  const body = { ...shiftOptions, ...asked };
  const { data, ...read } = useRead({
    // Without a search everybody is listed: what was known shows at once.
    queryKey: affinitiesKey(shiftOptions, q && asked),
    queryFn: () => getAffinities(body),
    // What was found last stays until the next answer.
    placeholderData: keepPreviousData,
  });
  return { affinities: listFound(data?.membersAffinitiesWithRelations, read), read };
}
