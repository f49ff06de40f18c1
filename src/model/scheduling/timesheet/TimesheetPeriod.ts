import type { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';

/** A pay period. */
export class TimesheetPeriod {
  startDate!: number;
  endDate!: number;

  get startDateTime(): DateTime {
    return readInstant(this.startDate);
  }

  get endDateTime(): DateTime {
    return readInstant(this.endDate);
  }
}
