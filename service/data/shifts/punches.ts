import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { EntryUpdate, FormResponseStatus } from '@/model/scheduling/clocking/EventClockingEntry';
import { HOUR, MINUTE } from '../../frame/durations';
import type { Company } from '../companies';
import type { Shift } from './Shift';

/** What nobody is asked about. */
export const TOLERANCE = 7 * MINUTE;

type Clocking = NonNullable<Shift['clocking']>;

/** What goes wrong now and then: every nineteenth time each. */
const mishaps: Record<number, (clocking: Clocking, shift: Shift) => void> = {
  4: (clocking, { startsAt }) => {
    const at = startsAt + 25 * MINUTE;
    clocking.in = {
      ...clocking.in,
      at,
      originalAt: at,
      updatedBy: undefined,
      note: 'Bus en panne',
    };
  },
  8: (clocking) => {
    clocking.in = { ...clocking.in, latitude: 45.5312, longitude: -73.6021, inZone: false };
  },
  11: (clocking, { endsAt }) => {
    clocking.out = { at: endsAt, updatedBy: EntryUpdate.AUTO_PUNCH_OUT };
  },
  14: (clocking) => Object.assign(clocking, { in: {}, out: {}, breaks: [] }),
  17: (clocking) => {
    clocking.breaks = clocking.breaks?.filter(({ isPaying }) => isPaying);
    clocking.unpaidBreakNotTaken = true;
    clocking.unpaidBreakNotTakenReason = 'Demasiados clientes';
  },
};

/**
 * Clocks a shift in and out as people do, a few minutes off. Times to come are entered already: they
 * show once the clock has reached them.
 */
export function punch(shift: Shift, number: number, { locations }: Company): void {
  const { clocking, startsAt, endsAt, locationId } = shift;
  if (!clocking) return;
  const [longitude, latitude] =
    locations.find(({ _id }) => _id === locationId)?.locData.geo?.coordinates ?? [];

  const entry = (planned: number, minutesOff: number) => {
    const originalAt = planned + minutesOff * MINUTE;
    const isNear = Math.abs(originalAt - planned) <= TOLERANCE;
    return {
      at: isNear ? planned : originalAt,
      originalAt,
      ...(isNear && { updatedBy: EntryUpdate.ROUNDING }),
      latitude,
      longitude,
      inZone: true,
    };
  };
  const asPunched = (at: number) => ({ at, originalAt: at });
  const pause = (afterMinutes: number, minutes: number, isPaying: boolean) => {
    const at = startsAt + afterMinutes * MINUTE;
    return { in: asPunched(at), out: asPunched(at + minutes * MINUTE), isPaying };
  };
  const formId = clocking.in?.formId;
  clocking.in = {
    ...entry(startsAt, ((number * 7) % 11) - 7),
    ...(formId && {
      formId,
      formResponseId: `${shift._id}-form`,
      formStatus: FormResponseStatus.COMPLETED,
    }),
  };
  clocking.out = entry(endsAt, ((number * 5) % 9) - 2);
  clocking.breaks = [
    pause(120, 15, true),
    ...(shift.settings?.breakPeriodInM ? [pause(240, 30, false)] : []),
  ];
  // Who enters the hours says how they were.
  if (!shift.fromTimeEntry && !shift.fromPunch) mishaps[number % 19]?.(clocking, shift);
}

/** A manager has agreed to what was clocked; the older ones are paid, and closed. */
export function validate(shift: Shift, memberId: string, isLocked: boolean): void {
  const at = shift.endsAt + 20 * HOUR;
  Object.assign(shift.clocking ?? {}, {
    status: EventClockingStatus.VALIDATED,
    validatedAt: at,
    validatedByMemberId: memberId,
    ...(isLocked && { locked: true, lockedAt: at, lockedByMemberId: memberId }),
  });
}
