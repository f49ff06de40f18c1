import { useRead } from '@/http/useRead';
import { without } from '@/model/collections/collections';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import { useFormValue } from '@/ui/form/useForm';
import { useShiftQuestion } from '../lookups/useShiftQuestion';
import type { EventForm } from '../values/EventManageFormValues';
import { getAssignmentOptions } from '../values/eventFormRequests';
import { invitationPreviewQuery } from './invitationPreview';

/** Who will be invited to the shift as the form has it. */
export function useEventFormInvitations(form: EventForm) {
  const invitationOptions = useShiftQuestion(form, (values) => getAssignmentOptions(values));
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
  const excluded = new Set(excludedIds);
  const asked = new Set(extraIds);
  const favorites = new Set(favoriteIds);
  const members = [
    ...(data?.recommendedMembers ?? []),
    // Until the answer is there, these are the former ones.
    ...extra.filter(({ _id }) => asked.has(_id)),
  ].filter(({ _id }) => !excluded.has(_id));
  const isLacking =
    without(
      extraIds,
      extra.map(({ _id }) => _id),
    ).length > 0;
  const isWaiting = extraRead.isLoading || extraRead.isSearching || !!extraRead.error;
  const isFavorite = ({ _id }: { _id: string }) => useFavorites && favorites.has(_id);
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
