import type { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';

export enum TimesheetLockStatus {
  OPEN = 'OPEN',
  LOCKED = 'LOCKED',
}

/** A time in which timesheets can no longer be changed. */
export class TimesheetLock {
  fromDate!: number;
  toDate!: number;

  get fromDateDateTime(): DateTime {
    return readInstant(this.fromDate);
  }

  get toDateDateTime(): DateTime {
    return readInstant(this.toDate);
  }
}
