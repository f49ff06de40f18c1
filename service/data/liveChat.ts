/*
 * Keeps chat rooms moving and lets listeners follow along. `look` and `write` change the room
 * first and then call `tell`, so a listener that reads the room finds the change already there.
 * `tell` hands the happening to the listeners of the same world, and `answerSoon` uses the same
 * functions on a delay to play a colleague.
 */
import { randomUUID } from 'node:crypto';
import type { Json } from '@/http/Json';
import { type ChatMessage, ChatMessageType } from '@/model/scheduling/chat/ChatMessage';
import { perWorld, type World } from '../frame/World';
import type { Room } from './createWriter';
import { memberNameOf } from './memberNameOf';
import { participantsOf } from './participantsOf';
import type { Workplace } from './perCompany';

/** What those who look at a room hear at once. */
type Happening = { room: Room } & (
  | { event: 'message'; message: Json<ChatMessage> }
  | { event: 'seen'; memberId: string }
  | { event: 'typing'; memberId: string; isTyping: boolean }
);

const listenersOf = perWorld(() => new Set<(happening: Happening) => void>());

/**
 * Hands back the function that ends the listening. Listeners sit in a Set, so adding the same
 * function twice still calls it once, and one removal is enough.
 */
export function listen(world: World, listener: (happening: Happening) => void): () => void {
  listenersOf(world).add(listener);
  return () => void listenersOf(world).delete(listener);
}

export function tell(world: World, happening: Happening): void {
  // Runs the listeners one after another within the call, so one that throws stops the rest and
  // the error reaches whoever called `look` or `write`.
  for (const listener of listenersOf(world)) listener(happening);
}

export function look(world: World, room: Room, memberId: string): void {
  room.viewedAt[memberId] = world.now();
  tell(world, { event: 'seen', room, memberId });
}

type Content = Pick<ChatMessage, 'message' | 'attachmentPath' | 'attachmentName'>;

export function write(
  { world, company }: Workplace,
  room: Room,
  memberId: string,
  content: Content,
): void {
  // `content` is spread first so that the id, author and time set below win over fields of the
  // same name.
  const message = {
    ...content,
    _id: randomUUID(),
    type: ChatMessageType.MESSAGE,
    chatRoomId: room._id,
    memberId,
    memberName: memberNameOf(company, memberId),
    createdAt: world.now(),
  };
  room.messages.push(message);
  tell(world, { event: 'message', room, message });
}

const answers = ['Merci!', 'Got it, thanks.', '👍', 'On my way.', 'Parfait, à tantôt.', 'Claro.'];

/**
 * Gives undefined for an empty list, since the index is then 0. With six entries, a random 0.99
 * gives index 5, the last.
 */
const pick = <T>(list: readonly T[]) => list[Math.floor(Math.random() * list.length)];

/** Now and then a colleague reads what was written, and answers it. */
export function answerSoon(place: Workplace, room: Room, writerId: string): void {
  const { world, company } = place;
  // The writer is left out so that nobody answers their own message; in a room without others
  // `pick` finds nobody.
  const colleague = pick(participantsOf(room, company).filter(({ _id }) => _id !== writerId));
  if (!colleague) return;
  const { _id: memberId } = colleague;
  world.later(2, () => look(world, room, memberId));
  // About three times in ten the colleague reads the message and leaves it at that.
  if (Math.random() < 0.3) return;
  world.later(3, () => tell(world, { event: 'typing', room, memberId, isTyping: true }));
  // The delays 2, 3 and 6 keep the order of reading, typing and answering. Typing ends before the
  // message is told, so the sign does not linger beside the answer.
  world.later(6, () => {
    tell(world, { event: 'typing', room, memberId, isTyping: false });
    write(place, room, memberId, { message: pick(answers) });
  });
}
