import { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import { isAsWritten } from './isAsWritten';

const body = {
  customName: '',
  memberIds: ['ana', 'ben'],
  teamIds: [],
  skillIds: [],
  locationIds: [],
};

it.each([
  ['the same people in another order', { memberIds: ['ben', 'me', 'ana'] }, true],
  ['somebody else', { memberIds: ['ana', 'eve'] }, false],
  ['a team, too', { memberIds: ['ana', 'ben'], teamIds: ['kitchen'] }, false],
  ['the same people under a name', { memberIds: ['ana', 'ben'], customName: 'Bar' }, false],
])('a nameless room for two is found in one for %s: %s', (_case, room, expected) => {
  const found = Object.assign(new ChatRoom(), { createdByMemberId: 'me' }, room);
  expect(isAsWritten(found, body)).toBe(expected);
});
