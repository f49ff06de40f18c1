import { type DateTime, Duration } from 'luxon';
import { readInstant, toDateTime } from '@/model/time/instants';

/** What `calculationAmount` of overtime means: the values are those of premiums. */
export enum OvertimeCalculation {
  AMOUNT = 'AMOUNT',
  HOURS = 'HOURS',
  HOURLY_MULTIPLIER = 'HOURLY_MULTIPLIER',
  HOURLY_BONUS = 'HOURLY_BONUS',
}

/** Over which time the hours were counted. */
export enum OvertimeTimeFrame {
  DAILY = 'DAILY',
  WEEKLY = 'WEEKLY',
  PAY_PERIOD = 'PAY_PERIOD',
}

export enum OvertimeEntryStatus {
  ACTIVE = 'active',
  DELETED = 'deleted',
}

/** Overtime that a member made within a day, week or pay period. */
export class OvertimeEntry {
  from!: number;
  to!: number;
  /** In milliseconds. */
  overtime!: number;
  timeFrame!: OvertimeTimeFrame;
  /** Entered by hand. */
  adHoc?: boolean;
  note?: string;
  calculationType?: OvertimeCalculation;
  calculationAmount?: number;
  /** The kind of leave to which it was banked; absent when it is paid. */
  leaveRequestTypeId?: string;
  bankedAt?: number;
  paidAmount?: number;
  status!: OvertimeEntryStatus;
  updatedAt?: number;

  get bankedAtDateTime(): DateTime | undefined {
    return toDateTime(this.bankedAt);
  }

  get fromDateTime(): DateTime {
    return readInstant(this.from);
  }

  get updatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.updatedAt || undefined);
  }

  get isDeleted(): boolean {
    return this.status === OvertimeEntryStatus.DELETED;
  }

  get overtimeDuration(): Duration {
    return Duration.fromMillis(this.overtime);
  }

  get toDateTime(): DateTime {
    return readInstant(this.to);
  }
}
