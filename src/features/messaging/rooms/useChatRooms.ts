/*
 * Reads the rooms for one search page by page, again every minute, and finds a single room in what
 * has already been read. Both share the cache through the key of `getRooms`: the hook adds the
 * search to it, while `findListedRoom` leaves it out to look through the lists of different
 * searches.
 */
import { type InfiniteData, keepPreviousData } from '@tanstack/react-query';
import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { joinPages, listFound, useReadPages } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { chatService } from '../chatService';

/** The rooms that a search finds; those of the last one stay until it has its answer. */
export function useChatRooms(search: string) {
  const { language: lang } = useTranslation().i18n;
  const { data, ...read } = useReadPages({
    queryKey: keyOf(chatEndpoints.getRooms, search),
    queryFn: ({ pageParam }) =>
      chatService.getChatRooms({ search, lang, includeRelationships: true }, pageParam),
    initialPageParam: 0,
    // Pages count from 0: if the answer to page 0 has more data, page 1 comes next. Undefined
    // tells the library that the list has ended.
    getNextPageParam: ({ response, pageParam }) =>
      response.hasMoreData ? pageParam + 1 : undefined,
    placeholderData: keepPreviousData,
    refetchInterval: NUMBER_OF_MILLISECONDS_PER_MINUTE,
    whileFocused: true,
  });
  const rooms = joinPages(data?.map(({ response }) => response.rooms));
  return { rooms: listFound(rooms, read), read };
}

/**
 * Taken from the service call itself, so the type of the cached pages follows whatever that call
 * returns.
 */
type Page = Awaited<ReturnType<typeof chatService.getChatRooms>>;

/** What the lists know of a room, until it is loaded itself. */
export const findListedRoom = (roomId: string) =>
  queryClient
    .getQueriesData<InfiniteData<Page>>({ queryKey: keyOf(chatEndpoints.getRooms) })
    .flatMap(([, list]) => list?.pages ?? [])
    .flatMap(({ response }) => response.rooms)
    .find(({ _id }) => _id === roomId);
