import { useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import type { ChatRoomBody } from '@/model/scheduling/chat/endpoints';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { useWrite } from '@/http/useWrite';
import { chatService } from '../chatService';
import { roomKey } from '../room/useChatRoom';
import { roomsKey } from '../rooms/useChatRooms';
import { isAsWritten } from './isAsWritten';

/** Changes the room, or makes a new one: once, also when an answer is lost on the way. */
export function useSaveRoom(room: ChatRoom | undefined, onDone: (saved: ChatRoom) => void) {
  const { language: lang } = useTranslation().i18n;
  const ownId = useCurrentMember()?._id;
  const sentAt = useRef(0);
  return useWrite({
    write: ({ customName, ...recipients }: ChatRoomBody): Promise<ChatRoom> => {
      sentAt.current = Date.now();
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
          one.createdByMemberId === ownId &&
          isAsWritten(one, body) &&
          Math.abs(one.createdAt - sentAt.current) < NUMBER_OF_MILLISECONDS_PER_MINUTE,
      );
    },
    invalidates: room ? [roomKey(room._id), roomsKey] : [roomsKey],
    onDone,
  });
}
