import type { Json } from '@/http/Json';
import {
  type EventsToClockTimer,
  EventsToClockTimerStatus,
} from '@/model/scheduling/clocking/EventsToClockTimer';
import type { GetEventsToClockResponse } from '@/model/scheduling/clocking/GetEventsToClockResponse';
import { HOUR, MINUTE } from '../../frame/durations';
import type { Viewer } from '../Viewer';
import { readClocking } from './readClocking';
import { selectShifts } from './selectShifts';
import type { Shift } from './Shift';
import { showShifts } from './showShifts';

/** How many of the coming shifts are told of. */
const MOST_NEXT = 3;

const { ABSENT, IN_PAID_BREAK, IN_UNPAID_BREAK, NON_WORKING, PENDING, WORKING } =
  EventsToClockTimerStatus;

function timerOf(shift: Shift, now: number): Json<EventsToClockTimer> {
  const clocking = readClocking(shift, now);
  const startedAt = clocking.in?.at;
  if (!startedAt) return { status: shift.startsAt > now ? NON_WORKING : ABSENT };

  const taken = (clocking.breaks ?? [])
    .filter(({ isPaying, out }) => !isPaying && out?.at)
    .reduce((sum, pause) => sum + ((pause.out?.at ?? 0) - (pause.in?.at ?? 0)) / MINUTE, 0);
  const pause = clocking.breaks?.find(({ out }) => !out?.at);
  if (!pause)
    return {
      status: startedAt > now ? PENDING : WORKING,
      startedAt,
      unpaidBreakTakenPeriodInM: taken,
    };
  if (pause.isPaying) return { status: IN_PAID_BREAK, startedAt: pause.in?.at };
  const breakDurationInM = shift.settings?.breakPeriodInM ?? 0;
  return {
    status: IN_UNPAID_BREAK,
    startedAt: pause.in?.at,
    breakDurationInM,
    unpaidBreakTakenPeriodInM: taken,
    unpaidBreakDurationRemaining: breakDurationInM - (now - (pause.in?.at ?? now)) / MINUTE,
  };
}

/** What a member has to clock now, and the punches that are possible. */
export function shiftsToClock(viewer: Viewer): Json<GetEventsToClockResponse> {
  const { now, id } = viewer;
  const own = selectShifts(viewer, {}, { forMemberIds: [id] }).filter(
    (shift) =>
      !shift.isDraft && !shift.isCancelled && !shift.isStandby && !readClocking(shift, now).out?.at,
  );
  const isNow = ({ startsAt, endsAt }: Shift) => startsAt < now + 12 * HOUR && endsAt > now - HOUR;
  // However long ago it began: somebody may have forgotten to end it.
  const isRunning = (shift: Shift) => !!readClocking(shift, now).in?.at;
  const toClock = own.filter((shift) => isNow(shift) || isRunning(shift));
  const next = own.filter(({ startsAt }) => startsAt >= now + 12 * HOUR).slice(0, MOST_NEXT);
  const first = toClock.find(isRunning) ?? toClock[0];

  const {
    events,
    linkedEvents: _linked,
    marketEvents: _market,
    ...sideLists
  } = showShifts([...toClock, ...next], viewer);
  const timer = first && timerOf(first, now);
  const isWorking = timer?.status === WORKING || timer?.status === PENDING;
  const isInBreak = timer?.status === IN_PAID_BREAK || timer?.status === IN_UNPAID_BREAK;
  return {
    events: events.slice(0, toClock.length),
    nextEvents: events.slice(toClock.length),
    ...sideLists,
    timer,
    firstEventToClockId: first?._id,
    uiState: {
      clockIn: !!first && !isWorking && !isInBreak,
      paidBreakIn: isWorking,
      unpaidBreakIn: isWorking,
      breakOut: isInBreak,
      clockOut: isWorking,
    },
  };
}
