import { type DateTime, Duration } from 'luxon';
import { minutesToDuration, toDateTime } from '@/model/time/instants';
import { Break, sumBreaks } from '../event/Break';
import { EventClockingBreak } from './EventClockingBreak';
import { EventClockingEntry } from './EventClockingEntry';
import { EventPremium } from './EventPremium';

export enum EventClockingStatus {
  TO_VALIDATE = 'toValidate',
  VALIDATED = 'validated',
}

export enum EventClockingValidatedBy {
  MEMBER = 'MEMBER',
  /** The service itself, by the company's rules. */
  SMART_PUNCH = 'SMART_PUNCH',
}

/** What was punched for a shift, and what the service made of it. */
export class EventClocking {
  static nested = {
    breaks: EventClockingBreak,
    in: EventClockingEntry,
    out: EventClockingEntry,
    paidBreaks: Break,
  };

  /** As taken. */
  breaks?: EventClockingBreak[];
  in?: EventClockingEntry;
  out?: EventClockingEntry;
  /** As planned. */
  paidBreaks?: Break[];
  status?: EventClockingStatus;
  durationInM?: number;
  paidDurationInM?: number;
  /** The unpaid break that counts. */
  breakDurationInM?: number;
  breakPeriodInM?: number;
  /** Paid time for getting ready. */
  extraPaidTimeInM?: number;
  locked?: boolean;
  lockedAt?: number;
  lockedByMemberId?: string;
  validatedAt?: number;
  validatedByMemberId?: string;
  updatedAt?: number;
  updatedByMemberId?: string;
  note?: string;
  noteMemberId?: string;
  description?: string | unknown[];
  uiState?: { enabled: boolean };
  /** The shift before this one, when both are clocked as one. */
  consecutiveShiftParentId?: string;
  unpaidBreakNotTaken?: boolean;
  unpaidBreakNotTakenReason?: string;
  maxStartEarlyPaidPeriodInM?: number;
  maxLeaveLatePaidPeriodInM?: number;
  autoAdjustThresholdStartInM?: number;
  autoAdjustThresholdEndInM?: number;
  automaticBreakAdjustmentInM?: number;
  roundingInM?: number;

  get duration(): Duration | undefined {
    return minutesToDuration(this.durationInM);
  }

  get hasBreak(): boolean {
    return !!this.breaks?.length;
  }

  get hasClocking(): boolean {
    return this.hasInAt || this.hasOutAt;
  }

  get hasGlobalDescription(): boolean {
    return !!this.description?.length;
  }

  get isWorking(): boolean {
    return !!this.in?.at && !this.hasOutAt;
  }

  get hasInAt(): boolean {
    return this.in?.at != null;
  }

  get hasOutAt(): boolean {
    return this.out?.at != null;
  }

  get isCompleted(): boolean {
    return this.hasInAt && this.hasOutAt;
  }

  get isInBreak(): boolean {
    return !!this.breaks?.some(({ out }) => !out?.at);
  }

  get isValidated(): boolean {
    return this.status === EventClockingStatus.VALIDATED;
  }

  get lockedAtDateTime(): DateTime | undefined {
    return toDateTime(this.lockedAt);
  }

  get updatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.updatedAt);
  }

  get validatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.validatedAt);
  }

  /** The paid breaks that were taken to their end. */
  get takenPaidBreakDuration(): Duration {
    return (this.breaks ?? []).reduce(
      (sum, { duration, isPaying }) => (isPaying && duration ? sum.plus(duration) : sum),
      Duration.fromMillis(0),
    );
  }

  /** The service's figure; while a break runs, a count that grows with the clock. */
  getBreakDurationInM(): number {
    if (!this.isInBreak) return this.breakDurationInM ?? 0;
    const minutes = (this.breaks ?? [])
      .filter(({ isPaying }) => !isPaying)
      .map(({ duration, durationUntilNow }) => (duration ?? durationUntilNow)?.as('minutes') ?? 0);
    return Math.round(minutes.reduce((sum, taken) => sum + taken, 0));
  }

  getBreakDuration(): Duration {
    return minutesToDuration(this.getBreakDurationInM());
  }

  getBreakPeriod(): Duration {
    return minutesToDuration(this.breakPeriodInM ?? 0);
  }

  /** Planned, whether they are paid or not. */
  getExpectedPaidBreakDurationInM(): number {
    return sumBreaks(this.paidBreaks);
  }

  /** Planned and paid. */
  getPaidBreakDuration(): Duration {
    return minutesToDuration(sumBreaks(this.paidBreaks?.filter(({ isPaying }) => isPaying)));
  }

  getRealPaidBreakDurationInM(): number {
    return this.takenPaidBreakDuration.as('minutes');
  }

  getRealPaidBreakDuration(): Duration {
    return minutesToDuration(this.getRealPaidBreakDurationInM());
  }

  getPaidDuration(): Duration {
    return minutesToDuration(this.paidDurationInM ?? 0);
  }

  /** Whether the shift has begun, by the device's clock, without any punch. */
  getIsAbsent(startsAt: number): boolean {
    return !this.in?.at && !this.out?.at && startsAt < Date.now();
  }
}

/** What adjusting a clocking gives. */
export class EventClockingWithPremiums extends EventClocking {
  static override nested = { ...EventClocking.nested, premiums: EventPremium };

  premiums?: EventPremium[];
}
