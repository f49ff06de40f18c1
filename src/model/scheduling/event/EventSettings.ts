import type { DateTime, Duration } from 'luxon';
import { minutesToDuration } from '@/model/time/instants';
import type { InvitationPhaseMode } from '../invitation/InvitationRule';
import { Break } from './Break';

export class EventSettings {
  static nested = { paidBreaks: Break };

  paidBreaks?: Break[];
  /** The unpaid break. */
  breakPeriodInM?: number;
  /** Counted from the shift's start. */
  breakPeriodStartInM?: number;
  /** Paid time for getting ready. */
  extraPaidTimeInM?: number;
  invitationRuleId?: string;
  /** From 0 to 10, twice the stars that screens show. */
  subsMinRating?: number;
  /** Whether a manager decides among the members who answer. */
  subsApproval?: boolean;
  phaseMode?: InvitationPhaseMode;

  get breakDuration(): Duration | undefined {
    return minutesToDuration(this.breakPeriodInM);
  }

  getBreakPeriodStartAtDateTime(shiftStart: DateTime): DateTime {
    return shiftStart.plus({ minutes: this.breakPeriodStartInM ?? 0 });
  }
}
