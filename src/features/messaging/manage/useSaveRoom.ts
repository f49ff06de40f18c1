import { keyOf } from '@/http/reading';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import { type ChatRoomBody, chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { useChange } from '@/ui/form/useChange';
import { useCreate } from '@/ui/form/useCreate';
import { chatService } from '../chatService';
import { isAsWritten } from './isAsWritten';

/** What the form says of a room, or of a new one. */
export const readRoom = ({
  customName = '',
  memberIds = [],
  teamIds = [],
  skillIds = [],
  locationIds = [],
}: Partial<ChatRoom> = {}): ChatRoomBody => ({
  customName,
  memberIds,
  teamIds,
  skillIds,
  locationIds,
});

const change = (roomId: string, { customName, ...recipients }: ChatRoomBody) =>
  chatService.updateChatRoomName(roomId, customName, recipients);

/** Makes a room, or changes the one that the form was opened for. */
export function useSaveRoom(
  room: ChatRoom | undefined,
  { onCreated, onChanged }: { onCreated: (roomId: string) => void; onChanged: () => void },
) {
  const { language } = useTranslation().i18n;
  const ownId = useCurrentMember()?._id;
  const roomId = room?._id ?? '';
  const listKey = keyOf(chatEndpoints.getRooms);

  const creating = useCreate<ChatRoomBody, ChatRoom>({
    load: () => chatService.getAllChatRooms(language),
    isFrom: (one, body) => one.createdByMemberId === ownId && isAsWritten(one, body),
    write: (body, [made]) => {
      const { customName, ...recipients } = body;
      return made ? change(made._id, body) : chatService.createChatRoom(customName, recipients);
    },
    invalidates: [listKey],
    onDone: (created) => created && onCreated(created._id),
  });
  const changing = useChange({
    seen: readRoom(room),
    load: () => chatService.getChatRoom(roomId),
    read: readRoom,
    send: (body) => change(roomId, body),
    invalidates: [chatService.getChatRoom.key(roomId), listKey],
    onDone: onChanged,
  });
  return room ? changing : creating;
}
