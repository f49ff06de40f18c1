/*
 * Opens a ChatConnection on mounting, closes it on unmounting, and replaces it when the url
 * changes. Its state arrives through the state setter and goes down the tree together with `send`
 * and the drafts.
 */
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { useAppConfigContext } from '@/startup/AppConfigContext';
import { chatService } from '../chatService';
import { DraftStore } from '../room/composer/DraftStore';
import { ChatConnection, type ConnectionState } from './ChatConnection';
import { ChatContext } from './ChatContext';

/** Keeps the chat's connection for as long as the chat is there. */
export function ChatContextProvider({ children }: PropsWithChildren) {
  const { apiChatUrl: url } = useAppConfigContext();
  const connection = useRef<ChatConnection>(undefined);
  // Made once by the initialiser, so the drafts outlast a change of url.
  const [drafts] = useState(() => new DraftStore());
  const [state, onChange] = useState<ConnectionState>({ connected: false });

  useEffect(() => {
    const opened = new ChatConnection({
      url,
      onChange,
      tryToken: chatService.getChatRoomsUnread,
    });
    connection.current = opened;
    return () => opened.close();
  }, [url]);

  // Looks up the connection at the moment of the call, so it reaches the current one. Before the
  // effect has run there is none, and the promise is rejected.
  const send: ChatConnection['send'] = (event, content) =>
    connection.current?.send(event, content) ?? Promise.reject(new Error('The chat is closed'));
  return <ChatContext value={{ ...state, send, drafts }}>{children}</ChatContext>;
}
