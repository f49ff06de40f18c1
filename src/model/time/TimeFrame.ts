import { DateTime } from 'luxon';
import { NUMBER_OF_MINUTES_PER_DAY } from './units';
import { setTimeOfDay } from './wallClock';

/** A span of time within one day, in minutes after midnight. */
export class TimeFrame {
  preferred = false;

  constructor(
    public startInMin = 0,
    public endInMin = NUMBER_OF_MINUTES_PER_DAY,
  ) {}

  get isAllDay(): boolean {
    return this.startInMin === 0 && this.endInMin === NUMBER_OF_MINUTES_PER_DAY;
  }

  /** Today, in the device's zone. */
  get startDateTime(): DateTime {
    return setTimeOfDay(DateTime.now(), this.startInMin);
  }

  get endDateTime(): DateTime {
    return setTimeOfDay(DateTime.now(), this.endInMin);
  }
}

export { TimeFrame as WeekDayAvailabilityTimeFrame };
