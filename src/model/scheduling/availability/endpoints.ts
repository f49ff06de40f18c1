import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import { Member } from '@/model/organisation/Member';
import type { ApprovalStatus } from '../event/ApprovalStatus';
import { GetEventsToReassignResponse } from '../event/GetEventsToReassignResponse';
import { LeaveRequest } from '../leave/LeaveRequest';
import { type DateAvailability, DateAvailabilityWithRelations } from './DateAvailability';
import type { ScheduleMemberAvailability } from './scheduleAvailability';
import { WarningBanner } from './WarningBanner';
import {
  type AvailabilityPreferences,
  type WeekDayAvailability,
  WeekDayAvailabilityWithRelations,
} from './WeekDayAvailability';

export type ScheduleAvailabilitiesQuery = {
  fromDate: number;
  toDate: number;
  forMemberIds?: string[];
  timeZone: string;
  includeRelationships: boolean;
};

export type WeekDaysQuery = { from: number; forMemberIds: string[]; includeRelationships: boolean };

export type DatesQuery = { from: number; to?: number; forMemberIds: string[] };

export type WeekDayAvailabilityBody = AvailabilityPreferences &
  Pick<
    WeekDayAvailability,
    'weeks' | 'fromDate' | 'toDate' | 'allowReplacementsOutsideAvailabilities' | 'name' | 'note'
  >;

/** The same hours on several days. */
export type DateAvailabilitiesBody = {
  dates: number[];
  fromInM: number;
  toInM: number;
  timeZone: string;
  available: boolean;
  note: string;
};

/** An exception for one period. */
export type UpdateDateAvailabilityRequest = Partial<Json<DateAvailability>>;

/** A refusal gives its reason. */
export type AvailabilityDecision = {
  status: ApprovalStatus.APPROVED | ApprovalStatus.REFUSED;
  reason?: string;
};

export class GetMemberDateAvailabilityResponse {
  static nested = {
    availabilities: DateAvailabilityWithRelations,
    leaveRequests: LeaveRequest,
    members: Member,
  };

  availabilities: DateAvailabilityWithRelations[] = [];
  leaveRequests: LeaveRequest[] = [];
  members: Member[] = [];
}

export const availabilityEndpoints = {
  getBanner: endpoint('GET v1/groups/{groupId}/availabilities/banner', {
    query: type<{ memberId: string }>(),
    answer: WarningBanner,
  }),
  getScheduleAvailabilities: endpoint('POST v1/groups/{groupId}/availabilities/schedule/get', {
    body: type<ScheduleAvailabilitiesQuery>(),
    /** By the member's id. */
    answer: type<Record<string, ScheduleMemberAvailability>>(),
  }),

  getWeekDays: endpoint('POST v1/groups/{groupId}/availabilities/weekdays/get', {
    body: type<WeekDaysQuery>(),
    answer: [WeekDayAvailabilityWithRelations],
  }),
  getWeekDayAvailability: endpoint(
    'GET v1/groups/{groupId}/availabilities/weekdays/{availabilityId}',
    {
      query: type<{ includeRelationships: boolean }>(),
      answer: WeekDayAvailabilityWithRelations,
    },
  ),
  updateWeekDayAvailability: endpoint(
    'PATCH v1/groups/{groupId}/availabilities/weekdays/{availabilityId}',
    { body: type<WeekDayAvailabilityBody>(), answer: WeekDayAvailabilityWithRelations },
  ),
  deleteWeekDayAvailability: endpoint(
    'DELETE v1/groups/{groupId}/availabilities/weekdays/{availabilityId}',
  ),
  getWeekDayAvailabilityImpacted: endpoint(
    'GET v1/groups/{groupId}/availabilities/weekdays/{availabilityId}/impacted',
    { answer: GetEventsToReassignResponse },
  ),
  decideWeekDayAvailability: endpoint(
    'POST v1/groups/{groupId}/availabilities/weekdays/{availabilityId}/approval',
    { body: type<AvailabilityDecision>() },
  ),

  getDates: endpoint('POST v1/groups/{groupId}/availabilities/dates/get', {
    body: type<DatesQuery>(),
    answer: GetMemberDateAvailabilityResponse,
  }),
  getDateAvailability: endpoint('GET v1/groups/{groupId}/availabilities/dates/{availabilityId}', {
    query: type<{ includeRelationships: boolean }>(),
    answer: DateAvailabilityWithRelations,
  }),
  deleteDateAvailability: endpoint(
    'DELETE v1/groups/{groupId}/availabilities/dates/{availabilityId}',
  ),
  getDateAvailabilityImpacted: endpoint(
    'GET v1/groups/{groupId}/availabilities/dates/{availabilityId}/impacted',
    { answer: GetEventsToReassignResponse },
  ),
  decideDateAvailability: endpoint(
    'POST v1/groups/{groupId}/availabilities/dates/{availabilityId}/approval',
    { body: type<AvailabilityDecision>() },
  ),
  updateDateAvailability: endpoint(
    'PATCH v1/groups/{groupId}/availabilities/dates/{availabilityId}',
    { body: type<UpdateDateAvailabilityRequest>() },
  ),
};

/** What one member enters. */
export const memberAvailabilityEndpoints = {
  /** The weekly availability in force, now or from a date on. */
  getWeekDays: endpoint('GET v1/groups/{groupId}/members/{memberId}/availabilities/weekdays', {
    query: type<{ includeRelationships: boolean; from?: number }>(),
    answer: WeekDayAvailabilityWithRelations,
  }),
  createWeekDayAvailability: endpoint(
    'POST v1/groups/{groupId}/members/{memberId}/availabilities/weekdays',
    { body: type<WeekDayAvailabilityBody>() },
  ),
  createDateAvailabilities: endpoint(
    'POST v1/groups/{groupId}/members/{memberId}/availabilities/dates/multi',
    { body: type<DateAvailabilitiesBody>() },
  ),
  createDateAvailability: endpoint(
    'POST v1/groups/{groupId}/members/{memberId}/availabilities/dates',
    { body: type<UpdateDateAvailabilityRequest>() },
  ),
};
