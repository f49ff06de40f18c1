/*
 * Asks for a list of members and shapes the answer on its way out of the cache, either as plain
 * members or joined with their teams, skills, locations and accounts. `withRelations` decides both
 * what the service is asked for and which of the two functions shapes it, so the two choices have
 * to stay in step. `useMutateMembers` reaches these lists through the cache and not through the
 * hook.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import type { Member } from '../Member';
import { memberEndpoints } from './endpoints';
import type { GetAllMembersRequest, GetAllMembersResponse } from './memberLists';
import { useMembersApi } from './MembersApi';
import { membersRelationsMapper } from './membersRelationsMapper';
import type { MemberWithRelations } from './MemberWithRelations';

type Options = { onError?: (error: unknown) => void; withRelations?: boolean };
type Members<M> = {
  members: M[];
  total: number;
  isLoading: boolean;
  reload: () => Promise<unknown>;
};

/**
 * Declared outside the hook, as is the one below, so `select` gets the same function on each
 * render.
 */
const withoutRelations = ({ data, total }: GetAllMembersResponse) => ({
  members: data ?? [],
  total: total ?? 0,
});

const withTheirRelations = ({ data, total, included }: GetAllMembersResponse) => ({
  members: membersRelationsMapper.mapMembersWithRelations(
    data ?? [],
    included?.teams,
    included?.skills,
    included?.locations,
    included?.accounts,
  ),
  total: total ?? 0,
});

/** A list of the company's members, asked again every five minutes while its screen is in front. */
export function useMembers(
  request: GetAllMembersRequest | undefined,
  options: Options & { withRelations: true },
): Members<MemberWithRelations>;
/**
 * Without a literal `withRelations: true` the caller gets plain members by type.
 */
export function useMembers(request?: GetAllMembersRequest, options?: Options): Members<Member>;
export function useMembers(
  request: GetAllMembersRequest = { take: 1000, skip: 0 },
  { onError, withRelations }: Options = {},
): Members<Member> {
  const api = useMembersApi();
  // The flag makes the service send `included`, from which the relations are joined.
  const body = withRelations ? { ...request, includeRelationships: true } : request;
  const read = useRead({
    ...api.get.query(body),
    select: withRelations ? withTheirRelations : withoutRelations,
    refetchInterval: 5 * NUMBER_OF_MILLISECONDS_PER_MINUTE,
    whileFocused: true,
    placeholderData: keepPreviousData,
  });

  useFailure(read, (failure) => onError?.(failure));

  const { data, isLoading, refresh } = read;
  // Empty list and 0 stand in until there is data; `isLoading` tells that from a company without
  // members.
  return { members: data?.members ?? [], total: data?.total ?? 0, isLoading, reload: refresh };
}

/** Refreshes every list of `useMembers`. */
export function useMutateMembers(): { refresh: () => Promise<void> } {
  return {
    // The key names no request, so it matches the lists of all requests by their common beginning.
    refresh: () => queryClient.invalidateQueries({ queryKey: keyOf(memberEndpoints.getAll) }),
  };
}
