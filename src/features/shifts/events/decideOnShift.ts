import type { DateTime } from 'luxon';
import { inThisSession } from '@/http/tokenStore';
import type { EventClocking } from '@/model/scheduling/clocking/EventClocking';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { decide } from '@/ui/form/decide';
import { findShift } from './eventQuery';
import { findNewUpdate, type Update, writeUpdate } from './writeUpdate';

/**
 * What whoever acts on a shift has in mind: when and where it is, whose, how it stands, and what was worked. Lists
 * may leave out some of that: whoever has `seen` none of it there decides on none.
 */
export const aboutShift = (event: ScheduleEvent, seen = event) => {
  const ifTold = <Value>(read: (shift: ScheduleEvent) => Value | undefined) =>
    seen.isComplete || read(seen) !== undefined ? read(event) : undefined;
  // Until the end breaks change by themselves.
  const ifOver = (read: (hours: EventClocking) => number | undefined) =>
    ifTold(({ clocking }) => (clocking?.out?.at ? read(clocking) || undefined : undefined));
  return {
    hours: [event.startsAt, event.endsAt],
    place: [event.teamId, event.skillId, event.locationId, ifTold((one) => one.subLocationId)],
    memberId: event.memberId ?? undefined,
    state: [event.isDraft, event.isCancelled, event.isStandby].map(Boolean),
    approval: ifTold((one) => one.approvalState?.status),
    request: ifTold((one) => one.request?.type),
    requestApproval: ifTold((one) => one.request?.approvalState?.status),
    worked: [
      ifTold((one) => one.clocking?.in?.at),
      ifOver((one) => one.out?.at),
      ifOver((one) => one.breakDurationInM),
      ifOver((one) => one.extraPaidTimeInM),
    ],
  };
};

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
    findUpdate = (now) => findNewUpdate(now, event),
    request,
    ...decision
  }: ShiftDecision,
  formatDateAndTime: (instant: DateTime) => string,
): Promise<unknown> {
  const { _id: eventId } = event;
  // Now, not when the one before has ended.
  const ifSignedIn = inThisSession();
  const start = () =>
    ifSignedIn(() =>
      decide<ScheduleEvent, Shift, unknown>({
        ...decision,
        shown: event,
        load: () => findShift(eventId),
        read,
        beyond: request?.all || request?.andTheFollowing ? request : undefined,
        isOwn: (now) => !!ownId && isOwnChange(now, event, ownId),
        describe: (now) => writeUpdate(findUpdate(now), formatDateAndTime),
      }),
    );
  const before = underWay.get(eventId);
  const action = (before ? before.then(start, start) : start()).finally(() => {
    if (underWay.get(eventId) === action) underWay.delete(eventId);
  });
  underWay.set(eventId, action);
  return action;
}
