import { useTranslation } from '@/i18n/useTranslation';
import {
  ClockingTimerStatusIcon,
  eventClockingService,
} from '@/model/scheduling/clocking/eventClockingService';
import type { EventsToClockTimer } from '@/model/scheduling/clocking/EventsToClockTimer';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { theme } from '@/ui/theme';
import { useRunningClock } from '@/ui/useNow';

const { highlight, primary } = theme.colors;
const colors = {
  good: highlight.good,
  high: highlight.high,
  medium: highlight.medium,
  primary: primary[400],
};

const icons = {
  [ClockingTimerStatusIcon.TIMER]: 'material/timer',
  [ClockingTimerStatusIcon.PAID_BREAK]: 'custom/free-breakfast',
  [ClockingTimerStatusIcon.UNPAID_BREAK]: 'material/restaurant',
};

/**
 * What the clock of the shift to clock shows now. It ticks: call it in the smallest component that draws
 * it, so that nothing around is drawn anew.
 */
export function useClockingTimerStatus(event?: ScheduleEvent, timer?: EventsToClockTimer) {
  const now = useRunningClock();
  const { t } = useTranslation();
  const texts = {
    absent: t('clocking:timerstatus_absent'),
    inPaidBreak: t('clocking:timerstatus_in_paid_break'),
    inUnpaidBreak: t('clocking:timerstatus_in_unpaid_break'),
    overtime: t('clocking:timerstatus_overtime'),
    pending: t('clocking:timerstatus_pending'),
    startsIn: t('clocking:timerstatus_startsin'),
    timePaid: t('clocking:timerstatus_timepaid'),
    working: t('clocking:timerstatus_working'),
  };
  const status =
    event && eventClockingService.clockingTimerStatusFactory(texts, colors, timer, event, now);
  return (
    status && {
      ...status,
      now,
      /** "01:30:05" */
      time: status.duration?.toFormat('hh:mm:ss'),
      iconName: icons[status.icon],
    }
  );
}
