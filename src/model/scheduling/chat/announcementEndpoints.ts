/*
 * Describes the HTTP calls for announcements and the classes of their answers. An announcement is
 * a chat room, so its body extends that of a room and its messages are ordinary `ChatMessage`
 * objects. Creating one differs from creating a room in that it goes out as form data, which lets
 * files travel along.
 */
import { endpoint, type } from '@/http/endpoint';
import { Announcement, AnnouncementWithMembers } from './Announcement';
import { ChatMessage, type CreateChatPoll } from './ChatMessage';
import type { ChatRoomBody } from './endpoints';

export class GetAnnouncementsResponse {
  static nested = { announcements: Announcement };

  /**
   * Stands when the answer lacks the key, so callers can loop without a check.
   */
  announcements: Announcement[] = [];
}

export class GetAnnouncementMessagesResponse {
  static nested = { messages: ChatMessage };

  messages: ChatMessage[] = [];
}

/** A new announcement, with its title as its name. */
export type AnnouncementBody = { message: string; poll?: CreateChatPoll } & ChatRoomBody;

/**
 * Shared by the calls that need just this flag; `get` has a type of its own because it also asks
 * for `includeAllMembers`. For `getAttachmentUrl`, the announcement's id goes in as `chatRoomId`,
 * not `announcementId`.
 */
const withRelations = type<{ includeRelationships: boolean }>();

export const announcementEndpoints = {
  getAll: endpoint('GET v1/groups/{groupId}/announcements', {
    query: withRelations,
    answer: GetAnnouncementsResponse,
  }),
  /** The ids of those that the person has not seen. */
  getUnread: endpoint('GET v1/groups/{groupId}/announcements/unread', {
    query: withRelations,
    answer: [type<string>()],
  }),
  get: endpoint('GET v1/groups/{groupId}/announcements/{announcementId}', {
    query: type<{ includeRelationships: boolean; includeAllMembers: boolean }>(),
    answer: AnnouncementWithMembers,
  }),
  getMessages: endpoint('GET v1/groups/{groupId}/announcements/{announcementId}/messages', {
    query: withRelations,
    answer: GetAnnouncementMessagesResponse,
  }),
  /** The part "data" of the form holds an `AnnouncementBody`, its parts "files" what is attached. */
  create: endpoint('POST v1/groups/{groupId}/announcements', {
    body: type<FormData>(),
    answer: Announcement,
  }),
  archive: endpoint('POST v1/groups/{groupId}/announcements/{announcementId}/archive'),
  getAttachmentUrl: endpoint('GET v1/groups/{groupId}/announcements/{chatRoomId}/attachment', {
    query: type<{ fileName: string }>(),
    answer: type<string>(),
  }),
};
