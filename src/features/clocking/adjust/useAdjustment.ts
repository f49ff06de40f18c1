import { useState } from 'react';
import { isWithoutAnswer } from '@/http/HttpError';
import { useRead } from '@/http/useRead';
import { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { isSameValue } from '@/ui/form/isSameValue';
import { useLastKnown } from '@/ui/useLastKnown';
import { clockingService } from '../clockingService';
import {
  type AdjustClockingFormValues,
  currentCorrection,
  readPreview,
  toCorrection,
} from './adjustedHours';

type Edit = {
  hours: AdjustClockingFormValues;
  /** Absent when the service has to work them out anew. */
  premiums?: EventPremium[];
};

/**
 * The hours of a shift while somebody corrects them. Each state is shown to the service, whose answer
 * belongs to it alone: a late one for an earlier state changes nothing.
 */
export function useAdjustment(event: ScheduleEvent) {
  const [applySchedule, setApplySchedule] = useState(false);
  const [edit, setEdit] = useState<Edit>();

  const current = applySchedule ? {} : currentCorrection(event);
  const correction = edit ? { ...toCorrection(edit.hours), premiums: edit.premiums } : current;
  const preview = useRead({
    queryKey: ['clocking-preview', event._id, correction],
    queryFn: () => clockingService.normalize(event._id, { dryRun: true, ...correction }),
    retry: (_count, error) => isWithoutAnswer(error),
    gcTime: 0,
  });
  const shown = useLastKnown(preview.data);
  const hours = edit?.hours ?? (shown && readPreview(event, shown, applySchedule));
  const premiums = edit?.premiums ?? shown?.premiums ?? [];

  return {
    preview,
    /** The last answer, until the next one comes. */
    shown,
    hours,
    premiums,
    applySchedule,
    toggleApplySchedule(isOn: boolean) {
      setApplySchedule(isOn);
      setEdit(undefined);
    },
    change(part: Partial<AdjustClockingFormValues>) {
      if (!hours) return;
      const next = { ...hours, ...part };
      // Premiums go by the time that was worked; preparing for it changes none.
      const isAsLong = isSameValue({ ...next, extraPaidTime: 0 }, { ...hours, extraPaidTime: 0 });
      const known = edit?.premiums ?? preview.data?.premiums;
      setEdit({ hours: next, premiums: isAsLong ? known : undefined });
    },
    changePremium(id: string | undefined, paidAmount: number) {
      if (!hours) return;
      const changed = premiums.map((premium) =>
        premium._id === id ? Object.assign(new EventPremium(), premium, { paidAmount }) : premium,
      );
      setEdit({ hours, premiums: changed });
    },
  };
}
