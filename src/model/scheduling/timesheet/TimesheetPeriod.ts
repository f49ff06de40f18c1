import { DateTime } from 'luxon';

/** A pay period. */
export class TimesheetPeriod {
  startDate!: number;
  endDate!: number;

  get startDateTime(): DateTime {
    return DateTime.fromMillis(this.startDate);
  }

  get endDateTime(): DateTime {
    return DateTime.fromMillis(this.endDate);
  }
}
