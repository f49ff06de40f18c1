import { QueryObserver } from '@tanstack/react-query';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { ChatRoomMember, ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { chatService } from '../chatService';
import { noteViewer } from './useChatRoom';

afterEach(() => queryClient.clear());

it('still knows who has looked after an answer that was on its way before', async () => {
  const looks = { _id: 'liam', chatRoomViewedAt: 1 };
  const queryKey = chatService.getChatRoom.key('bar');
  const answers: (() => void)[] = [];
  const room = new QueryObserver<ChatRoomWithRelations>(queryClient, {
    queryKey,
    queryFn() {
      const answer = deserialize(ChatRoomWithRelations, { _id: 'bar', members: [{ ...looks }] });
      return new Promise((resolve) => answers.push(() => resolve(answer)));
    },
    initialData: deserialize(ChatRoomWithRelations, { _id: 'bar', members: [looks] }),
  });
  const stop = room.subscribe(() => undefined);
  looks.chatRoomViewedAt = 2;
  noteViewer('bar', deserialize(ChatRoomMember, looks));
  for (const answer of answers) answer();
  await new Promise(process.nextTick);
  expect(room.getCurrentResult().data?.members?.[0]?.chatRoomViewedAt).toBe(2);
  stop();
});
