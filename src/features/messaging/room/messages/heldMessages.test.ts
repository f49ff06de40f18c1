import { QueryObserver } from '@tanstack/react-query';
import { queryClient } from '@/http/queryClient';
import { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { GetChatMessagesResponse } from '@/model/scheduling/chat/endpoints';
import { chatService, MESSAGES_PER_PAGE } from '../../chatService';
import {
  addMessage,
  catchUp,
  fetchNewest,
  fetchOlder,
  messagesKey,
  readHeld,
} from './heldMessages';

jest.mock('../../chatService', () => ({
  MESSAGES_PER_PAGE: 50,
  chatService: { getChatRoomMessages: jest.fn() },
}));

/** Numbered from the oldest on, as they stand at the service. */
let count = 0;
const create = (number: number) =>
  Object.assign(new ChatMessage(), { _id: String(number), createdAt: number });
const numbers = () => readHeld('room')?.messages.map(({ _id }) => Number(_id));
const downTo = (newest: number, oldest: number) =>
  Array.from({ length: newest - oldest + 1 }, (_, index) => newest - index);

beforeEach(() => {
  queryClient.clear();
  count = 230;
  jest.mocked(chatService.getChatRoomMessages).mockImplementation(async (_roomId, page) => {
    const newest = count - page * MESSAGES_PER_PAGE;
    const oldest = Math.max(1, newest - MESSAGES_PER_PAGE + 1);
    const messages = downTo(newest, oldest).map(create);
    return Object.assign(new GetChatMessagesResponse(), {
      messages,
      members: [],
      hasMoreData: oldest > 1,
    });
  });
});

afterAll(() => queryClient.clear());

const sync = async () => queryClient.setQueryData(messagesKey('room'), await fetchNewest('room'));

it('begins with the newest page', async () => {
  await sync();
  expect(numbers()).toEqual(downTo(230, 181));
});

it('fills the gap after a lost connection, however many have come', async () => {
  await sync();
  count = 350;
  await sync();
  expect(numbers()).toEqual(downTo(350, 181));
});

it('fills the gap also behind what has come over the socket since', async () => {
  await sync();
  count = 350;
  for (const number of [349, 350]) void addMessage('room', create(number));
  await sync();
  expect(numbers()).toEqual(downTo(350, 181));
});

it('finds the older ones of a room that was empty', async () => {
  count = 0;
  await sync();
  count = 60;
  await sync();
  expect(readHeld('room')?.hasMoreData).toBe(true);
});

/** The room opens: its first answer is on its way. */
const open = () =>
  new QueryObserver(queryClient, {
    queryKey: messagesKey('room'),
    queryFn: () => fetchNewest('room'),
  }).subscribe(() => undefined);

it('keeps what comes over the socket while the first answer is on its way', async () => {
  const close = open();
  expect(readHeld('room')).toBeUndefined();
  await addMessage('room', create(231));
  expect(numbers()).toEqual(downTo(231, 181));
  close();
});

it('asks again for what an answer on its way may be without', async () => {
  const close = open();
  count = 235;
  catchUp('room');
  await queryClient.ensureQueryData({ queryKey: messagesKey('room') });
  expect(numbers()).toEqual(downTo(235, 186));
  close();
});

it('goes back without repeats to the first message, while new ones push the pages on', async () => {
  await sync();
  for (const number of downTo(290, 231).reverse()) void addMessage('room', create(number));
  count = 290;
  while (readHeld('room')?.hasMoreData) await fetchOlder('room');
  expect(numbers()).toEqual(downTo(290, 1));
});

it('ends at a page with nothing on it, though the service speaks of more', async () => {
  const answer = jest.mocked(chatService.getChatRoomMessages).getMockImplementation()!;
  jest.mocked(chatService.getChatRoomMessages).mockImplementation(async (...asked) => {
    const page = await answer(...asked);
    if (asked[1] > 9) throw new Error('It would ask for ever');
    return Object.assign(page, { hasMoreData: true });
  });
  await sync();
  while (readHeld('room')?.hasMoreData) await fetchOlder('room');
  expect(numbers()).toEqual(downTo(230, 1));
});

it('keeps what comes over the socket while an answer is on its way', async () => {
  await sync();
  const answer = fetchNewest('room');
  void addMessage('room', create(231));
  queryClient.setQueryData(messagesKey('room'), await answer);
  expect(numbers()?.slice(0, 2)).toEqual([231, 230]);
});
