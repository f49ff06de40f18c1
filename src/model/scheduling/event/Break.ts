/*
 * Models a planned break in minutes relative to its shift, and adds up the lengths of several.
 */
import type { DateTime, Duration } from 'luxon';
import { minutesToDuration } from '@/model/time/instants';

export enum BreakType {
  BREAK = 'BREAK',
  LUNCH = 'LUNCH',
}

/** A break as planned. */
export class Break {
  /** In minutes. */
  duration!: number;
  /** Counted from the shift's start. */
  startInM?: number;
  type!: BreakType;
  isPaying!: boolean;

  get durationDuration(): Duration {
    // A missing length counts as zero, as it does in `sumBreaks`.
    return minutesToDuration(this.duration ?? 0);
  }

  getStartsAtDateTime(shiftStart: DateTime): DateTime | undefined {
    // A break at minute 0 keeps its start; just an absent offset gives undefined.
    return this.startInM == null ? undefined : shiftStart.plus({ minutes: this.startInM });
  }
}

/** In minutes. */
export const sumBreaks = (breaks: readonly Break[] | null | undefined): number =>
  (breaks ?? []).reduce((sum, { duration }) => sum + (duration ?? 0), 0);
