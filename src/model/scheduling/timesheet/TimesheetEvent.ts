import type { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';
import { EventClockingStatus } from '../clocking/EventClocking';
import { getAnchorDate } from '../event/getAnchorDate';

export type TimesheetEventClockingAt = { at?: number };

export class TimesheetEventClocking {
  in?: TimesheetEventClockingAt;
  out?: TimesheetEventClockingAt;
  status?: EventClockingStatus;

  /** The service writes 0 where nobody clocked. */
  get hasInAt(): boolean {
    return !!this.in?.at;
  }

  get hasOutAt(): boolean {
    return !!this.out?.at;
  }

  get hasClocking(): boolean {
    return this.hasInAt || this.hasOutAt;
  }

  get isValidated(): boolean {
    return this.status === EventClockingStatus.VALIDATED;
  }
}

/** A shift as a row of a timesheet. */
export class TimesheetEvent {
  static nested = { clocking: TimesheetEventClocking };

  startsAt!: number;
  endsAt!: number;
  timeZone?: string;
  clocking?: TimesheetEventClocking;

  get startsAtDateTime(): DateTime {
    return readInstant(this.startsAt, this.timeZone);
  }

  get endsAtDateTime(): DateTime {
    return readInstant(this.endsAt, this.timeZone);
  }

  getAnchorDate(option?: Parameters<typeof getAnchorDate>[1]): DateTime {
    return getAnchorDate(this, option);
  }
}
