import { useRead } from '@/http/useRead';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import { useFormValue } from '@/ui/form/useForm';
import { useQuestion } from '../lookups/useQuestion';
import type { EventForm } from '../values/EventManageFormValues';
import { getAssignmentOptions } from '../values/eventFormRequests';
import { invitationPreviewQuery } from './invitationPreview';

/** Who will be invited to the shift as the form has it. */
export function useEventFormInvitations(form: EventForm) {
  const invitationOptions = useQuestion(form, (values) => getAssignmentOptions(values));
  const excludedIds = useFormValue(form, 'excludedMemberIds');
  const extraIds = useFormValue(form, 'extraMemberIds');
  const favoriteIds = useFormValue(form, 'favoriteMemberIds');
  const useFavorites = useFormValue(form, 'useFavoriteMembers');

  const { data, error, refresh } = useRead(invitationPreviewQuery(invitationOptions));
  const { members: extra = [], read: extraRead } = useMembersSimplified(
    undefined,
    {
      forMemberIds: extraIds,
      includeSupervisors: true,
      includeUnsupervisedMembers: true,
      take: extraIds.length,
    },
    extraIds.length > 0,
  );
  const members = [
    ...(data?.recommendedMembers ?? []),
    // Until the answer is there, these are the former ones.
    ...extra.filter(({ _id }) => extraIds.includes(_id)),
  ].filter(({ _id }) => !excludedIds.includes(_id));
  const isLacking = extraIds.some((id) => !extra.some(({ _id }) => _id === id));
  const isWaiting = extraRead.isLoading || extraRead.isSearching || !!extraRead.error;
  const isFavorite = ({ _id }: { _id: string }) => useFavorites && favoriteIds.includes(_id);
  return {
    invitationOptions,
    /** Nobody chooses among people who are not known yet. */
    isKnown: !!data && !(isLacking && isWaiting),
    read: error ? { error, refresh } : extraRead,
    membersToBeInvited: [
      ...members.filter(isFavorite),
      ...members.filter((member) => !isFavorite(member)),
    ],
    invitationsLimit: data?.limits,
  };
}
