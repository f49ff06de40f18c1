import { seldomChanges } from '@/http/queryClient';
import { useFailure } from '@/http/useFailure';
import { joinPages, listFound } from '@/http/useRead';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { memberService } from '@/model/organisation/members/memberService';
import { useMemberPages } from '@/model/organisation/members/useMemberPages';
import { useShowError } from '@/http/useShowError';

/** Each return would ask for all loaded pages anew, one after the other. */
const seldom = { whileFocused: true, ...seldomChanges };

type Options = Parameters<typeof useMemberPages>[1] & {
  /** Leaves out whom the service has found by other things. */
  byName?: boolean;
};

/** The active members, page by page, with all that is known of them and the positions that they hold. */
export function useMembersInfinite({ byName, ...request }: Options) {
  const { pages, canLoadMore, read } = useMemberPages(memberService.getAll, request, seldom);
  useFailure(read, useShowError());
  const searched = makeSearchable(byName ? (request.searchQuery ?? '') : '');
  const members = joinPages(pages?.map((page) => page.members))?.filter(({ fullName }) =>
    makeSearchable(fullName).includes(searched),
  );
  return {
    members: listFound(members, read),
    isSearching: read.isSearching,
    skills: joinPages(pages?.map(({ skills }) => skills)) ?? [],
    read: { error: read.error, refresh: read.refresh },
    /** Apart from `read`: the list goes on only when somebody asks for more. */
    nextPage: canLoadMore
      ? { isLoadingMore: read.isLoadingMore, loadMore: read.loadMore }
      : undefined,
  };
}
