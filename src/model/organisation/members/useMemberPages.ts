import { keepPreviousData, type QueryKey } from '@tanstack/react-query';
import { useReadPages } from '@/http/useRead';
import type { MemberPageRequest } from './memberService';

interface Source<Data> {
  /** Begins the key of every list of this kind. */
  queryKey: QueryKey;
  getPage: (request: MemberPageRequest) => Promise<{ data: Data; nextPage?: number }>;
  whileFocused?: boolean;
  staleTime?: number;
}

interface Options extends Omit<MemberPageRequest, 'pageParam'> {
  enabled?: boolean;
}

/** The active members by name, page by page; the fields of `tsl` narrow them further. */
export function useMemberPages<Data>(
  { queryKey, getPage, ...when }: Source<Data>,
  { searchQuery, tsl, enabled }: Options,
) {
  const { data: pages, ...read } = useReadPages({
    queryKey: [...queryKey, searchQuery, tsl],
    queryFn: ({ pageParam }) => getPage({ pageParam, searchQuery, tsl }),
    initialPageParam: 0,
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
