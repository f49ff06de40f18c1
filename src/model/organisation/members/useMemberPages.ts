import { keepPreviousData } from '@tanstack/react-query';
import { useReadPages } from '@/http/useRead';
import type { MemberPageRequest } from './memberService';

interface Source<Data> {
  /** Begins the key of every list of this kind. */
  name: string;
  getPage: (request: MemberPageRequest) => Promise<{ data: Data; nextPage?: number }>;
}

interface Options extends Omit<MemberPageRequest, 'pageParam'> {
  enabled?: boolean;
  whileFocused?: boolean;
}

/** The active members by name, page by page; the fields of `tsl` narrow them further. */
export function useMemberPages<Data>(
  { name, getPage }: Source<Data>,
  { searchQuery, tsl, ...when }: Options,
) {
  const { data: pages, ...read } = useReadPages({
    queryKey: [name, searchQuery, tsl],
    queryFn: ({ pageParam }) => getPage({ pageParam, searchQuery, tsl }),
    initialPageParam: 0,
    getNextPageParam: ({ nextPage }) => nextPage,
    placeholderData: keepPreviousData,
    ...when,
  });
  return {
    pages: pages?.map(({ data }) => data),
    canLoadMore: pages?.at(-1)?.nextPage !== undefined,
    read,
  };
}
