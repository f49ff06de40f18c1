import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import { Member, SimplifiedMember } from '@/model/organisation/Member';
import type { EventPremium } from '../clocking/EventPremium';
import {
  EventAnswer,
  type EventAnswerResponse,
  type EventAnswerResponseStatus,
} from '../event/EventAnswer';
import { GetEventResponse } from '../event/GetEventResponse';
import type { RecurrenceRequest } from '../event/RecurrenceRequest';
import { ScheduleEvent } from '../event/ScheduleEvent';
import { InvitationRule } from './InvitationRule';
import {
  FindAvailableMembersResponse,
  GetMemberAffinitiesResponse,
  type InvitationLimits,
  MemberAffinity,
} from './MemberAffinity';

/** The shift to find members for, which may not exist yet. */
export type ShiftOptions = {
  eventId?: string;
  startsAt: number;
  endsAt: number;
  teamId?: string;
  skillId?: string;
  locationId?: string;
  rrule?: string;
  timeZone: string;
  locale: string;
  invitationRuleId?: string;
  minimumRating?: number;
  qualifications?: { _id: string }[];
  memberIdsToExclude?: string[];
  settings?: { breakPeriodInM: number };
  recommendedOnly?: boolean;
  /** Somebody has the shift, and is to be replaced. */
  isReplacement?: boolean;
};

export type GetMemberAffinitiesRequest = ShiftOptions & {
  q: string;
  memberIdsToInclude?: string[];
  forTeamIds?: string[];
  forSkillIds?: string[];
  forLocationIds?: string[];
  includeNotAvailable?: boolean;
  includeConflictingSchedule?: boolean;
  includeExceedingMaxHours?: boolean;
};

class GetNextSubstitutesResponse {
  static nested = { members: Member };

  members: Member[] = [];
  limits!: InvitationLimits;
}

export class NextSwapAnswersResponse {
  static nested = { answers: EventAnswer, members: SimplifiedMember };

  answers: EventAnswer[] = [];
  members: SimplifiedMember[] = [];
}

export const invitationEndpoints = {
  findAvailableMembers: endpoint('POST v1/groups/{groupId}/invitations/available', {
    body: type<ShiftOptions>(),
    answer: FindAvailableMembersResponse,
  }),
  getAffinities: endpoint('POST v1/groups/{groupId}/invitations/affinities', {
    body: type<GetMemberAffinitiesRequest>(),
    answer: GetMemberAffinitiesResponse,
  }),
  getAffinity: endpoint('GET v1/groups/{groupId}/invitations/{eventId}/affinity', {
    query: type<{ memberId: string; locale: string; skipEventId?: string }>(),
    answer: MemberAffinity,
  }),
  getAllRules: endpoint('GET v1/groups/{groupId}/invitations/rules', { answer: [InvitationRule] }),
  getRule: endpoint('GET v1/groups/{groupId}/invitations/rules/{ruleId}', {
    answer: InvitationRule,
  }),
  getNextSubstitutes: endpoint('GET v1/groups/{groupId}/invitations/{eventId}/nextsubstitutes', {
    query: type<{ withLimits: boolean }>(),
    answer: GetNextSubstitutesResponse,
  }),
  getNextSwapAnswers: endpoint('GET v1/groups/{groupId}/invitations/{eventId}/next-swap-answers', {
    answer: NextSwapAnswersResponse,
  }),

  invite: endpoint('POST v1/groups/{groupId}/events/{eventId}/invitations/', {
    body: type<{ memberIds: string[] } & RecurrenceRequest>(),
  }),
  inviteNext: endpoint('POST v1/groups/{groupId}/events/{eventId}/invitations/next'),
  resend: endpoint('POST v1/groups/{groupId}/events/{eventId}/invitations/{answerId}/resend'),
  withdraw: endpoint('DELETE v1/groups/{groupId}/events/{eventId}/invitations/{answerId}'),
  answer: endpoint('POST v1/groups/{groupId}/events/{eventId}/answer', {
    body: type<AnswerInvitationRequest & RecurrenceRequest>(),
    answer: ScheduleEvent,
  }),
};

export type AnswerInvitationRequest = {
  eventId: string;
  answerId: string;
  responseStatus: EventAnswerResponse;
  note?: string;
};

/** How the members who could take over are found. */
type ReplacementOptions = {
  withMemberId?: string;
  settings?: { invitationRuleId?: string | null; subsApproval?: boolean };
  premiums?: Json<EventPremium>[];
};

/** What a member asks for who cannot work a shift. */
export const replacementEndpoints = {
  create: endpoint('POST v1/groups/{groupId}/events/{eventId}/replacement', {
    body: type<{ reason: string } & ReplacementOptions>(),
  }),
  /** Decides on the request of a shift, whether it is a replacement or a swap. */
  approveRequest: endpoint('POST v1/groups/{groupId}/events/{eventId}/request/approve', {
    body: type<{ isApproved: boolean; refusalReason?: string } & ReplacementOptions>(),
  }),
  dismissRequest: endpoint('DELETE v1/groups/{groupId}/events/{eventId}/request'),
};

export type SwapEventsRequest = {
  reason: string;
  /** What the member would work instead. */
  withEventIds: string[];
};

/** An offer is taken or declined; here nobody may hesitate. */
export type AnswerSwapEventAnswer = {
  answerId: string;
  responseStatus: EventAnswerResponseStatus.NO | EventAnswerResponseStatus.YES;
};

/** One entry for each answer of the request. */
export type AnswerSwapRequest = { answers: AnswerSwapEventAnswer[] };

export type FindEventsToSwapQuery = { q: string; fromDate?: number; toDate?: number };

export const swapEndpoints = {
  findAvailableEvents: endpoint('GET v1/groups/{groupId}/events/{eventId}/swap', {
    query: type<FindEventsToSwapQuery>(),
    answer: GetEventResponse,
  }),
  create: endpoint('POST v1/groups/{groupId}/events/{eventId}/swap', {
    body: type<SwapEventsRequest>(),
  }),
  answer: endpoint('POST v1/groups/{groupId}/events/{eventId}/answer/swap', {
    body: type<AnswerSwapRequest>(),
    answer: ScheduleEvent,
  }),
  /** Exchanges the members of two shifts. */
  swap: endpoint('POST v1/groups/{groupId}/events/swap', {
    body: type<{ eventId: string; withEventId: string }>(),
    answer: ScheduleEvent,
  }),
};
