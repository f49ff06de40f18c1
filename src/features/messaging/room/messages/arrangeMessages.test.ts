import { deserialize } from '@/http/deserialize';
import { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { arrangeMessages } from './arrangeMessages';

const noon = new Date(2025, 5, 10, 12).getTime();

const message = (memberId: string, createdAt: number) =>
  deserialize(ChatMessage, { _id: `${memberId} ${createdAt - noon}`, memberId, createdAt });
const viewer = (_id: string, chatRoomViewedAt?: number) =>
  deserialize(ChatRoomMember, { _id, chatRoomViewedAt });

it('joins what one person writes in a row, until the next day', () => {
  const yesterday = noon - 86_400_000;
  const rows = arrangeMessages(
    [
      message('me', noon + 4),
      message('liam', noon + 3),
      message('liam', noon + 2),
      message('liam', noon + 1),
      message('liam', yesterday),
    ],
    [],
    'me',
  );
  const shape = rows.map((row) => [
    row.isOwn,
    row.isFirstOfDay,
    row.continuesOlder,
    row.continuesNewer,
  ]);
  expect(shape).toEqual([
    [false, true, false, false],
    [false, true, false, true],
    [false, false, true, true],
    [false, false, true, false],
    [true, false, false, false],
  ]);
});

it('shows who has read up to where, and always for the newest', () => {
  const members = [
    viewer('ben', noon + 2),
    viewer('emma'),
    viewer('liam', noon + 1),
    viewer('me', noon),
  ];
  const rows = arrangeMessages(
    [
      message('me', noon + 3),
      message('me', noon + 2),
      message('me', noon + 1),
      message('me', noon),
    ],
    members,
    'me',
  );
  expect(rows.map(({ hasOwnViewers }) => hasOwnViewers)).toEqual([false, true, true, true]);
});
