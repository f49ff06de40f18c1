import { useRead } from '@/http/useRead';
import type { ChatRoomBody } from '@/model/scheduling/chat/endpoints';
import { chatService } from '../chatService';

/** How many people a room for these recipients would reach. */
export const useRoomReach = ({ customName, ...recipients }: ChatRoomBody) =>
  useRead({
    // The name changes nothing about it.
    queryKey: ['chat-room-reach', recipients],
    queryFn: () => chatService.createChatRoomDryRun({ customName, ...recipients }),
  });
