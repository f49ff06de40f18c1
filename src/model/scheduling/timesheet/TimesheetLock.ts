import { DateTime } from 'luxon';

export enum TimesheetLockStatus {
  OPEN = 'OPEN',
  LOCKED = 'LOCKED',
}

/** A time in which timesheets can no longer be changed. */
export class TimesheetLock {
  fromDate!: number;
  toDate!: number;

  get fromDateDateTime(): DateTime {
    return DateTime.fromMillis(this.fromDate);
  }

  get toDateDateTime(): DateTime {
    return DateTime.fromMillis(this.toDate);
  }
}
