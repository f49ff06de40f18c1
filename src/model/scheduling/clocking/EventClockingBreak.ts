import { Duration } from 'luxon';
import { toDuration } from '@/model/time/instants';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { EventClockingEntry } from './EventClockingEntry';

/** A break as taken. It is running until `out` has a time. */
export class EventClockingBreak {
  static nested = { in: EventClockingEntry, out: EventClockingEntry };

  in?: EventClockingEntry;
  out?: EventClockingEntry;
  isPaying!: boolean;

  private get lengthInMs(): number | undefined {
    const [start, end] = [this.in?.at, this.out?.at];
    return start == null || end == null ? undefined : end - start;
  }

  get duration(): Duration | undefined {
    return toDuration(this.lengthInMs);
  }

  get durationUntilNow(): Duration | undefined {
    const start = this.in?.at;
    return start == null ? undefined : Duration.fromMillis(Date.now() - start);
  }

  get timeInM(): number | undefined {
    const length = this.lengthInMs;
    return length == null ? undefined : length / NUMBER_OF_MILLISECONDS_PER_MINUTE;
  }
}
