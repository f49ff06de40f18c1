import type { DateTime } from 'luxon';
import { currentLanguage, timeZone } from '@/http/locale';
import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import { currentMemberId } from '@/http/tokenStore';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { clockingEndpoints } from '../clocking/endpoints';
import type { FilterPayload } from '../FilterPayload';
import { invitationEndpoints, replacementEndpoints, swapEndpoints } from '../invitation/endpoints';
import { eventActionEndpoints, eventEndpoints, type GetEventsRequest } from './endpoints';
import { datedDayStatuses } from './EventDayStatuses';
import { eventsRelationsMapper } from './eventsRelationsMapper';
import type { EventReassignParams } from './GetEventsToReassignResponse';
import type { GetEventResponse } from './GetEventResponse';
import type { RecurrenceRequest } from './RecurrenceRequest';
import type { ScheduleShiftOverTwoDaysDisplay } from './ScheduleShiftOverTwoDaysDisplay';

const getList = operation(eventEndpoints.getAll);
const getExpireSoon = operation(eventEndpoints.getExpireSoon);
const update = operation(eventActionEndpoints.update);
const cancel = operation(eventActionEndpoints.cancel);
const extend = operation(eventActionEndpoints.extend);
const extendAll = operation(eventActionEndpoints.extendAll);
const invite = operation(invitationEndpoints.invite);

/** With whoever took part in their requests and clockings. */
export const mapWholeEvents = (answer: GetEventResponse) =>
  eventsRelationsMapper.mapEventsWithRelations(answer, {
    mapClockingRelations: true,
    mapRequestRelations: true,
    linkedEvents: answer.linkedEvents,
  });

/** What a schedule asks for; the filters win over the rest. */
const scheduleRequest = (
  from: DateTime,
  to: DateTime,
  payload: FilterPayload,
): GetEventsRequest => ({
  includeRelationships: true,
  includeInlineActions: true,
  fromDate: from.startOf('day').toMillis(),
  // Night shifts show with the day on which they end.
  toDate: to.endOf('day').plus({ hours: 3 }).toMillis(),
  withCoworkers: true,
  withInvites: true,
  ...payload,
});

/** The shifts of the open company. Actions on a recurring one say how far they reach. */
export const eventsService = {
  async get(eventId: string, includeWorkflowData = false) {
    const query = { includeRelationships: true, includeWorkflowData };
    const answer = await send(eventEndpoints.getById, { params: { eventId }, query });
    const events = mapWholeEvents(answer);
    for (const event of events) event.isComplete = true;
    return { events };
  },
  getAll: reading(
    eventEndpoints.getAll,
    async (from: DateTime, to: DateTime, payload: FilterPayload) =>
      mapWholeEvents(await getList(scheduleRequest(from, to, payload))),
  ),
  getExpire: async (body: Parameters<typeof getExpireSoon>[0]) =>
    eventsRelationsMapper.mapEventsWithRelations(await getExpireSoon(body)),
  async getToClock() {
    const memberId = (await currentMemberId()) ?? '';
    return send(clockingEndpoints.getEventsToClock, {
      query: { memberId, timeZone: timeZone(), locale: currentLanguage },
    });
  },
  getToReassign: (memberId: string, from?: DateTime, to?: DateTime) =>
    send(eventEndpoints.getToReassign, {
      query: {
        memberId,
        fromDate: from?.toMillis(),
        toDate: to?.toMillis(),
        splitRecurrence: true,
        optimizedRelations: false,
        optimizeRecurrence: false,
        timeZone: from?.zoneName ?? timeZone(),
      },
    }),
  getPlanning: reading(
    eventEndpoints.getAll,
    async (memberId: string, from: DateTime, to: DateTime) =>
      eventsRelationsMapper.mapEventsWithRelations(
        await getList({
          fromDate: from.toMillis(),
          toDate: to.toMillis(),
          withInvites: false,
          withCoworkers: false,
          mergeEvents: false,
          asGrid: false,
          withStats: false,
          forTimesheets: true,
          forMemberIds: [memberId],
        }),
      ),
  ),
  /** Days are counted in the zone of the first one. */
  getDayStatuses: reading(
    eventEndpoints.getDayStatuses,
    async (
      from: DateTime | undefined,
      to: DateTime | undefined,
      payload: FilterPayload,
      shiftOverTwoDaysDisplay?: ScheduleShiftOverTwoDaysDisplay,
    ) => {
      // In the week of a clock change, most days have the offset of its middle.
      const middle = from && to ? from.plus(to.diff(from).toMillis() / 2) : from;
      const answer = await send(eventEndpoints.getDayStatuses, {
        body: {
          fromDate: from?.toMillis(),
          toDate: to?.toMillis(),
          timeZoneOffset: (middle?.offset ?? 0) * NUMBER_OF_MILLISECONDS_PER_MINUTE,
          locale: currentLanguage,
          ...payload,
          shiftOverTwoDaysDisplay,
        },
      });
      return datedDayStatuses(answer, from);
    },
  ),
  getQueryConditions: operation(eventEndpoints.getQueryConditions),
  getEventTasks: operation(eventEndpoints.getTasks),

  createEvents: operation(eventActionEndpoints.create),
  update: (eventId: string, body: Parameters<typeof update>[1], scope?: RecurrenceRequest) =>
    update(eventId, { ...body, ...scope }),
  seen: (eventIds: string[]) => send(eventActionEndpoints.seen, { body: { eventIds } }),
  assign: operation(eventActionEndpoints.assign),
  reassign: (memberId: string, reassignParams: EventReassignParams[], optimizeRecurrence = false) =>
    send(eventActionEndpoints.reassign, {
      body: { memberId, reassignParams, optimizeRecurrence },
    }),
  assignSubstitutes: (eventId: string, memberIds: string[], scope?: RecurrenceRequest) =>
    invite(eventId, { memberIds, ...scope }),
  /** An empty text clears the note. */
  updateEmployeeNote: (eventId: string, employeeNote: string) =>
    send(eventActionEndpoints.updateEmployeeNote, { params: { eventId }, body: { employeeNote } }),
  draft: (eventId: string, scope?: RecurrenceRequest) =>
    update(eventId, { ...scope, isDraft: true }),
  publish: (eventId: string, scope: RecurrenceRequest = {}) =>
    send(eventActionEndpoints.publish, { params: { eventId }, body: scope }),
  publishToMarketplace: operation(eventActionEndpoints.publishToMarket),
  unpublishFromMarketplace: operation(eventActionEndpoints.unpublishFromMarket),
  updateMarketRequest: operation(eventActionEndpoints.updateMarketRequest),
  takeEvent: (eventId: string, scope: RecurrenceRequest = {}) =>
    send(eventActionEndpoints.take, { params: { eventId }, body: scope }),
  updateShiftApproval: (eventId: string, isApproved: boolean, refusalReason?: string) =>
    send(eventActionEndpoints.approve, {
      params: { eventId },
      body: { isApproved, refusalReason },
    }),
  updateRequestApproval: operation(replacementEndpoints.approveRequest),
  confirmStandby: (eventId: string) =>
    send(eventActionEndpoints.confirm, { params: { eventId }, body: {} }),
  restoreEvent: (eventId: string, scope?: RecurrenceRequest) =>
    cancel(eventId, { isCancelled: false, ...scope }),
  cancelEvent: (eventId: string, scope?: RecurrenceRequest, reason?: string) =>
    cancel(eventId, { isCancelled: true, ...scope, reason }),
  postFilter: operation(eventActionEndpoints.saveFilters),
  removeExpire: (eventId: string) => extend(eventId, { dismiss: true, until: 0 }),
  renewExpire: (eventId: string, until?: DateTime) =>
    extend(eventId, { dismiss: false, until: until?.toMillis() }),
  renewAllExpire: (eventIds: string[]) => extendAll({ dismiss: false, eventIds }),
  resendInvitation: operation(invitationEndpoints.resend),
  open: (eventId: string, scope?: RecurrenceRequest) =>
    update(eventId, { ...scope, memberIds: null }),
  dimissRequest: operation(replacementEndpoints.dismissRequest),
  deleteFilters: operation(eventActionEndpoints.deleteFilters),
  deleteInvitation: operation(invitationEndpoints.withdraw),
  delete: operation(eventActionEndpoints.deleteOne),
  inviteNext: operation(invitationEndpoints.inviteNext),
  swap: operation(swapEndpoints.swap),
};
