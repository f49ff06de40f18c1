import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { ChatClientEvents, ChatServerEvents } from '@/model/scheduling/chat/socketEvents';
import { companiesOf } from './data/companies';
import { roomsFor, showMessage, showRoom } from './data/conversations';
import type { Room } from './data/createWriter';
import { answerSoon, listen, look, tell, write } from './data/liveChat';
import { sessionsOf } from './data/sessions';
import { Viewer } from './data/Viewer';
import { checkField, type FieldOf } from './frame/fields';
import { languageOf } from './frame/languages';
import { found, Refusal } from './frame/Refusal';
import type { World } from './frame/World';
import { findWorld } from './worlds';

type ChatSocket = Socket<ChatClientEvents, ChatServerEvents>;
type Event = keyof ChatClientEvents;
type Sent<E extends Event> = Parameters<ChatClientEvents[E]>[0];

const ofRoom = { groupId: 'string', roomId: 'string' } as const;

const fields: { [E in Event]: FieldOf<Sent<E>> } = {
  join: ofRoom,
  leave: ofRoom,
  seen: ofRoom,
  message: {
    ...ofRoom,
    message: 'string',
    'attachmentPath?': 'string',
    'attachmentName?': 'string',
  },
  typing: { ...ofRoom, isTyping: 'boolean' },
};

/** Journeys hold, fail and read these as if they were endpoints. */
export type ChatEvent = `CHAT ${Event}`;
export const chatEvents = Object.keys(fields).map((event) => `CHAT ${event}`);

type Place = { viewer: Viewer; room: Room };

function serve(socket: ChatSocket, world: World, accountId: string) {
  const { host, 'accept-language': language } = socket.handshake.headers;
  const joined = new Map<string, Viewer>();

  function enter({ groupId, roomId }: Sent<'join'>): Place {
    const company = found(companiesOf(world).find(({ group }) => group._id === groupId));
    const member = found(company.members.find((one) => one.accountId === accountId));
    const viewer = new Viewer({ world, company, member, language: languageOf(language) });
    return { viewer, room: found(roomsFor(viewer, false).find(({ _id }) => _id === roomId)) };
  }

  const acts: { [E in Event]: (place: Place, sent: Sent<E>) => void } = {
    join: ({ viewer, room }) => void joined.set(room._id, viewer),
    leave: ({ room }) => void joined.delete(room._id),
    seen: ({ viewer, room }) => look(world, room, viewer.id),
    message({ viewer, room }, { groupId: _group, roomId: _room, ...content }) {
      write(viewer, room, viewer.id, content);
      answerSoon(viewer, room, viewer.id);
    },
    typing: ({ viewer, room }, { isTyping }) =>
      tell(world, { event: 'typing', room, memberId: viewer.id, isTyping }),
  };

  async function receive<E extends Event>(event: E, sent: Sent<E>, done?: () => void) {
    const failure = await world.journey?.receive({
      endpoint: `CHAT ${event}`,
      path: '/chat',
      query: {},
      body: sent,
      bearer: 'person',
      headers: {},
    });
    try {
      if (failure?.status) throw new Refusal(failure.status, 'Out of order');
      checkField(fields[event], sent, event);
      if (!failure || failure.hasActed) acts[event](enter(sent), sent);
      if (failure) socket.conn.close();
      else done?.();
    } catch (refusal) {
      if (!(refusal instanceof Refusal)) throw refusal;
      socket.emit('exception', { message: refusal.messageIn(languageOf(language)) });
    }
  }
  for (const event of Object.keys(fields) as Event[])
    socket.on(event, (sent: Sent<Event>, done?: () => void) => void receive(event, sent, done));

  const stop = listen(world, (happening) => {
    const { room } = happening;
    const viewer = joined.get(room._id);
    // Whoever was taken out of a room hears no more of it.
    if (!viewer || !roomsFor(viewer, false).includes(room)) return;
    const origin = `http://${host}`;
    if (happening.event === 'message')
      socket.emit('message', showMessage(happening.message, origin));
    else if (happening.event === 'typing') {
      const { memberId, isTyping } = happening;
      socket.emit('typing', { memberId, isTyping });
    } else {
      const { members = [] } = showRoom(room, viewer, origin, true);
      const member = members.find(({ _id }) => _id === happening.memberId);
      if (member) socket.emit('seen', { member });
    }
  });
  socket.on('disconnect', stop);
}

/** The live part of the chat. It ends with the server that it listens on. */
export function openChatSocket(http: HttpServer): Server {
  const sockets = new Server(http, { transports: ['websocket'], serveClient: false });
  sockets.of('/chat').use((socket, next) => {
    const { auth, headers } = socket.handshake;
    // A browser can send no header with it.
    const token = String(auth.token ?? headers.authorization ?? '').replace(/^Bearer /, '');
    const world = findWorld(token.split('.')[0]);
    const bearer = world && sessionsOf(world).identify(token);
    if (bearer?.kind !== 'person') return next(new Error('Unauthorized'));
    serve(socket, world!, bearer.session.accountId);
    next();
  });
  return sockets;
}
