import type { Json } from '@/http/Json';
import type { MarketEvent } from '@/model/scheduling/candidate/MarketEvent';
import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { BreakType } from '@/model/scheduling/event/Break';
import type { EventMarketRequest } from '@/model/scheduling/event/EventMarketRequest';
import { EventType } from '@/model/scheduling/event/EventType';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { DAY, HOUR } from '../../frame/durations';

/** Something to do during a shift, and how it went. */
type ShiftTask = { taskId: string; completed: boolean; durationInM?: number; note?: string };

/** A shift as it is kept. What depends on who looks at it, and when, is worked out for each answer. */
export type Shift = Omit<
  Json<ScheduleEvent>,
  'uiProperties' | 'inlineActions' | 'tasks' | 'marketRequest'
> & {
  tasks?: ShiftTask[];
  marketRequest?: Json<EventMarketRequest> & Pick<MarketEvent, 'positionDescriptions'>;
  /** Nobody has to be told that the series ends with this shift. */
  mayEnd?: boolean;
};

type NewShift = Pick<Shift, '_id' | 'startsAt' | 'endsAt' | 'teamId' | 'skillId'> & Partial<Shift>;

const paidBreak = { duration: 15, startInM: 120, type: BreakType.BREAK, isPaying: true };

export const createShift = (shift: NewShift): Shift => ({
  type: EventType.Shift,
  isDraft: false,
  isCancelled: false,
  isStandby: false,
  hideEndsAt: false,
  createdAt: shift.startsAt - 40 * DAY,
  createdByMemberId: '',
  settings: {
    // Nobody has lunch in half a day's work.
    breakPeriodInM: shift.endsAt - shift.startsAt > 5 * HOUR ? 30 : 0,
    breakPeriodStartInM: 240,
    extraPaidTimeInM: 0,
    invitationRuleId: 'rule-classic',
    paidBreaks: [{ ...paidBreak }],
    subsApproval: true,
  },
  clocking: {
    in: {},
    out: {},
    breaks: [],
    status: EventClockingStatus.TO_VALIDATE,
    roundingInM: 15,
    uiState: { enabled: true },
  },
  ...shift,
});
