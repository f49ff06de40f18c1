import { isGone } from '@/http/isGone';
import { keyOf } from '@/http/reading';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { announce } from '@/platform/announce';
import { chatService } from '../chatService';

/** Archives a room. One that is not there any more is done, though the first answer was lost. */
export function useArchiveRoom() {
  const { t } = useTranslation();
  return useWrite({
    mayRepeat: true,
    write: (roomId: string) => isGone(chatService.deleteChatRoom(roomId)),
    invalidates: [keyOf(chatEndpoints.getRooms), chatService.getChatRoomsUnread.key()],
    onDone: () => announce(t('done')),
  });
}
