import { queryClient, unlessRefused } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { withChanges } from '@/http/withChanges';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { isSameValue } from '@/ui/form/isSameValue';
import { clockingService } from '../clockingService';
import {
  type Adjustment,
  type AdjustClockingFormValues,
  type Correction,
  currentCorrection,
  readPreview,
  toCorrection,
} from './adjustedHours';

/** Each state is shown to the service once; its answer holds as long as the form is open. */
const once = {
  retry: unlessRefused,
  staleTime: Infinity,
  gcTime: 0,
};

/**
 * Who may not set what premiums pay sends none when saving: the service works them out anew. `mayPay` tells, so
 * that what is shown is what will be paid.
 */
function previewQuery(eventId: string, correction: Correction, mayPay: boolean) {
  const sent = mayPay ? correction : { ...correction, premiums: undefined };
  return {
    queryKey: keyOf(clockingEndpoints.normalize, eventId, sent),
    queryFn: () => clockingService.normalize(eventId, { dryRun: true, ...sent }),
    ...once,
  };
}

/** What the service makes of the hours as they are, or as they were planned. */
export const openingQuery = (event: ScheduleEvent, applySchedule: boolean, mayPay: boolean) =>
  previewQuery(event._id, applySchedule ? {} : currentCorrection(event), mayPay);

/** An amount that somebody has set holds for the time that was worked, however long it was prepared. */
export const isAsLong = (one: AdjustClockingFormValues, other: AdjustClockingFormValues) =>
  isSameValue({ ...one, extraPaidTime: 0 }, { ...other, extraPaidTime: 0 });

const withAmounts = (
  premiums: readonly EventPremium[] = [],
  amounts: Adjustment['amounts'],
): EventPremium[] =>
  keyPremiums(premiums).map(([key, premium]) =>
    withChanges(premium, { paidAmount: amounts[key] ?? premium.paidAmount }),
  );

async function workOut(
  event: ScheduleEvent,
  { applySchedule, changes, amounts }: Adjustment,
  mayPay: boolean,
) {
  const ask = (correction: Correction) =>
    queryClient.fetchQuery({ ...previewQuery(event._id, correction, mayPay), retry: false });
  const opening = await queryClient.fetchQuery({
    ...openingQuery(event, applySchedule, mayPay),
    retry: false,
  });
  const start = readPreview(event, opening, applySchedule);
  const hours = { ...start, ...changes };
  if (isSameValue({ ...hours, ...amounts }, start)) return { hours, clocking: opening };

  const correction = toCorrection(hours);
  const worked = isAsLong(hours, start) ? opening : await ask(correction);
  if (worked !== opening && !Object.keys(amounts).length) return { hours, clocking: worked };
  const clocking = await ask({ ...correction, premiums: withAmounts(worked.premiums, amounts) });
  // The service may pay other amounts than before, but for those that were typed.
  const premiums = withAmounts(clocking.premiums, amounts);
  return { hours, clocking: withChanges(clocking, { premiums }) };
}

/** The corrected hours of a shift, and what they pay. */
export const adjustmentQuery = (event: ScheduleEvent, adjustment: Adjustment, mayPay: boolean) => {
  const { _id, startsAt, endsAt, settings, clocking, premiums } = event;
  return {
    queryKey: [
      'clocking-adjustment',
      _id,
      { startsAt, endsAt, settings, clocking, premiums },
      adjustment,
      mayPay,
    ],
    queryFn: () => workOut(event, adjustment, mayPay),
    ...once,
  };
};
