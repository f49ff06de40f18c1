import { keepPreviousData } from '@tanstack/react-query';
import { useReadPages } from '@/http/useRead';
import type { GetAllMembersRequest } from './memberLists';
import { memberService } from './memberService';

/** The active members by name, page by page; the fields of `tsl` narrow them further. */
export function useMembersSimplified(
  searchQuery?: string,
  tsl?: GetAllMembersRequest,
  enabled = true,
) {
  const read = useReadPages({
    queryKey: ['members-simplified', searchQuery, tsl],
    queryFn: ({ pageParam }) => memberService.getAllSimplified({ pageParam, searchQuery, tsl }),
    initialPageParam: 0,
    getNextPageParam: ({ nextPage }) => nextPage,
    placeholderData: keepPreviousData,
    enabled,
  });
  return {
    members: read.data?.flatMap(({ data }) => data ?? []),
    canLoadMore: read.data?.at(-1)?.nextPage !== undefined,
    read,
  };
}
