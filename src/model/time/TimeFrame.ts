import type { DateTime } from 'luxon';
import { NUMBER_OF_MINUTES_PER_DAY } from './units';
import { onAnyDay } from './wallClock';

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

  /** On a day of no meaning: it tells the time of day only. */
  get startDateTime(): DateTime {
    return onAnyDay(this.startInMin);
  }

  get endDateTime(): DateTime {
    return onAnyDay(this.endInMin);
  }
}

export { TimeFrame as WeekDayAvailabilityTimeFrame };
