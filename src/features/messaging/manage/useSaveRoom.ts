import { useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import type { ChatRoomBody } from '@/model/scheduling/chat/endpoints';
import { useWrite } from '@/http/useWrite';
import { chatService } from '../chatService';
import { roomKey } from '../room/useChatRoom';
import { listedRooms, roomsKey } from '../rooms/useChatRooms';
import { isAsWritten } from './isAsWritten';

/** Changes the room, or makes a new one: once, also when an answer is lost on the way. */
export function useSaveRoom(room: ChatRoom | undefined, onDone: (saved: ChatRoom) => void) {
  const { language: lang } = useTranslation().i18n;
  const ownId = useCurrentMember()?._id;
  const formerIds = useRef<string[]>([]);
  return useWrite({
    write: ({ customName, ...recipients }: ChatRoomBody): Promise<ChatRoom> => {
      formerIds.current = listedRooms().map(({ _id }) => _id);
      return room
        ? chatService.updateChatRoomName(room._id, customName, recipients)
        : chatService.createChatRoom(customName, recipients);
    },
    async findAnswer(body) {
      if (room) return undefined;
      const filters = { search: body.customName, lang, includeRelationships: true };
      const { rooms } = (await chatService.getChatRooms(filters, 0)).response;
      return rooms.find(
        (one) =>
          !formerIds.current.includes(one._id) &&
          one.createdByMemberId === ownId &&
          isAsWritten(one, body),
      );
    },
    invalidates: room ? [roomKey(room._id), roomsKey] : [roomsKey],
    onDone,
  });
}
