import { type DateTime, Duration } from 'luxon';
import { readInstant, toDateTime } from '@/model/time/instants';
import type { OvertimeCalculation, OvertimeTimeFrame } from './OvertimeRule';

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
