import { listFound } from '@/http/useRead';
import type { GetAllMembersRequest } from './memberLists';
import { memberService } from './memberService';
import { useMemberPages } from './useMemberPages';

/** The light records of the active members, page by page. */
export function useMembersSimplified(
  searchQuery?: string,
  tsl?: GetAllMembersRequest,
  enabled = true,
) {
  const { pages, ...list } = useMemberPages(memberService.getAllSimplified, {
    searchQuery,
    tsl,
    enabled,
  });
  const members = pages?.flatMap((page) => page ?? []);
  return { ...list, members: listFound(members, list.read) };
}
