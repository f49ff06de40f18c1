import { useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import { type ChatRoomBody, chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { keyOf } from '@/http/reading';
import { useWrite } from '@/http/useWrite';
import { chatService } from '../chatService';
import { isAsWritten } from './isAsWritten';

/** Changes the room, or makes a new one: once, also when an answer is lost on the way. */
export function useSaveRoom(room: ChatRoom | undefined, onDone: (saved: ChatRoom) => void) {
  const { language: lang } = useTranslation().i18n;
  const ownId = useCurrentMember()?._id;
  /** The rooms like the new one that were there before it was sent. */
  const formerIds = useRef<string[]>(undefined);

  async function findRoomsLike(body: ChatRoomBody): Promise<ChatRoom[]> {
    const filters = { search: body.customName, lang, includeRelationships: true };
    const { rooms } = (await chatService.getChatRooms(filters, 0)).response;
    return rooms.filter((one) => one.createdByMemberId === ownId && isAsWritten(one, body));
  }

  return useWrite({
    async write(body: ChatRoomBody): Promise<ChatRoom> {
      const { customName, ...recipients } = body;
      if (room) return chatService.updateChatRoomName(room._id, customName, recipients);
      formerIds.current = (await findRoomsLike(body)).map(({ _id }) => _id);
      return chatService.createChatRoom(customName, recipients);
    },
    async findAnswer(body) {
      const known = formerIds.current;
      return known && (await findRoomsLike(body)).find(({ _id }) => !known.includes(_id));
    },
    invalidates: [
      ...(room ? [chatService.getChatRoom.key(room._id)] : []),
      keyOf(chatEndpoints.getRooms),
    ],
    onDone,
  });
}
