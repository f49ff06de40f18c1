import type { DateTime, Duration } from 'luxon';
import { toDuration } from '@/model/time/instants';
import { minutesToMs } from '@/model/time/units';
import type { ScheduleEvent } from '../event/ScheduleEvent';
import { type EventsToClockTimer, EventsToClockTimerStatus } from './EventsToClockTimer';

export enum ClockingTimerStatusIcon {
  TIMER,
  UNPAID_BREAK,
  PAID_BREAK,
}

export type ClockingTimerStatusTexts = Record<
  | 'absent'
  | 'inPaidBreak'
  | 'inUnpaidBreak'
  | 'overtime'
  | 'pending'
  | 'startsIn'
  | 'timePaid'
  | 'working',
  string
>;

export type ClockingTimerStatusColors = Record<'good' | 'high' | 'medium' | 'primary', string>;

/** What a clock face draws. */
export type ClockingTimerStatus = {
  color: string;
  duration?: Duration;
  text: string;
  extraStatusText?: string;
  icon: ClockingTimerStatusIcon;
  showSpinner: boolean;
  /** When the duration runs out, the timer has to be asked for again. */
  refreshWhenOver?: boolean;
};

type Moment = {
  texts: ClockingTimerStatusTexts;
  colors: ClockingTimerStatusColors;
  timer: EventsToClockTimer;
  shift: ScheduleEvent;
  /** In epoch milliseconds, like everything that is counted here. */
  now: number;
};

const { TIMER, PAID_BREAK, UNPAID_BREAK } = ClockingTimerStatusIcon;

/** The device's clock may be behind that of the service. */
const atLeastNothing = (ms: number | undefined) => ms && Math.max(0, ms);

/** Nothing while the timer has no start. */
const getElapsed = ({ timer, now }: Moment): number | undefined =>
  timer.startedAt ? now - timer.startedAt : undefined;

const getWorked = (moment: Moment): number | undefined => {
  const elapsed = getElapsed(moment);
  const taken = minutesToMs(moment.timer.unpaidBreakTakenPeriodInM ?? 0);
  return atLeastNothing(elapsed && elapsed - taken);
};

const isOutLate = ({ shift, now }: Moment): boolean => !shift.hideEndsAt && now > shift.endsAt;

const absent = ({ texts, colors, shift, now }: Moment): ClockingTimerStatus => ({
  color: colors.high,
  duration: toDuration(atLeastNothing(now - shift.startsAt)),
  text: texts.absent,
  icon: TIMER,
  showSpinner: false,
});

function nonWorking(moment: Moment): ClockingTimerStatus {
  const { texts, colors, shift, now } = moment;
  if (shift.startsAt < now) return { ...absent(moment), refreshWhenOver: true };
  return {
    color: colors.good,
    duration: toDuration(shift.startsAt - now),
    text: texts.startsIn,
    icon: TIMER,
    showSpinner: false,
    refreshWhenOver: true,
  };
}

function pending(moment: Moment): ClockingTimerStatus {
  const { texts, colors } = moment;
  const elapsed = getElapsed(moment);
  if (elapsed === undefined || elapsed < 0)
    return {
      color: colors.primary,
      duration: toDuration(elapsed && -elapsed),
      text: texts.pending,
      icon: TIMER,
      showSpinner: false,
      refreshWhenOver: true,
    };
  return {
    color: isOutLate(moment) ? colors.medium : colors.good,
    duration: toDuration(getWorked(moment)),
    text: isOutLate(moment) ? texts.overtime : texts.working,
    icon: TIMER,
    showSpinner: true,
    refreshWhenOver: false,
  };
}

const working = (moment: Moment): ClockingTimerStatus => ({
  color: isOutLate(moment) ? moment.colors.medium : moment.colors.good,
  duration: toDuration(getWorked(moment)),
  text: moment.texts.working,
  extraStatusText: isOutLate(moment) ? moment.texts.overtime : undefined,
  icon: TIMER,
  showSpinner: true,
});

/** Counts down what is left of the planned paid breaks, all that the shift tells of, then up. */
function inPaidBreak(moment: Moment): ClockingTimerStatus {
  const { texts, colors, shift } = moment;
  const elapsed = getElapsed(moment);
  const planned = minutesToMs(shift.clocking?.getExpectedPaidBreakDurationInM() ?? 0);
  const taken = shift.clocking?.takenPaidBreakDuration.toMillis() ?? 0;
  const remaining = elapsed === undefined ? undefined : planned - elapsed - taken;
  const isOver = remaining !== undefined && remaining < 0;
  return {
    color: isOver ? colors.medium : colors.primary,
    duration: toDuration(remaining && Math.abs(remaining)),
    text: texts.inPaidBreak,
    extraStatusText: isOver ? texts.overtime : undefined,
    icon: PAID_BREAK,
    showSpinner: true,
    refreshWhenOver: !isOver,
  };
}

function inUnpaidBreak(moment: Moment): ClockingTimerStatus {
  const { texts, colors, timer } = moment;
  const elapsed = getElapsed(moment);
  const isOver =
    elapsed !== undefined &&
    timer.breakDurationInM != null &&
    elapsed >= minutesToMs(timer.breakDurationInM);
  return {
    color: isOver ? colors.medium : colors.primary,
    duration: toDuration(atLeastNothing(elapsed)),
    text: texts.inUnpaidBreak,
    extraStatusText: isOver ? texts.overtime : undefined,
    icon: UNPAID_BREAK,
    showSpinner: true,
  };
}

const statuses: Record<EventsToClockTimerStatus, (moment: Moment) => ClockingTimerStatus> = {
  [EventsToClockTimerStatus.WORKING]: working,
  [EventsToClockTimerStatus.IN_PAID_BREAK]: inPaidBreak,
  [EventsToClockTimerStatus.IN_UNPAID_BREAK]: inUnpaidBreak,
  [EventsToClockTimerStatus.NON_WORKING]: nonWorking,
  [EventsToClockTimerStatus.PENDING]: pending,
  [EventsToClockTimerStatus.ABSENT]: absent,
};

export const eventClockingService = {
  /** Nothing without a timer, or for a status that this version of the app does not know. */
  clockingTimerStatusFactory(
    texts: ClockingTimerStatusTexts,
    colors: ClockingTimerStatusColors,
    timer: EventsToClockTimer | undefined,
    shift: ScheduleEvent,
    now: DateTime,
  ): ClockingTimerStatus | undefined {
    return timer && statuses[timer.status]?.({ texts, colors, timer, shift, now: now.toMillis() });
  },
};
