import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';

/** All of them, each once, the newest first; of two copies the first one stays. */
export function mergeMessages(...lists: (readonly ChatMessage[])[]): ChatMessage[] {
  const byId = new Map<string, ChatMessage>();
  for (const message of lists.flat()) if (!byId.has(message._id)) byId.set(message._id, message);
  return [...byId.values()].sort((a, b) => b.createdAt - a.createdAt);
}
