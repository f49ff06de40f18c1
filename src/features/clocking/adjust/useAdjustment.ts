import { useState } from 'react';
import { useRead } from '@/http/useRead';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useLastKnown } from '@/ui/useLastKnown';
import {
  type Adjustment,
  type AdjustClockingFormValues,
  amountsOf,
  giveWay,
  NOTHING_ADJUSTED,
  readCorrection,
  readPreview,
} from './adjustedHours';
import { adjustmentQuery, isAsLong, openingQuery } from './workOut';

/** The hours of a shift while somebody corrects them, and what they pay. */
export function useAdjustment(event: ScheduleEvent, mayPay = true) {
  const [adjustment, setAdjustment] = useState(NOTHING_ADJUSTED);
  /** What stood there when the person began to change it. */
  const [seen, setSeen] = useState<Record<string, unknown>>();
  const { applySchedule, changes, amounts } = adjustment;

  const opening = useRead(openingQuery(event, applySchedule, mayPay));
  const result = useRead({
    ...adjustmentQuery(event, adjustment, mayPay),
    enabled: !!opening.data,
  });
  const preview = { ...(opening.data ? result : opening), data: result.data?.clocking };
  // Who is at work may take a break or leave meanwhile: what is not changed here follows.
  const opened = readPreview(event, opening.data, applySchedule);
  const hours = { ...opened, ...changes };

  function adjust(next: Partial<Adjustment>) {
    setAdjustment({ ...adjustment, ...next });
    setSeen(seen ?? readCorrection(event));
  }

  return {
    adjustment,
    preview,
    /** The last answer, until the next one comes. */
    shown: useLastKnown(preview.data),
    hours,
    toggleApplySchedule(isOn: boolean) {
      setAdjustment({ ...NOTHING_ADJUSTED, applySchedule: isOn });
      setSeen(isOn ? readCorrection(event) : undefined);
    },
    change(part: Partial<AdjustClockingFormValues>) {
      const next = { ...changes, ...part };
      // Set back to the minute of a punch, a time is that of the punch again, and pays what it did.
      for (const name of ['inAt', 'outAt'] as const)
        if (opened[name] && next[name]?.hasSame(opened[name], 'minute')) delete next[name];
      const isKept = isAsLong({ ...hours, ...part }, hours);
      adjust({ changes: next, amounts: isKept ? amounts : {} });
    },
    changePremium: (key: string, amount: number) =>
      adjust({ amounts: { ...amounts, [key]: amount } }),
    /** What the person has seen of the shift, and what they make of it. */
    seen: { ...readCorrection(event), ...seen },
    typed: {
      ...readCorrection(event),
      // No approval shows here: one that comes meanwhile is none that the person has seen.
      ...seen,
      ...hours,
      ...amountsOf(result.data?.clocking.premiums),
    },
    /** Where others were faster, what they have made of it shows. */
    giveWay: (theirs: object) => setAdjustment(giveWay(adjustment, theirs)),
  };
}
