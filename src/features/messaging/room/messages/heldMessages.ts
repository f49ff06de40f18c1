import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { chatService, MESSAGES_PER_PAGE } from '../../chatService';
import { mergeMessages } from './mergeMessages';

/** Without a gap from the newest message, which stands first, to the oldest that was asked for. */
type HeldMessages = { messages: ChatMessage[]; hasMoreData: boolean };

export const messagesKey = (roomId: string) => keyOf(chatEndpoints.getMessages, roomId);

export const readHeld = (roomId: string) =>
  queryClient.getQueryData<HeldMessages>(messagesKey(roomId));

const knows = (held: HeldMessages | undefined) => {
  const ids = new Set(held?.messages.map(({ _id }) => _id));
  return ({ _id }: ChatMessage) => ids.has(_id);
};

/** A page with nothing on it is the last one, whatever it says: it would be asked for again and again. */
async function fetchPage(roomId: string, page: number): Promise<HeldMessages> {
  const { messages, hasMoreData } = await chatService.getChatRoomMessages(roomId, page);
  return { messages, hasMoreData: !!hasMoreData && messages.length > 0 };
}

/**
 * Asks for what has come since: page by page, until one ends with a message that was there before. Its
 * newest ones may be known from the socket, while others before them were missed.
 */
export async function fetchNewest(roomId: string): Promise<HeldMessages> {
  const held = readHeld(roomId);
  const isKnown = knows(held);
  const messages: ChatMessage[] = [];
  for (let page = 0; ; page++) {
    const answer = await fetchPage(roomId, page);
    messages.push(...answer.messages);
    if (held?.messages.length && answer.hasMoreData && !answer.messages.slice(-1).some(isKnown))
      continue;
    // Meanwhile others may have come over the socket, or older ones been asked for.
    const now = readHeld(roomId);
    const { hasMoreData } = (held?.messages.length && now) || answer;
    return { messages: mergeMessages(messages, now?.messages ?? []), hasMoreData };
  }
}

/** New ones push the older pages on: some of what such a page holds may be known. */
export async function fetchOlder(roomId: string): Promise<void> {
  const held = readHeld(roomId);
  const isKnown = knows(held);
  for (let page = Math.floor((held?.messages.length ?? 0) / MESSAGES_PER_PAGE); ; page++) {
    const { messages, hasMoreData } = await fetchPage(roomId, page);
    if (hasMoreData && messages.every(isKnown)) continue;
    // Nothing new has come: nobody has to be told that it was seen.
    const updatedAt = queryClient.getQueryState(messagesKey(roomId))?.dataUpdatedAt;
    return change(
      roomId,
      (now) => ({ messages: mergeMessages(now.messages, messages), hasMoreData }),
      updatedAt,
    );
  }
}

/** One that came over the socket. */
export async function addMessage(roomId: string, message: ChatMessage): Promise<void> {
  // The first answer, still on its way, may be without it.
  if (!readHeld(roomId))
    await queryClient
      .ensureQueryData({ queryKey: messagesKey(roomId), queryFn: () => fetchNewest(roomId) })
      .catch(() => undefined);
  change(roomId, (now) => ({ ...now, messages: mergeMessages([message], now.messages) }));
}

/** Asks again after a gap: an answer that is still on its way may be without what came in it. */
export function catchUp(roomId: string): void {
  const queryKey = messagesKey(roomId);
  void queryClient.cancelQueries({ queryKey }, { silent: true });
  void queryClient.invalidateQueries({ queryKey });
}

const change = (roomId: string, update: (now: HeldMessages) => HeldMessages, updatedAt?: number) =>
  void queryClient.setQueryData<HeldMessages>(messagesKey(roomId), (now) => now && update(now), {
    updatedAt,
  });
