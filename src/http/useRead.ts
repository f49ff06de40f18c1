import { NavigationContext } from '@react-navigation/native';
import {
  type InfiniteData,
  type QueryKey,
  type QueryState,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
  useQuery,
  type UseQueryOptions,
  type UseQueryResult,
} from '@tanstack/react-query';
import { use, useSyncExternalStore } from 'react';
import { isRefusal } from './HttpError';
import { refreshOnReturn, refreshQueries } from './refreshQueries';
import { useReturn } from './useReturn';

/** What a screen knows of something that it reads. */
export type Read<Data> = {
  /** The last answer; it stays while a later one is on its way or cannot be had. */
  data: Data | undefined;
  /** The first answer is on its way, and no attempt has failed. */
  isLoading: boolean;
  /** The same while `data` is still what was found for something else, such as the last search. */
  isSearching: boolean;
  /** Why the last attempt failed; others follow quietly until one succeeds. */
  error: Error | null;
  /** The same once no other attempt follows, for `useFailure`. */
  failure: Error | null;
  /** When the last answer came; 0 before the first. */
  answeredAt: number;
  /** Asks anew; it ends with the first attempt, whatever comes of it. */
  refresh: () => Promise<void>;
};

/** What a list needs to go on at its end. */
export type NextPage = {
  isLoadingMore: boolean;
  /** Does nothing when there is no further page. */
  loadMore: () => void;
};

type PagesOptions<Page, Param, Key extends QueryKey> = Pick<
  UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, Param>, Key, Param>,
  | 'queryKey'
  | 'queryFn'
  | 'initialPageParam'
  | 'getNextPageParam'
  | 'placeholderData'
  | 'staleTime'
  | 'refetchInterval'
> &
  WhileFocused;

type WhileFocused = {
  enabled?: boolean;
  /** Asks only while the screen around is in front. */
  whileFocused?: boolean;
};

type ReadOptions<Answer, Data, Key extends QueryKey> = Pick<
  UseQueryOptions<Answer, Error, Data, Key>,
  | 'queryKey'
  | 'queryFn'
  | 'select'
  | 'retry'
  | 'retryDelay'
  | 'staleTime'
  | 'gcTime'
  | 'refetchInterval'
  | 'placeholderData'
  | 'meta'
> &
  WhileFocused;

/** What a search has found. That of the last one stays until the answer comes, unless it was nothing. */
export const listFound = <Row>(
  rows: Row[] | undefined,
  { answeredAt }: Pick<Read<unknown>, 'answeredAt'>,
): Row[] | undefined => (answeredAt || rows?.length ? rows : undefined);

/** All rows, each once: what has come before them since a page was asked for is pushed on to the next one. */
export const joinPages = <Row extends { _id: string }>(
  pages: readonly (readonly Row[] | undefined)[] | undefined,
): Row[] | undefined =>
  pages && [...new Map(pages.flatMap((page) => page ?? []).map((row) => [row._id, row])).values()];

/** How soon a lost connection may be back, in milliseconds. */
const OUTAGE = 5000;

/** As `retryDelay`, for what somebody waits for: else the next attempt may be due half a minute after an outage. */
export const soonAgain = (count: number): number => Math.min(1000 * 2 ** count, OUTAGE);

/** As `refetchInterval` it asks again by itself until the connection is back. */
export const untilReached = ({ state }: { state: Pick<QueryState, 'error'> }) =>
  !!state.error && !isRefusal(state.error) && OUTAGE;

/** Whether the screen around is in front; only who `cares` is drawn anew when that changes. */
function useIsInFront(cares: boolean): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stops = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => !cares || navigation?.isFocused() !== false);
}

/** The state of a query as screens know it, kept up to date. */
function useReadState<Data>(query: UseQueryResult<Data>, queryKey: QueryKey): Read<Data> {
  useReturn(() => refreshOnReturn(queryKey));
  const { data, dataUpdatedAt, failureReason, isLoading, isPlaceholderData } = query;
  const error = failureReason ?? query.error;
  return {
    data,
    isLoading: isLoading && !error,
    isSearching: isPlaceholderData && !error,
    error,
    failure: query.error,
    answeredAt: dataUpdatedAt,
    refresh: () => refreshQueries({ queryKey, exact: true }),
  };
}

/**
 * Everything that a screen shows of the service is read through here. It is asked for anew when the
 * person comes back to the screen or to the app; meanwhile the former answer stays.
 */
export function useRead<Answer, Data = Answer, Key extends QueryKey = QueryKey>({
  enabled = true,
  whileFocused = false,
  ...options
}: ReadOptions<Answer, Data, Key>): Read<Data> {
  const isInFront = useIsInFront(whileFocused);
  const query = useQuery({
    // What is shown may be out of date, such as a shift after an answer that was lost on the way.
    refetchInterval: (asked) => asked.state.data !== undefined && untilReached(asked),
    ...options,
    enabled: enabled && isInFront,
  });
  return useReadState(query, options.queryKey);
}

/** As `useRead`, for what comes page by page. */
export function useReadPages<Page, Param, Key extends QueryKey = QueryKey>({
  enabled = true,
  whileFocused = false,
  ...options
}: PagesOptions<Page, Param, Key>): Read<Page[]> & NextPage {
  const isInFront = useIsInFront(whileFocused);
  const query = useInfiniteQuery({
    ...options,
    enabled: enabled && isInFront,
    select: ({ pages }) => pages,
  });
  const state = useReadState(query, options.queryKey);
  const { fetchNextPage, hasNextPage, isFetching, isFetchingNextPage } = query;
  const goOn = () => fetchNextPage({ cancelRefetch: false });
  async function loadMore() {
    if (!hasNextPage || isFetchingNextPage) return;
    const now = await goOn();
    // While all pages are asked anew it only waits for them, and whoever stands at the end scrolls no further.
    // After a logout they never come, and nothing follows them.
    if (isFetching && !now.isFetching) await goOn();
  }
  return { ...state, isLoadingMore: hasNextPage && isFetching, loadMore: () => void loadMore() };
}
