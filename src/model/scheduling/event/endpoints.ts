/*
 * Describes the requests that read and change shifts: method, path, the type of the query or body
 * and, where one is declared, the answer. Nothing is sent from here; the two tables at the end are
 * what callers pick an endpoint from, and the types before them shape what goes along. Names in
 * braces are path parameters, and groupId is part of each path. Reading does not imply GET: lists
 * of shifts are asked for by POST, as their filters travel in the body.
 */
import { endpoint, type } from '@/http/endpoint';
import { GetApplicableQualificationsResponse } from '@/model/organisation/qualifications/endpoints';
import { QueryCondition } from '@/model/organisation/QueryCondition';
import type { FilterPayload } from '../FilterPayload';
import { GetEventTasksResponse } from '../task/Task';
import type { EventDayStatusesAnswer } from './EventDayStatuses';
import type { CreateEventRequest, UpdateEventRequest } from './eventRequests';
import type { EventStats } from './EventStats';
import { GetEventResponse } from './GetEventResponse';
import {
  type EventReassignParams,
  GetEventsToReassignResponse,
} from './GetEventsToReassignResponse';
import type { RecurrenceOption, RecurrenceRequest } from './RecurrenceRequest';
import { type EventAction, ScheduleEvent } from './ScheduleEvent';
import type { ScheduleShiftOverTwoDaysDisplay } from './ScheduleShiftOverTwoDaysDisplay';

/**
 * Reading a single shift has to say whether relationships are wanted, whereas the list requests
 * may leave that out.
 */
export type GetEventQuery = { includeRelationships: boolean; includeWorkflowData?: boolean };

/**
 * Both bounds are required here. Requests that use Partial of it accept one bound alone or none,
 * while the ones by stats and for expiring shifts need both.
 */
type Period = { fromDate: number; toDate: number };

/** Whatever a list of shifts is asked for; the filters win over the rest. */
export type GetEventsRequest = Partial<Period> &
  FilterPayload & {
    /**
     * Optional like the other switches below, so an empty object is valid as far as this part of
     * the type goes.
     */
    includeRelationships?: boolean;
    includeInlineActions?: boolean;
    withCoworkers?: boolean;
    withInvites?: boolean;
    forTimesheets?: boolean;
    mergeEvents?: boolean;
    asGrid?: boolean;
    withStats?: boolean;
  };

/**
 * Shared by three endpoints: shifts by stats, past shifts by stats, and shifts with missing
 * qualifications. They differ in their path, not in their body.
 */
export type GetEventsByStatsRequest = Period &
  FilterPayload & {
    /**
     * Required, unlike the switches that follow, because it selects the shifts to return.
     */
    stats: EventStats;
    includeRelationships?: boolean;
    includeInlineActions?: boolean;
  };

export type GetDayStatusesRequest = Partial<Period> &
  FilterPayload & {
    /** In milliseconds. */
    timeZoneOffset: number;
    /**
     * Required here, while the query for a shift's tasks may omit it.
     */
    locale: string;
    /**
     * For a shift from Monday 22:00 to Tuesday 6:00, BOTH lists it on the two days, START on
     * Monday and END on Tuesday.
     */
    shiftOverTwoDaysDisplay?: ScheduleShiftOverTwoDaysDisplay;
  };

/**
 * Travels in the query string of a GET, so it holds nothing but flat strings, numbers and
 * booleans. Keep nested values out of it; the body of the POST below is the place for those.
 */
export type GetEventsToReassignQuery = Partial<Period> & {
  memberId: string;
  splitRecurrence: boolean;
  optimizedRelations: boolean;
  optimizeRecurrence: boolean;
  /**
   * Goes along even when the period is left out, as it is required and the two dates are not.
   */
  timeZone: string;
};

/**
 * Goes by POST to the same path from which GET reads the shifts to reassign, so the method alone
 * tells looking up from carrying out.
 */
export type ReassignEventsRequest = {
  memberId: string;
  /**
   * The element type is declared next to the answer of the lookup, so a change there reaches this
   * body too.
   */
  reassignParams: EventReassignParams[];
  optimizeRecurrence: boolean;
};

/**
 * Asked for one shift, whose id is in the path. The answer holds both the options and a list of
 * errors.
 */
export type GetRecurrenceOptionsRequest = {
  /** One of the service's action codes, or of the app's own. */
  action: string;
  /**
   * Has the shape that the update endpoint takes, so the same edit can be passed here and then
   * sent there. Optional, since an action need not carry an edit.
   */
  payload?: UpdateEventRequest;
  includeErrors: boolean;
};

/** Asks for the shift of a series that is next to a date, by the series or by one of its shifts. */
export type GetClosestEventInRecurrenceRequest = {
  /**
   * Belongs to getClosestInRecurrence, which has this id in its path; eventId belongs to
   * getClosest. Both are optional in the type, so it does not check that one is present.
   */
  recurringId?: string;
  eventId?: string;
  /**
   * A number here, but both endpoints declare their query's from as a string, so it has to be
   * converted before it is sent.
   */
  from?: number;
};

/** Null takes the wages or the end away. */
export type UpdateMarketRequest = {
  /**
   * Leaving a property out is not the same as null: JSON drops undefined and keeps null. An empty
   * object therefore names no change, while hourlyWages: null asks to remove the wages.
   */
  hourlyWages?: number[] | null;
  recurrenceEndsAt?: number | null;
  /**
   * Typed as unknown, so the compiler accepts whatever is put here, null included.
   */
  positionDescriptions?: unknown;
};

/**
 * One body serves both decisions. The type does not tie the reason to a refusal, so a refusal
 * without a reason compiles.
 */
type Approval = { isApproved: boolean; refusalReason?: string };

/** Reading shifts. */
export const eventEndpoints = {
  getById: endpoint('GET v1/groups/{groupId}/events/{eventId}', {
    query: type<GetEventQuery>(),
    answer: GetEventResponse,
  }),
  getAll: endpoint('POST v1/groups/{groupId}/events/get', {
    body: type<GetEventsRequest>(),
    answer: GetEventResponse,
  }),
  getByStats: endpoint('POST v1/groups/{groupId}/events/stats/get', {
    body: type<GetEventsByStatsRequest>(),
    answer: GetEventResponse,
  }),
  getByStatsPast: endpoint('POST v1/groups/{groupId}/events/stats/past/get', {
    body: type<GetEventsByStatsRequest>(),
    answer: GetEventResponse,
  }),
  getMissingQualifications: endpoint(
    'POST v1/groups/{groupId}/events/stats/missingQualifications/get',
    { body: type<GetEventsByStatsRequest>(), answer: GetEventResponse },
  ),
  getExpireSoon: endpoint('POST v1/groups/{groupId}/events/expire/get', {
    body: type<Period & FilterPayload>(),
    answer: GetEventResponse,
  }),
  getDayStatuses: endpoint('POST v1/groups/{groupId}/events/day/statuses/get', {
    body: type<GetDayStatusesRequest>(),
    answer: type<EventDayStatusesAnswer>(),
  }),
  getQueryConditions: endpoint('GET v1/groups/{groupId}/events/queryconditions', {
    answer: [QueryCondition],
  }),
  getActions: endpoint('GET v1/groups/{groupId}/events/{eventId}/actions', {
    query: type<{ locale: string }>(),
    answer: [type<EventAction>()],
  }),
  getQualifications: endpoint('GET v1/groups/{groupId}/events/{eventId}/qualifications', {
    answer: GetApplicableQualificationsResponse,
  }),
  getTasks: endpoint('GET v1/groups/{groupId}/events/{eventId}/tasks', {
    query: type<{ locale?: string }>(),
    answer: GetEventTasksResponse,
  }),
  getToReassign: endpoint('GET v1/groups/{groupId}/events/reassign', {
    query: type<GetEventsToReassignQuery>(),
    answer: GetEventsToReassignResponse,
  }),
  getRecurrenceOptions: endpoint('POST v1/groups/{groupId}/events/{eventId}/recurrence/options', {
    body: type<GetRecurrenceOptionsRequest>(),
    answer: type<{ options: RecurrenceOption[]; errors: string[] }>(),
  }),
  getClosest: endpoint('GET v1/groups/{groupId}/events/closest-event/{eventId}', {
    query: type<{ from: string }>(),
  }),
  getClosestInRecurrence: endpoint(
    'GET v1/groups/{groupId}/events/closest-event-from-recurringId/{recurringId}',
    { query: type<{ from: string }>() },
  ),
};

/** Acting on shifts. */
export const eventActionEndpoints = {
  create: endpoint('POST v1/groups/{groupId}/events', { body: type<CreateEventRequest>() }),
  update: endpoint('PUT v1/groups/{groupId}/events/{eventId}', {
    body: type<UpdateEventRequest>(),
  }),
  seen: endpoint('POST v1/groups/{groupId}/events/seen', { body: type<{ eventIds: string[] }>() }),
  deleteOne: endpoint('DELETE v1/groups/{groupId}/events/{eventId}', {
    query: type<RecurrenceRequest>(),
  }),
  assign: endpoint('POST v1/groups/{groupId}/events/{eventId}/assign', {
    body: type<{ memberIds: string[] } & RecurrenceRequest>(),
  }),
  take: endpoint('POST v1/groups/{groupId}/events/{eventId}/take', {
    body: type<RecurrenceRequest>(),
  }),
  approve: endpoint('POST v1/groups/{groupId}/events/{eventId}/approve', {
    body: type<Approval>(),
  }),
  confirm: endpoint('POST v1/groups/{groupId}/events/{eventId}/confirm', { body: type<object>() }),
  cancel: endpoint('POST v1/groups/{groupId}/events/{eventId}/cancel', {
    body: type<{ isCancelled: boolean; reason?: string } & RecurrenceRequest>(),
  }),
  publish: endpoint('POST v1/groups/{groupId}/events/{eventId}/publish', {
    body: type<RecurrenceRequest>(),
    answer: ScheduleEvent,
  }),
  publishToMarket: endpoint('POST v1/groups/{groupId}/events/{eventId}/publish/market', {
    body: type<RecurrenceRequest>(),
    answer: ScheduleEvent,
  }),
  unpublishFromMarket: endpoint('POST v1/groups/{groupId}/events/{eventId}/unpublish/market'),
  updateMarketRequest: endpoint('PATCH v1/groups/{groupId}/events/{eventId}/marketRequest', {
    body: type<UpdateMarketRequest>(),
  }),
  /** An empty text clears the note. */
  updateEmployeeNote: endpoint('PUT v1/groups/{groupId}/events/{eventId}/note', {
    body: type<{ employeeNote: string }>(),
    answer: ScheduleEvent,
  }),
  extend: endpoint('POST v1/groups/{groupId}/events/{eventId}/extend', {
    body: type<{ dismiss: boolean; until?: number }>(),
  }),
  extendAll: endpoint('POST v1/groups/{groupId}/events/extend', {
    body: type<{ dismiss: boolean; eventIds: string[] }>(),
  }),
  reassign: endpoint('POST v1/groups/{groupId}/events/reassign', {
    body: type<ReassignEventsRequest>(),
  }),
  saveFilters: endpoint('POST v1/groups/{groupId}/events/filters', { body: type<object>() }),
  deleteFilters: endpoint('DELETE v1/groups/{groupId}/events/filters'),
};
