import type { DateTime } from 'luxon';
import type { NormalizeClockingBody } from '@/model/scheduling/clocking/endpoints';
import type { EventClockingWithPremiums } from '@/model/scheduling/clocking/EventClocking';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { readInstant } from '@/model/time/instants';
import { nextTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import { isSameValue } from '@/ui/form/isSameValue';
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
      paidBreakTime: (preview ?? clocking)?.getPaidBreakDuration().as('minutes') ?? 0,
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

/** All that can be corrected, name by name: the hours, and the amounts of premiums by their keys. */
export const valuesOf = (event: ScheduleEvent, applySchedule = false): Record<string, unknown> => ({
  ...readPreview(event, undefined, applySchedule),
  ...Object.fromEntries(
    keyPremiums(event.premiums).map(([key, { paidAmount }]) => [key, paidAmount]),
  ),
});

const without = <Values extends object>(values: Values, names: readonly string[]): Values =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !names.includes(name))) as Values;

/**
 * What is left of an adjustment where others have changed the same meanwhile, to something else. `seen` is
 * what stood there when the person changed it.
 */
export function dropContested(
  adjustment: Adjustment,
  seen: Record<string, unknown>,
  event: ScheduleEvent,
): Adjustment {
  const { applySchedule, changes, amounts } = adjustment;
  const now = valuesOf(event);
  const wanted: Record<string, unknown> = {
    ...(applySchedule && valuesOf(event, true)),
    ...changes,
    ...amounts,
  };
  // The breaks of whoever is at work change by themselves.
  const names = event.clocking?.isWorking ? ['inAt'] : Object.keys(seen);
  const contested = names.filter(
    (name) =>
      name in seen && !isSameValue(seen[name], now[name]) && !isSameValue(wanted[name], now[name]),
  );
  if (!contested.length) return adjustment;
  return applySchedule
    ? NOTHING_ADJUSTED
    : { ...adjustment, changes: without(changes, contested), amounts: without(amounts, contested) };
}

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
