import type { Duration } from 'luxon';
import { toDuration } from '@/model/time/instants';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { EventClockingEntry } from './EventClockingEntry';

type Punch = { at?: number } | undefined;

/** In milliseconds. 0 stands for a punch that has not happened, like an absent one. */
const lengthBetween = (start: Punch, end: Punch): number | undefined =>
  start?.at && end?.at ? end.at - start.at : undefined;

/** A break as taken. It is running until `out` has a time. */
export class EventClockingBreak {
  static nested = { in: EventClockingEntry, out: EventClockingEntry };

  in?: EventClockingEntry;
  out?: EventClockingEntry;
  isPaying!: boolean;

  private get lengthInMs(): number | undefined {
    return lengthBetween(this.in, this.out);
  }

  get duration(): Duration | undefined {
    return toDuration(this.lengthInMs);
  }

  get durationUntilNow(): Duration | undefined {
    return toDuration(lengthBetween(this.in, { at: Date.now() }));
  }

  get timeInM(): number | undefined {
    const length = this.lengthInMs;
    return length == null ? undefined : length / NUMBER_OF_MILLISECONDS_PER_MINUTE;
  }
}
