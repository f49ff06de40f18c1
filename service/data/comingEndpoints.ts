import { endpoint, type } from '@/http/endpoint';
import type { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import type { DateAvailabilityWithRelations } from '@/model/scheduling/availability/DateAvailability';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import type { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';

/*
 * What the service answers already though no screen asks for it yet. Each definition moves into the app,
 * beside its records, with the feature that calls it.
 */

class GetAnnouncementsResponse {
  static nested = { announcements: ChatRoomWithRelations };

  announcements!: ChatRoomWithRelations[];
}

class GetAnnouncementMessagesResponse {
  static nested = { messages: ChatMessage };

  messages!: ChatMessage[];
}

type AvailabilityRequest = (WeekDayAvailabilityWithRelations | DateAvailabilityWithRelations) & {
  objectType: AvailabilityType;
};

const withRelations = type<{ includeRelationships: boolean }>();

export const announcementEndpoints = {
  getAll: endpoint('GET v1/groups/{groupId}/announcements', {
    query: withRelations,
    answer: GetAnnouncementsResponse,
  }),
  getUnread: endpoint('GET v1/groups/{groupId}/announcements/unread', {
    query: withRelations,
    answer: [type<string>()],
  }),
  get: endpoint('GET v1/groups/{groupId}/announcements/{announcementId}', {
    query: type<{ includeRelationships: boolean; includeAllMembers: boolean }>(),
    answer: ChatRoomWithRelations,
  }),
  getMessages: endpoint('GET v1/groups/{groupId}/announcements/{announcementId}/messages', {
    query: withRelations,
    answer: GetAnnouncementMessagesResponse,
  }),
  getAttachmentUrl: endpoint('GET v1/groups/{groupId}/announcements/{chatRoomId}/attachment', {
    query: type<{ fileName: string }>(),
    answer: type<string>(),
  }),
};

export const requestEndpoints = {
  getAvailabilities: endpoint('POST v1/groups/{groupId}/requests/availability/get', {
    body: type<
      FilterPayload & {
        approvalStatus: ApprovalStatus;
        q: string;
        skip: number;
        take: number;
        sort: { createdAt: -1 };
      }
    >(),
    answer: type<{
      data: AvailabilityRequest[];
      pendingTotal: number;
      approvedTotal: number;
      declinedTotal: number;
    }>(),
  }),
};
