/*
 * Checks the label for members beyond the first two: loaded members win over `memberCount`, and
 * only they are capped, so 100 of them give "99+" but a bare count of 150 gives "+148".
 */
import { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { countOthers } from './countOthers';

const members = (length: number) => Array.from({ length }, () => new ChatRoomMember());

it.each([
  [{}, undefined],
  [{ members: members(2), memberCount: 9 }, undefined],
  [{ members: members(3) }, '+1'],
  [{ members: members(99) }, '+97'],
  [{ members: members(100) }, '99+'],
  [{ memberCount: 150 }, '+148'],
])('%# a room shows that there are %s more', (room, expected) =>
  expect(countOthers(room)).toBe(expected),
);
