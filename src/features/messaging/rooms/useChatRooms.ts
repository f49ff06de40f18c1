import { keepPreviousData } from '@tanstack/react-query';
import { useReadPages } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { chatService } from '../chatService';

export const roomsKey = ['chat-rooms'];

/** The rooms that a search finds; those of the last one stay until it has its answer. */
export function useChatRooms(search: string) {
  const { language: lang } = useTranslation().i18n;
  const { data, ...read } = useReadPages({
    queryKey: [...roomsKey, search],
    queryFn: ({ pageParam }) =>
      chatService.getChatRooms({ search, lang, includeRelationships: true }, pageParam),
    initialPageParam: 0,
    getNextPageParam: ({ response, pageParam }) =>
      response.hasMoreData ? pageParam + 1 : undefined,
    placeholderData: keepPreviousData,
    refetchInterval: NUMBER_OF_MILLISECONDS_PER_MINUTE,
    whileFocused: true,
  });
  return { rooms: data?.flatMap(({ response }) => response.rooms), read };
}
