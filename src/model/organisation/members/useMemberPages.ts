/*
 * Reads members page by page through whichever reading the caller hands in, so one hook serves
 * several record shapes. The search text and `tsl` make up the cache key and the page number stays
 * out of it, so another search begins its own run of pages.
 */
import { keepPreviousData } from '@tanstack/react-query';
import type { Reading } from '@/http/reading';
import { useReadPages } from '@/http/useRead';
import type { MemberPageRequest } from './memberService';

type GetPage<Data> = Reading<[MemberPageRequest], { data: Data; nextPage?: number }>;

interface Options extends Omit<MemberPageRequest, 'pageParam'> {
  enabled?: boolean;
}

/** The active members by name, page by page; the fields of `tsl` narrow them further. */
export function useMemberPages<Data>(
  getPage: GetPage<Data>,
  { searchQuery, tsl, enabled }: Options,
  when?: { whileFocused?: boolean; staleTime?: number },
) {
  const { data: pages, ...read } = useReadPages({
    queryKey: getPage.key({ searchQuery, tsl }),
    queryFn: ({ pageParam }) => getPage({ pageParam, searchQuery, tsl }),
    initialPageParam: 0,
    // An answer without `nextPage` ends the list, which is also what `canLoadMore` looks for.
    getNextPageParam: ({ nextPage }) => nextPage,
    placeholderData: keepPreviousData,
    enabled,
    ...when,
  });
  return {
    pages: pages?.map(({ data }) => data),
    canLoadMore: pages?.at(-1)?.nextPage !== undefined,
    read,
  };
}
