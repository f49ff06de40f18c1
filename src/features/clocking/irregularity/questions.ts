import type { TextKey } from '@/i18n/TextKey';
import type { ClockingCorrection } from '@/model/scheduling/clocking/ClockingProblem';
import type { PunchKind } from '../punch/sendPunch';

type Value = ClockingCorrection['value'];

type Question = {
  text: TextKey;
  /** What is sent for "no". */
  no: Value;
  /** What is sent for "yes", which has a reason. */
  yes: (reason: string) => Value;
  /** Whether "no" gives the planned time. */
  isExplained?: boolean;
};

const asOvertime = {
  no: { isOvertime: false },
  yes: (reason: string) => ({ isOvertime: true, reason }),
};
const asExcuse = { no: { reason: '' }, yes: (reason: string) => ({ reason }) };

/** What is asked of people who come or go at another time than planned. */
export const questions: Record<PunchKind, Record<'EARLY' | 'LATE', Question>> = {
  in: {
    EARLY: { text: 'clocking:clockInEarly_justification', ...asOvertime, isExplained: true },
    LATE: { text: 'clocking:clockInLate_justification', ...asExcuse },
  },
  out: {
    EARLY: { text: 'clocking:clockOutEarly_justification', ...asExcuse },
    LATE: { text: 'clocking:clockOutLate_justification', ...asOvertime },
  },
};
