import type { DateTime } from 'luxon';
import type { NormalizeClockingBody } from '@/model/scheduling/clocking/endpoints';
import type { EventClockingWithPremiums } from '@/model/scheduling/clocking/EventClocking';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { readInstant } from '@/model/time/instants';
import { nextTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import { findHours } from '../findHours';

/** What can be corrected: times by the clock at work, the rest in minutes. */
export type AdjustClockingFormValues = {
  inAt: DateTime;
  /** Absent while the member is still at work. */
  outAt?: DateTime;
  breakTime: number;
  paidBreakTime: number;
  extraPaidTime: number;
};

export type Correction = Omit<NormalizeClockingBody, 'dryRun'>;

/** What a person has decided; all else follows the shift and the service. */
export type Adjustment = {
  /** Everything is to be as planned, but for the changes. */
  applySchedule: boolean;
  changes: Partial<AdjustClockingFormValues>;
  /** What premiums are to pay, by their keys. */
  amounts: Readonly<Record<string, number>>;
};

export const NOTHING_ADJUSTED: Adjustment = { applySchedule: false, changes: {}, amounts: {} };

export const toCorrection = (hours: AdjustClockingFormValues): Correction => ({
  startsAt: hours.inAt.toMillis(),
  endsAt: hours.outAt?.toMillis(),
  breakPeriodInM: hours.breakTime,
  paidBreaksInM: hours.paidBreakTime,
  extraPaidTimeInM: hours.extraPaidTime,
});

/** The hours as they stand, for the service to say what they pay. */
export function currentCorrection(event: ScheduleEvent): Correction {
  const { clocking, premiums } = event;
  const { inAt, outAt, breakInM, preparationInM } = findHours(event);
  return {
    startsAt: inAt,
    endsAt: outAt,
    breakPeriodInM: breakInM,
    paidBreaksInM: clocking?.getRealPaidBreakDurationInM() ?? 0,
    extraPaidTimeInM: preparationInM,
    // Amounts stay as they are where nothing differs from what was punched.
    premiums: clocking?.in?.at && !clocking.isInBreak ? premiums : undefined,
  };
}

/** What the service makes of the current hours, or of the plan; until it answers, what the shift says. */
export function readPreview(
  event: ScheduleEvent,
  preview: EventClockingWithPremiums | undefined,
  applySchedule: boolean,
): AdjustClockingFormValues {
  const { clocking, settings, timeZone } = event;
  const read = (at: number) => readInstant(at, timeZone);
  if (applySchedule)
    return {
      inAt: read(preview?.in?.at || event.startsAt),
      outAt: read(preview?.out?.at || event.endsAt),
      breakTime: settings?.breakPeriodInM ?? 0,
      paidBreakTime: (preview ?? clocking)?.getExpectedPaidBreakDurationInM() ?? 0,
      extraPaidTime: settings?.extraPaidTimeInM ?? 0,
    };
  const { inAt, outAt, breakInM, preparationInM } = findHours(event);
  return {
    inAt: read(preview?.in?.at || inAt),
    outAt: outAt ? read(preview?.out?.at || outAt) : undefined,
    breakTime: (preview ? preview.breakDurationInM : breakInM) ?? 0,
    paidBreakTime: (preview ?? clocking)?.getRealPaidBreakDurationInM() ?? 0,
    extraPaidTime: (preview ? preview.extraPaidTimeInM : preparationInM) ?? 0,
  };
}

/**
 * All that whoever corrects a shift answers for: the hours, what premiums pay by their keys, and whether a
 * manager has approved them. The breaks of whoever is at work change by themselves.
 */
export function readCorrection(event: ScheduleEvent): Record<string, unknown> {
  const { inAt, ...others } = readPreview(event, undefined, false);
  if (event.clocking?.isWorking) return { inAt };
  return { inAt, ...others, ...amountsOf(event.premiums), isApproved: event.isClockingValidated };
}

export const amountsOf = (premiums?: readonly EventPremium[]) =>
  Object.fromEntries(keyPremiums(premiums).map(([key, { paidAmount }]) => [key, paidAmount]));

const without = <Values extends object>(values: Values, names: object): Values =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !(name in names))) as Values;

/** What is left of an adjustment where `theirs` holds. */
export const giveWay = (
  { applySchedule, changes, amounts }: Adjustment,
  theirs: object,
): Adjustment =>
  applySchedule
    ? NOTHING_ADJUSTED
    : { applySchedule, changes: without(changes, theirs), amounts: without(amounts, theirs) };

/** The arrival nearest to the planned one, which may lie on the other side of midnight. */
export function arriveAt(
  { inAt, outAt }: AdjustClockingFormValues,
  minutes: number,
  planned: DateTime,
): { inAt: DateTime; outAt?: DateTime } {
  const distance = (time: DateTime) => Math.abs(time.diff(planned).toMillis());
  const [arrival = planned] = [-1, 0, 1]
    .map((days) => setTimeOfDay(planned.plus({ days }), minutes))
    .sort((a, b) => distance(a) - distance(b));
  // Who has come after the former end has worked as long all the same.
  const isPushed = outAt && arrival >= outAt;
  return { inAt: arrival, ...(isPushed && { outAt: arrival.plus(outAt.diff(inAt)) }) };
}

export const leaveAt = ({ inAt }: AdjustClockingFormValues, minutes: number) => ({
  outAt: nextTimeOfDay(inAt, minutes),
});
