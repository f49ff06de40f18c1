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
  changes: Partial<AdjustClockingFormValues>;
  /** Absent when the service has to work them out anew. */
  premiums?: EventPremium[];
};

const usePreview = (eventId: string, correction: ReturnType<typeof currentCorrection>) =>
  useRead({
    queryKey: ['clocking-preview', eventId, correction],
    queryFn: () => clockingService.normalize(eventId, { dryRun: true, ...correction }),
    retry: (_count, error) => isWithoutAnswer(error),
    gcTime: 0,
  });

/**
 * The hours of a shift while somebody corrects them. Each state is shown to the service, whose answer
 * belongs to it alone: a late one for an earlier state changes nothing.
 */
export function useAdjustment(event: ScheduleEvent) {
  const [applySchedule, setApplySchedule] = useState(false);
  const [edit, setEdit] = useState<Edit>();

  const current = applySchedule ? {} : currentCorrection(event);
  const { data: unedited } = usePreview(event._id, current);
  // Who is at work may take a break or leave meanwhile: what is not edited follows.
  const hours = { ...readPreview(event, unedited, applySchedule), ...edit?.changes };
  const correction = edit ? { ...toCorrection(hours), premiums: edit.premiums } : current;
  const preview = usePreview(event._id, correction);
  const shown = useLastKnown(preview.data);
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
      const next = { ...hours, ...part };
      // Premiums go by the time that was worked; preparing for it changes none.
      const isAsLong = isSameValue({ ...next, extraPaidTime: 0 }, { ...hours, extraPaidTime: 0 });
      const known = edit?.premiums ?? preview.data?.premiums;
      setEdit({
        changes: { ...edit?.changes, ...part },
        premiums: isAsLong ? known : undefined,
      });
    },
    changePremium(id: string | undefined, paidAmount: number) {
      const changed = premiums.map((premium) =>
        premium._id === id ? Object.assign(new EventPremium(), premium, { paidAmount }) : premium,
      );
      setEdit({ changes: edit?.changes ?? {}, premiums: changed });
    },
  };
}
