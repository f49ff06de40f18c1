import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { createPayload } from '@/features/shifts/events/createPayload';
import { useRead } from '@/http/useRead';
import type { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { LEAVE_PAGE, leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { useDebounce } from '@/ui/useDebounce';
import { leaveRequestsKey } from '../leaveKeys';

const PAUSE = 750;

const totals = {
  PENDING: 'pendingTotal',
  APPROVED: 'approvedTotal',
  DECLINED: 'declinedTotal',
} as const;

/** The requests of one status, which can be searched and grow page by page. */
export function useLeaveRequests(status: LeaveRequestApprobation, forMemberId?: string) {
  const [page, setPage] = useState(1);
  const [search, setSearch] = useState('');
  const searchQuery = useDebounce(search.trim(), search ? PAUSE : 0);
  const isReady = useWorkspaceContext(({ isSettled }) => isSettled);
  const globalFilters = useWorkspaceContext((workspace) => workspace.globalFilters);
  const { data, ...read } = useRead({
    queryKey: [leaveRequestsKey, globalFilters, { status, page, searchQuery, forMemberId }],
    queryFn: () =>
      leaveRequestsService.getAll(
        status,
        page,
        searchQuery,
        forMemberId,
        createPayload(globalFilters),
      ),
    placeholderData: keepPreviousData,
    enabled: isReady,
    whileFocused: true,
  });
  const total = data?.[totals[status]];
  const loaded = data?.data.length ?? 0;
  return {
    status,
    leaveRequests: data?.data,
    /** Absent until it is known. */
    total,
    search,
    setSearch,
    read: {
      ...read,
      isLoadingMore: !read.error && loaded < Math.min(total ?? 0, LEAVE_PAGE * page),
      refresh: async () => {
        await read.refresh();
        setPage(1);
      },
    },
    /** Absent when all are there. */
    loadMore: total !== undefined && loaded < total ? () => setPage(page + 1) : undefined,
  };
}
