import { getLocalizedName } from '@/model/organisation/getLocalizedName';
import { makeSearchable } from '@/model/organisation/makeSearchable';
import { fullNameOf } from '@/model/organisation/personNames';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { announcementEndpoints } from '../data/comingEndpoints';
import { isUnread, roomsFor, showMessage, showRoom } from '../data/conversations';
import type { Room } from '../data/createRooms';
import { participantsOf } from '../data/participantsOf';
import { showMember, sideListsFor } from '../data/sideLists';
import { Viewer } from '../data/Viewer';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { found } from '../frame/Refusal';

const withRelations = { query: { includeRelationships: 'boolean' } } as const;
const ofOne = { query: { includeRelationships: 'boolean', includeAllMembers: 'boolean' } } as const;

const pick = (rooms: Room[], id: string) => found(rooms.find(({ _id }) => _id === id));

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
      const viewer = new Viewer(call);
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
    const viewer = new Viewer(call);
    return showRoom(pick(roomsFor(viewer, false), call.params.roomId), viewer, call.origin);
  }),
  handle(
    chatEndpoints.getMessages,
    { query: { includeRelationships: 'boolean', skip: 'number', limit: 'number' } },
    (call) => {
      const viewer = new Viewer(call);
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
  // An announcement's poll is asked for as if it stood in a room.
  handle(chatEndpoints.getPoll, (call) => {
    const viewer = new Viewer(call);
    const rooms = [...roomsFor(viewer, false), ...roomsFor(viewer, true)];
    return pick(rooms, call.params.roomId).pollResults;
  }),
  handle(chatEndpoints.getFilters, (call) => {
    const viewer = new Viewer(call);
    const { members, teams, skills, locations } = call.company;
    return { members: members.map((one) => showMember(one, viewer)), teams, skills, locations };
  }),
  handle(
    chatEndpoints.createRoomDryRun,
    {
      body: {
        customName: 'string',
        memberIds: ['string'],
        teamIds: ['string'],
        skillIds: ['string'],
        locationIds: ['string'],
      },
    },
    ({ body, company }) => ({ total: participantsOf(body, company).length }),
  ),

  handle(announcementEndpoints.getAll, withRelations, (call) => {
    const viewer = new Viewer(call);
    return {
      announcements: roomsFor(viewer, true).map((room) => showRoom(room, viewer, call.origin)),
    };
  }),
  handle(announcementEndpoints.getUnread, withRelations, (call) => {
    const viewer = new Viewer(call);
    return roomsFor(viewer, true)
      .filter((room) => isUnread(room, viewer.id))
      .map(({ _id }) => _id);
  }),
  handle(announcementEndpoints.get, ofOne, (call) => {
    const viewer = new Viewer(call);
    return showRoom(pick(roomsFor(viewer, true), call.params.announcementId), viewer, call.origin);
  }),
  handle(announcementEndpoints.getMessages, withRelations, (call) => {
    const { messages } = pick(roomsFor(new Viewer(call), true), call.params.announcementId);
    return { messages: messages.map((message) => showMessage(message, call.origin)) };
  }),
  handle(
    announcementEndpoints.getAttachmentUrl,
    { query: { fileName: 'string' } },
    ({ origin, query }) => pictureUrl(origin, query.fileName),
  ),
];
