import { useState } from 'react';
import { useRead } from '@/http/useRead';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { isSameValue } from '@/ui/form/isSameValue';
import { useLastKnown } from '@/ui/useLastKnown';
import {
  type Adjustment,
  type AdjustClockingFormValues,
  dropContested,
  NOTHING_ADJUSTED,
  readPreview,
  valuesOf,
} from './adjustedHours';
import { adjustmentQuery, isAsLong, openingQuery } from './workOut';

/** The hours of a shift while somebody corrects them, and what they pay. */
export function useAdjustment(event: ScheduleEvent) {
  const [adjustment, setAdjustment] = useState(NOTHING_ADJUSTED);
  /** What stood there when the person changed it. */
  const [seen, setSeen] = useState<Record<string, unknown>>({});
  const { applySchedule, changes, amounts } = adjustment;

  const opening = useRead(openingQuery(event, applySchedule));
  const result = useRead({ ...adjustmentQuery(event, adjustment), enabled: !!opening.data });
  const preview = { ...(opening.data ? result : opening), data: result.data?.clocking };
  // Who is at work may take a break or leave meanwhile: what is not changed here follows.
  const hours = { ...readPreview(event, opening.data, applySchedule), ...changes };

  function adjust(next: Partial<Adjustment>, names: string[]) {
    const now = valuesOf(event);
    setAdjustment({ ...adjustment, ...next });
    setSeen({ ...seen, ...Object.fromEntries(names.map((name) => [name, now[name]])) });
  }

  return {
    adjustment,
    preview,
    /** The last answer, until the next one comes. */
    shown: useLastKnown(preview.data),
    hours,
    toggleApplySchedule(isOn: boolean) {
      setAdjustment({ ...NOTHING_ADJUSTED, applySchedule: isOn });
      setSeen(isOn ? valuesOf(event) : {});
    },
    change(part: Partial<AdjustClockingFormValues>) {
      const isKept = isAsLong({ ...hours, ...part }, hours);
      adjust(
        { changes: { ...changes, ...part }, amounts: isKept ? amounts : {} },
        Object.keys(part),
      );
    },
    changePremium: (key: string, amount: number) =>
      adjust({ amounts: { ...amounts, [key]: amount } }, [key]),
    /** Whether others have changed the same since; then what they have made of it shows. */
    giveWay(now: ScheduleEvent): boolean {
      const left = dropContested(adjustment, seen, now);
      setAdjustment(left);
      return !isSameValue(left, adjustment);
    },
  };
}
