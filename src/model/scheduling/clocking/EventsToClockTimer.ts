import type { DateTime, Duration } from 'luxon';
import { minutesToDuration, toDateTime } from '@/model/time/instants';

export enum EventsToClockTimerStatus {
  WORKING,
  IN_PAID_BREAK,
  IN_UNPAID_BREAK,
  NON_WORKING,
  /** Clocked in before the time from which work counts. */
  PENDING,
  ABSENT,
}

/** What the member is doing, and since when. */
export class EventsToClockTimer {
  status!: EventsToClockTimerStatus;
  /** The moment from which work counts, or the start of the running break. */
  startedAt?: number;
  /** How long the running unpaid break may last. */
  breakDurationInM?: number;
  unpaidBreakTakenPeriodInM?: number;
  /** Below 0 once the unpaid break has lasted too long. */
  unpaidBreakDurationRemaining?: number;

  /** Between clocking in and out, breaks included. */
  get isAtWork(): boolean {
    const { ABSENT, NON_WORKING } = EventsToClockTimerStatus;
    return this.status !== NON_WORKING && this.status !== ABSENT;
  }

  get breakDurationDuration(): Duration | undefined {
    return minutesToDuration(this.breakDurationInM);
  }

  get startedAtDateTime(): DateTime | undefined {
    return toDateTime(this.startedAt || undefined);
  }

  get unpaidBreakTakenDuration(): Duration | undefined {
    return minutesToDuration(this.unpaidBreakTakenPeriodInM);
  }
}
