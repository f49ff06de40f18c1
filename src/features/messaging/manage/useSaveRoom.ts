import { useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import { type ChatRoomBody, chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { keyOf } from '@/http/reading';
import { useCreateOnce } from '@/ui/form/useCreateOnce';
import { chatService } from '../chatService';
import { isAsWritten } from './isAsWritten';

const change = ({ _id }: ChatRoom, { customName, ...recipients }: ChatRoomBody) =>
  chatService.updateChatRoomName(_id, customName, recipients);

/** Changes the room, or makes a new one: once, also when an answer is lost on the way. */
export function useSaveRoom(room: ChatRoom | undefined, onDone: (saved: ChatRoom) => void) {
  const { language: lang } = useTranslation().i18n;
  const ownId = useCurrentMember()?._id;
  /** The rooms like the new one that were there before it was sent. */
  const formerIds = useRef<string[]>([]);

  async function findRoomsLike(body: ChatRoomBody): Promise<ChatRoom[]> {
    const filters = { search: body.customName, lang, includeRelationships: true };
    const { rooms } = (await chatService.getChatRooms(filters, 0)).response;
    return rooms.filter((one) => one.createdByMemberId === ownId && isAsWritten(one, body));
  }
  async function keepFormer(body: ChatRoomBody) {
    formerIds.current.push(...(await findRoomsLike(body)).map(({ _id }) => _id));
  }

  return useCreateOnce<ChatRoomBody, ChatRoom>({
    async create(body) {
      if (room) return change(room, body);
      await keepFormer(body);
      const { customName, ...recipients } = body;
      return chatService.createChatRoom(customName, recipients);
    },
    find: async (body) =>
      room
        ? undefined
        : (await findRoomsLike(body)).find(({ _id }) => !formerIds.current.includes(_id)),
    async change(created, body) {
      await keepFormer(body);
      return change(created, body);
    },
    invalidates: [
      ...(room ? [chatService.getChatRoom.key(room._id)] : []),
      keyOf(chatEndpoints.getRooms),
    ],
    onDone: (saved) => saved && onDone(saved),
  });
}
