import { keepPreviousData, type QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { createPayload } from '@/features/shifts/events/createPayload';
import { listFound, useRead } from '@/http/useRead';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';
import type { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { useTypedSearch } from '@/ui/useSearched';

export const totals = {
  PENDING: 'pendingTotal',
  APPROVED: 'approvedTotal',
  DECLINED: 'declinedTotal',
} as const;

type Asked = {
  status: LeaveRequestApprobation;
  /** All from the first to the end of that page. */
  page: number;
  searchQuery: string;
  filters: FilterPayload;
};
type Answer<Row> = { data: Row[] } & Record<(typeof totals)[keyof typeof totals], number>;

export interface ApprovalSource<Row> {
  queryKey: QueryKey;
  pageSize: number;
  load: (asked: Asked) => Promise<Answer<Row>>;
}

/** The records of one state, which can be searched and grow page by page. */
export function useApprovals<Row>(
  status: LeaveRequestApprobation,
  { queryKey, pageSize, load }: ApprovalSource<Row>,
  /** A list that nobody sees asks for nothing, and is asked for anew when it is seen again. */
  isShown: boolean,
) {
  const [page, setPage] = useState(1);
  const [search, setSearch] = useState('');
  const searchQuery = useTypedSearch(search);
  const isReady = useWorkspaceContext(({ isSettled }) => isSettled);
  const globalFilters = useWorkspaceContext((workspace) => workspace.globalFilters);
  const { data, ...read } = useRead({
    queryKey: [...queryKey, globalFilters, { status, page, searchQuery }],
    queryFn: () => load({ status, page, searchQuery, filters: createPayload(globalFilters) }),
    placeholderData: keepPreviousData,
    enabled: isReady && isShown,
    whileFocused: true,
  });
  const total = data?.[totals[status]] ?? 0;
  const loaded = data?.data.length ?? 0;
  return {
    status,
    rows: listFound(data?.data, read),
    /** How many there are of each state, for the search of this list. */
    counts: data,
    isSearched: !!searchQuery,
    search,
    setSearch,
    read: {
      ...read,
      isLoadingMore: read.isSearching && loaded < Math.min(total, pageSize * page),
      refresh: async () => {
        await read.refresh();
        setPage(1);
      },
    },
    /** Absent when all are there. */
    loadMore: loaded < total ? () => setPage(page + 1) : undefined,
  };
}
