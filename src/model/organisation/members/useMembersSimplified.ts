/*
 * Joins the pages of `useMemberPages` into one list and passes on the rest, such as `canLoadMore`;
 * the separate pages are taken out of the result.
 */
import { joinPages, listFound } from '@/http/useRead';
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
  return { ...list, members: listFound(joinPages(pages), list.read) };
}
