import type { DateTime } from 'luxon';
import { queryClient } from '@/http/queryClient';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { decide } from '@/ui/form/decide';
import { eventQuery } from './eventQuery';
import { findLastUpdate, type Update, writeUpdate } from './writeUpdate';

/**
 * What whoever acts on a shift has in mind: when and where it is, whose, and how it stands. Some lists tell of
 * no requests: whoever has `seen` none there decides on none.
 */
export const aboutShift = (
  { request, approvalState, ...event }: ScheduleEvent,
  seen: Pick<ScheduleEvent, 'request' | 'isComplete'> = { request },
) => ({
  hours: [event.startsAt, event.endsAt],
  place: [event.teamId, event.skillId, event.locationId, event.subLocationId],
  memberId: event.memberId ?? undefined,
  state: [event.isDraft, event.isCancelled, event.isStandby].map(Boolean),
  approval: approvalState?.status,
  request:
    request && (seen.request || seen.isComplete)
      ? [request.type, request.approvalState?.status]
      : undefined,
});

type Shift = ScheduleEventWithRelations;

export interface ShiftDecision {
  /** As the person saw it. */
  event: ScheduleEvent;
  /** Whether the shift shows the outcome; it is absent once it is gone. */
  isDone: (event: ScheduleEvent | undefined) => boolean;
  send: (now: Shift) => Promise<unknown>;
  /** Who decides. */
  ownId?: string;
  /** What they decide on, where that is more than the shift. */
  read?: (event: ScheduleEvent) => unknown;
  findUpdate?: (now: Shift) => Update;
  /** All that is asked for, with how far it reaches in a series. */
  request?: RecurrenceRequest & { action?: string; memberIds?: string[] };
}

/**
 * Whether all that has changed since the person looked is their own doing. Hours are corrected without a word
 * in the shift's own record.
 */
function isOwnChange(now: ScheduleEvent, seen: ScheduleEvent, ownId?: string): boolean {
  const changes = [now, now.clocking].filter(
    (record, index) => record?.updatedAt !== [seen, seen.clocking][index]?.updatedAt,
  );
  return !!changes.length && changes.every((record) => record?.updatedByMemberId === ownId);
}

/** The last action on each shift, until it has ended. */
const underWay = new Map<string, Promise<unknown>>();

/**
 * Does something with a shift, once, and only while it is as the person saw it. Of two presses the second
 * looks at what has come of the first: the same exchange sent twice would be taken back.
 */
export function decideOnShift(
  {
    event,
    ownId,
    read = (now) => aboutShift(now, event),
    findUpdate = findLastUpdate,
    request,
    ...decision
  }: ShiftDecision,
  formatDateAndTime: (instant: DateTime) => string,
): Promise<unknown> {
  const { _id: eventId } = event;
  const start = () =>
    decide<ScheduleEvent, Shift, unknown>({
      ...decision,
      shown: event,
      load: async () => (await queryClient.fetchQuery(eventQuery(eventId))).events[0],
      read,
      beyond: request?.all || request?.andTheFollowing ? request : undefined,
      isOwn: (now) => !!ownId && isOwnChange(now, event, ownId),
      describe: (now) => writeUpdate(findUpdate(now), formatDateAndTime),
    });
  const before = underWay.get(eventId);
  const action = (before ? before.then(start, start) : start()).finally(() => {
    if (underWay.get(eventId) === action) underWay.delete(eventId);
  });
  underWay.set(eventId, action);
  return action;
}
