/*
 * Describes the HTTP calls for chat rooms, their messages and polls, with the shapes that go in
 * and out. One body type serves the dry run, the creation and the update of a room, so what was
 * counted can be sent unchanged to create it. Lists of rooms and of messages are both paged, but
 * differently: rooms with `take` and a total, messages with `limit` and a flag.
 */
import { endpoint, type } from '@/http/endpoint';
import { Location } from '@/model/organisation/Location';
import { Member } from '@/model/organisation/Member';
import { Skill } from '@/model/organisation/Skill';
import { Team } from '@/model/organisation/Team';
import { ChatMessage, type ChatPollAnswer } from './ChatMessage';
import { ChatRoom, ChatRoomWithRelations } from './ChatRoom';

/** Whom a room or an announcement is for. */
export type ChatRecipients = {
  /**
   * All four lists are required; a way of choosing that is not used is sent as an empty list.
   */
  memberIds: string[];
  teamIds: string[];
  skillIds: string[];
  locationIds: string[];
};

/** The name is empty when the room has none of its own. */
export type ChatRoomBody = { customName: string } & ChatRecipients;

export type GetChatRoomsRequest = {
  search: string;
  lang: string;
  includeRelationships: boolean;
  take: number;
  skip: number;
};

export class GetChatRoomsResponse {
  /**
   * The rooms become the class with relations, which has places for members, teams, skills and
   * locations beside their ids.
   */
  static nested = { rooms: ChatRoomWithRelations };

  /**
   * With a `total` of 45 and 20 to a page, the rooms lie at `skip` 0, 20 and 40, the last page
   * holding 5.
   */
  rooms: ChatRoomWithRelations[] = [];
  /** All that match, on every page. */
  total!: number;
}

export class GetChatMessagesResponse {
  static nested = { messages: ChatMessage, members: Member };

  /** The newest first. */
  messages: ChatMessage[] = [];
  members: Member[] = [];
  /**
   * Has no default, unlike the lists: if the answer lacks it, it is undefined and reads as false.
   */
  hasMoreData!: boolean;
}

/** For whom a room can be made. */
export class GetChatFiltersResponse {
  static nested = { members: Member, teams: Team, skills: Skill, locations: Location };

  members: Member[] = [];
  teams: Team[] = [];
  skills: Skill[] = [];
  locations: Location[] = [];
}

/** How many members the room would have. */
export type ChatRoomDryRun = { total: number };

/**
 * An answer in square brackets is a list of that shape. `updateRoom` takes the whole body, so name
 * and recipients that stay the same have to be sent as well. `updateRoom`, `archiveRoom` and
 * `hideRoom` answer with a plain `ChatRoom`; putting that in place of a `ChatRoomWithRelations`
 * would lose the typed members, teams, skills and locations.
 */
export const chatEndpoints = {
  getRooms: endpoint('GET v1/groups/{groupId}/chat/rooms', {
    query: type<GetChatRoomsRequest>(),
    answer: GetChatRoomsResponse,
  }),
  /** The ids of the rooms. */
  getUnreadRooms: endpoint('GET v1/groups/{groupId}/chat/rooms/unread', {
    answer: [type<string>()],
  }),
  getRoom: endpoint('GET v1/groups/{groupId}/chat/rooms/{roomId}', {
    query: type<{ includeRelationships: boolean; includeAllMembers: boolean }>(),
    answer: ChatRoomWithRelations,
  }),
  createRoom: endpoint('POST v1/groups/{groupId}/chat', {
    body: type<ChatRoomBody>(),
    answer: ChatRoom,
  }),
  createRoomDryRun: endpoint('POST v1/groups/{groupId}/chat/dryrun', {
    body: type<ChatRoomBody>(),
    answer: type<ChatRoomDryRun>(),
  }),
  updateRoom: endpoint('PUT v1/groups/{groupId}/chat/rooms/{roomId}', {
    body: type<ChatRoomBody>(),
    answer: ChatRoom,
  }),
  archiveRoom: endpoint('POST v1/groups/{groupId}/chat/rooms/{roomId}/archive', {
    answer: ChatRoom,
  }),
  hideRoom: endpoint('POST v1/groups/{groupId}/chat/rooms/{roomId}/hide', {
    answer: ChatRoom,
  }),
  getMessages: endpoint('GET v1/groups/{groupId}/chat/rooms/{roomId}/messages', {
    query: type<{ includeRelationships: boolean; skip: number; limit: number }>(),
    answer: GetChatMessagesResponse,
  }),
  getPoll: endpoint('GET v1/groups/{groupId}/chat/rooms/{roomId}/messages/{messageId}/poll', {
    answer: [type<ChatPollAnswer>()],
  }),
  answerPoll: endpoint(
    'POST v1/groups/{groupId}/chat/rooms/{roomId}/messages/{messageId}/poll/{answerId}',
  ),
  getFilters: endpoint('GET v1/groups/{groupId}/chat/filters', { answer: GetChatFiltersResponse }),
};
