import type { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';
import {
  ScheduleShiftOverTwoDaysDisplay,
  ShiftOverTwoDaysOption,
} from './ScheduleShiftOverTwoDaysDisplay';

type Span = { startsAt: number; endsAt: number; timeZone?: string };
type Option = ScheduleShiftOverTwoDaysDisplay | ShiftOverTwoDaysOption;

/**
 * The moment whose day a span is listed under. One that ends at midnight belongs to the day it ran on,
 * one without an end yet to that of its start.
 */
export const getAnchor = ({ startsAt, endsAt }: Span, option?: Option): number =>
  endsAt &&
  (option === ScheduleShiftOverTwoDaysDisplay.END || option === ShiftOverTwoDaysOption.NEXT_DAY)
    ? endsAt - 1
    : startsAt;

export const getAnchorDate = (span: Span, option?: Option): DateTime =>
  readInstant(getAnchor(span, option), span.timeZone);
