import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import { ScheduleEvent } from '../event/ScheduleEvent';
import type { ClockingCorrection, ClockingIssuesCorrection } from './ClockingProblem';
import { ClockInResponse, ClockOutResponse } from './ClockingResponse';
import { EventClockingWithPremiums } from './EventClocking';
import type { EventPremium } from './EventPremium';
import { GetClockingResponse } from './GetClockingResponse';
import { GetEventsToClockResponse } from './GetEventsToClockResponse';

/** Where the device was; without a position, `geoInfo` tells why. */
export type ClockingGeoFields = {
  latitude?: number;
  longitude?: number;
  accuracy?: number;
  geoInfo?: unknown;
};

export type ClockingDryRunBody = { at: number } & ClockingGeoFields;

export type ClockInBody = ClockingDryRunBody & { corrections?: ClockingCorrection[]; note: string };

export type ClockOutBody = ClockingDryRunBody & {
  issuesCorrections?: ClockingIssuesCorrection[];
  note: string;
};

/** Ending a break of either kind is not a paid one. */
export type ClockingBreakBody = { at: number; isPaying: boolean };

export type CreateFromPunchBody = {
  memberId: string;
  startsAt: number;
  skillId: string;
  teamId: string;
  locationId?: string;
  subLocationId?: string;
  note: string;
};

export type CreateTimeEntryBody = CreateFromPunchBody & {
  endsAt: number;
  settings: { breakPeriodInM: number };
};

export type UpdateTimeEntryBody = {
  breakPeriodInM: number;
  extraPaidTimeInM: number;
  inAt: number;
  /** Absent while the member is still at work. */
  outAt?: number;
  inNote: string;
  outNote: string;
};

export type NormalizeClockingBody = {
  /** Tells what would come of it, and keeps nothing. */
  dryRun: boolean;
  startsAt?: number;
  endsAt?: number;
  breakPeriodInM?: number;
  paidBreaksInM?: number;
  extraPaidTimeInM?: number;
  premiums?: Json<EventPremium>[];
};

export type GetEventsToClockQuery = { memberId: string; timeZone: string; locale: string };

/** What the running shift has earned so far. */
export type GetClockingStatusResponse = { paidAmount: number };

export const clockingEndpoints = {
  getEventsToClock: endpoint('GET v1/groups/{groupId}/events/home', {
    query: type<GetEventsToClockQuery>(),
    answer: GetEventsToClockResponse,
  }),
  get: endpoint('GET v1/groups/{groupId}/clockings/{eventId}', { answer: GetClockingResponse }),
  getStatus: endpoint('GET v1/groups/{groupId}/clockings/{eventId}/status', {
    answer: type<GetClockingStatusResponse>(),
  }),
  dryRunClockIn: endpoint('POST v1/groups/{groupId}/clockings/{eventId}/clock/in/dryrun', {
    body: type<ClockingDryRunBody>(),
    answer: ClockInResponse,
  }),
  clockIn: endpoint('PUT v1/groups/{groupId}/clockings/{eventId}/clock/in', {
    body: type<ClockInBody>(),
  }),
  dryRunClockOut: endpoint('POST v1/groups/{groupId}/clockings/{eventId}/clock/out/dryrun', {
    body: type<ClockingDryRunBody>(),
    answer: ClockOutResponse,
  }),
  clockOut: endpoint('PUT v1/groups/{groupId}/clockings/{eventId}/clock/out', {
    body: type<ClockOutBody>(),
  }),
  breakAt: endpoint('PUT v1/groups/{groupId}/clockings/{eventId}/break', {
    body: type<ClockingBreakBody>(),
  }),
  createFromPunch: endpoint('POST v1/groups/{groupId}/clockings/events', {
    body: type<CreateFromPunchBody>(),
    answer: ScheduleEvent,
  }),
  createTimeEntry: endpoint('POST v1/groups/{groupId}/clockings/time-entry', {
    body: type<CreateTimeEntryBody>(),
  }),
  updateTimeEntry: endpoint('PUT v1/groups/{groupId}/clockings/{eventId}/update', {
    body: type<UpdateTimeEntryBody>(),
  }),
  normalize: endpoint('PATCH v1/groups/{groupId}/clockings/{eventId}/normalize', {
    body: type<NormalizeClockingBody>(),
    answer: EventClockingWithPremiums,
  }),
  validate: endpoint('PATCH v1/groups/{groupId}/clockings/{eventId}/validate'),

  completeTask: endpoint(
    'PUT v1/groups/{groupId}/clockings/{eventId}/tasks/{taskEntryId}/complete',
    { query: type<{ locale: string }>(), body: type<{ durationInM?: number; note: string }>() },
  ),
  uncompleteTask: endpoint(
    'PUT v1/groups/{groupId}/clockings/{eventId}/tasks/{taskEntryId}/uncomplete',
    { query: type<{ locale: string }>(), body: type<object>() },
  ),
  updateTaskNote: endpoint('PUT v1/groups/{groupId}/clockings/{eventId}/tasks/{taskEntryId}/note', {
    query: type<{ locale: string }>(),
    body: type<{ note: string }>(),
  }),
};
