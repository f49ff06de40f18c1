import { createContext, useContext } from 'react';
import { DraftStore } from '../room/composer/DraftStore';
import type { ChatConnection, ConnectionState } from './ChatConnection';

type ChatContextValue = ConnectionState & {
  send: ChatConnection['send'];
  /** What somebody has begun to write stays there while they look elsewhere. */
  drafts: DraftStore;
};

export const ChatContext = createContext<ChatContextValue>({
  connected: false,
  send: () => Promise.reject(new Error('There is no chat around')),
  drafts: new DraftStore(),
});

export const useChatContext = () => useContext(ChatContext);
