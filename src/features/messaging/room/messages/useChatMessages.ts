import { useRef, useState } from 'react';
import { useRead } from '@/http/useRead';
import { fetchNewest, fetchOlder, messagesKey } from './heldMessages';

/** What has been written in a room, as far back as somebody has looked. */
export function useChatMessages(roomId: string) {
  const { data, ...read } = useRead({
    queryKey: messagesKey(roomId),
    queryFn: () => fetchNewest(roomId),
  });
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  // Somebody scrolls on before the state is drawn.
  const isAsking = useRef(false);
  const [olderError, setOlderError] = useState<Error>();

  async function loadMore() {
    if (isAsking.current || !data?.hasMoreData) return;
    isAsking.current = true;
    setIsLoadingMore(true);
    setOlderError(undefined);
    await fetchOlder(roomId).catch(setOlderError);
    isAsking.current = false;
    setIsLoadingMore(false);
  }
  return {
    messages: data?.messages,
    read: {
      ...read,
      error: read.error ?? olderError ?? null,
      isLoadingMore,
      loadMore: () => void loadMore(),
    },
  };
}
