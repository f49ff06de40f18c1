import { keepPreviousData } from '@tanstack/react-query';
import { useRead } from '@/http/useRead';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import { useFormValue, useSelected } from '@/ui/form/useForm';
import type { EventForm } from '../values/EventManageFormValues';
import { getAssignmentOptions } from '../values/eventFormRequests';
import { invitationPreviewQuery } from './invitationPreview';

/** Who will be invited to the shift as the form has it. */
export function useEventFormInvitations(form: EventForm) {
  // The text stays the same while nothing changes that decides on people.
  const asked = useSelected(form, ({ values }) => JSON.stringify(getAssignmentOptions(values)));
  const invitationOptions = JSON.parse(asked) as ShiftOptions;
  const excludedIds = useFormValue(form, 'excludedMemberIds');
  const extraIds = useFormValue(form, 'extraMemberIds');
  const favoriteIds = useFormValue(form, 'favoriteMemberIds');
  const useFavorites = useFormValue(form, 'useFavoriteMembers');

  const { data, error, refresh } = useRead({
    ...invitationPreviewQuery(invitationOptions),
    placeholderData: keepPreviousData,
  });
  const hasExtra = extraIds.length > 0;
  const { members: extra = [] } = useMembersSimplified(
    undefined,
    {
      forMemberIds: extraIds,
      includeSupervisors: true,
      includeUnsupervisedMembers: true,
      take: extraIds.length,
    },
    hasExtra,
  );
  const members = [...(data?.recommendedMembers ?? []), ...(hasExtra ? extra : [])].filter(
    ({ _id }) => !excludedIds.includes(_id),
  );
  const isFavorite = ({ _id }: { _id: string }) => useFavorites && favoriteIds.includes(_id);
  return {
    invitationOptions,
    /** Nobody chooses among people who are not known yet. */
    isKnown: !!data,
    read: { error, refresh },
    membersToBeInvited: [
      ...members.filter(isFavorite),
      ...members.filter((member) => !isFavorite(member)),
    ],
    invitationsLimit: data?.limits,
  };
}
