import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { type ChatRoomBody, chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { chatService } from '../chatService';

/** How many people a room for these recipients would reach. */
export const useRoomReach = ({ customName, ...recipients }: ChatRoomBody) =>
  useRead({
    // The name changes nothing about it.
    queryKey: keyOf(chatEndpoints.createRoomDryRun, recipients),
    queryFn: () => chatService.createChatRoomDryRun({ customName, ...recipients }),
  });
