import { fileEndpoints } from '@/model/organisation/endpoints';
import { getLocalizedName } from '@/model/organisation/getLocalizedName';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { fullNameOf } from '@/model/organisation/personNames';
import { ChatRoomStatus } from '@/model/scheduling/chat/ChatRoom';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { addRoom, changeRoom, roomsFor, showMessage, showRoom } from '../data/conversations';
import type { Room } from '../data/createWriter';
import { participantsOf } from '../data/participantsOf';
import { settingsOf } from '../data/groupSettings';
import { showMember, sideListsFor } from '../data/sideLists';
import { keepFile } from '../data/uploads';
import type { Call } from '../frame/call';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';

const ofOne = { query: { includeRelationships: 'boolean', includeAllMembers: 'boolean' } } as const;

const roomBody = {
  customName: 'string',
  memberIds: ['string'],
  teamIds: ['string'],
  skillIds: ['string'],
  locationIds: ['string'],
} as const;

const pick = (rooms: Room[], id: string) => found(rooms.find(({ _id }) => _id === id));

/** The room in the path, which only an administrator or whoever made it may change. */
function ownRoomIn({ params, viewer }: Call<{ roomId: string }>): Room {
  const room = pick(roomsFor(viewer, false), params.roomId);
  if (!viewer.member.isAdmin && room.createdByMemberId !== viewer.id)
    throw new Refusal(403, 'Somebody else has made this room');
  return room;
}

export const messaging = [
  handle(
    chatEndpoints.getRooms,
    {
      query: {
        search: 'string',
        lang: 'string',
        includeRelationships: 'boolean',
        take: 'number',
        skip: 'number',
      },
    },
    (call) => {
      const { viewer } = call;
      const { search, lang, skip, take } = call.query;
      const matching = roomsFor(viewer, false)
        .map((room) => showRoom(room, viewer, call.origin))
        .filter((room) => {
          const people = room.members?.map(fullNameOf) ?? [];
          const words = [room.customName, getLocalizedName(room.names, lang), ...people].join(' ');
          return makeSearchable(words).includes(makeSearchable(search));
        });
      return { rooms: matching.slice(skip, skip + take), total: matching.length };
    },
  ),
  handle(chatEndpoints.getRoom, ofOne, (call) => {
    const { viewer } = call;
    const room = pick(roomsFor(viewer, false), call.params.roomId);
    return showRoom(room, viewer, call.origin, call.query.includeAllMembers);
  }),
  handle(
    chatEndpoints.getMessages,
    { query: { includeRelationships: 'boolean', skip: 'number', limit: 'number' } },
    (call) => {
      const { viewer } = call;
      const { skip, limit } = call.query;
      const newestFirst = [...pick(roomsFor(viewer, false), call.params.roomId).messages].reverse();
      const messages = newestFirst
        .slice(skip, skip + limit)
        .map((message) => showMessage(message, call.origin));
      return {
        messages,
        members: sideListsFor(messages, viewer).members,
        hasMoreData: skip + limit < newestFirst.length,
      };
    },
  ),
  handle(chatEndpoints.getFilters, (call) => {
    const { viewer } = call;
    const { members, teams, skills, locations } = call.company;
    return { members: members.map((one) => showMember(one, viewer)), teams, skills, locations };
  }),
  handle(chatEndpoints.createRoomDryRun, { body: roomBody }, ({ body, company }) => ({
    total: participantsOf(body, company).length,
  })),
  handle(chatEndpoints.createRoom, { body: roomBody }, (call) => {
    const { viewer } = call;
    if (!settingsOf(call.company).chatPrivacy.canCreateChat)
      throw new Refusal(403, 'Nobody makes rooms here');
    const others = participantsOf(call.body, call.company).filter(({ _id }) => _id !== viewer.id);
    if (!others.length)
      throw new Refusal(400, {
        en: 'Choose somebody to talk to.',
        fr: 'Choisissez à qui parler.',
        es: 'Elija con quién hablar.',
      });
    return showRoom(addRoom(viewer, call.body), viewer, call.origin);
  }),
  handle(chatEndpoints.updateRoom, { body: roomBody }, (call) => {
    const { viewer } = call;
    const room = ownRoomIn(call);
    changeRoom(room, call.body);
    return showRoom(room, viewer, call.origin);
  }),
  handle(chatEndpoints.archiveRoom, (call) => {
    const { viewer } = call;
    const room = ownRoomIn(call);
    room.status = ChatRoomStatus.ARCHIVED;
    return showRoom(room, viewer, call.origin);
  }),
  handle(fileEndpoints.uploadToChat, { body: 'unknown' }, async (call) => {
    pick(roomsFor(call.viewer, false), call.params.roomId);
    const files = call.body.getAll('files').filter((part) => part instanceof File);
    if (!files.length) throw new Refusal(400, 'The form has no file');
    return Promise.all(files.map((file) => keepFile(call.world, file)));
  }),
];
