/*
 * Checks the defaults of chat messages, what copying one carries along, and when a member counts
 * as having seen it.
 */
import { deserialize } from '@/http/deserialize';
import { ChatMessage } from './ChatMessage';
import { ChatRoomMember, ChatRoomWithRelations } from './ChatRoom';

it('takes a message without a type for an ordinary one', () => {
  const messages = deserialize(ChatMessage, [{}, { type: 'POLL' }]);
  expect(messages.map(({ type }) => type)).toEqual(['MESSAGE', 'POLL']);
});

it('copies the last message of a room without what was worked out for it', () => {
  const [room] = deserialize(ChatRoomWithRelations, [{ lastMessage: { createdAt: 5 } }]);
  // This read has to come before the copy: it works out the date that the copy must not contain.
  // `Object.assign` takes own enumerable properties, so a date stored as one would show up below.
  expect(room?.lastMessage?.createdAtDateTime.toMillis()).toBe(5);
  expect(Object.assign({}, room?.lastMessage)).toEqual({ createdAt: 5, type: 'MESSAGE' });
});

it.each([
  [undefined, false],
  [99, false],
  [100, true],
])('a member who looked at %s has seen the message of 100: %s', (chatRoomViewedAt, expected) => {
  expect(deserialize(ChatRoomMember, { chatRoomViewedAt }).hasSeen({ createdAt: 100 })).toBe(
    expected,
  );
});
