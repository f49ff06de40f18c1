import type { DateTime } from 'luxon';
import {
  ScheduleShiftOverTwoDaysDisplay,
  ShiftOverTwoDaysOption,
} from './ScheduleShiftOverTwoDaysDisplay';

/** The moment whose day a span is listed under. One that ends at midnight belongs to the day it ran on. */
export function getAnchorDate(
  start: DateTime,
  end: DateTime,
  option?: ScheduleShiftOverTwoDaysDisplay | ShiftOverTwoDaysOption,
): DateTime {
  return option === ScheduleShiftOverTwoDaysDisplay.END ||
    option === ShiftOverTwoDaysOption.NEXT_DAY
    ? end.minus({ milliseconds: 1 })
    : start;
}
