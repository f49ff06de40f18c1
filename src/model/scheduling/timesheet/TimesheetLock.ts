export enum TimesheetLockStatus {
  OPEN = 'OPEN',
  LOCKED = 'LOCKED',
}

/** A time in which timesheets can no longer be changed. */
export class TimesheetLock {
  fromDate!: number;
  toDate!: number;
}
