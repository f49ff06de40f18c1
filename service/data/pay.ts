/*
 * Works out what a shift has earned: hours from the clocking, the wage of whoever holds it, and
 * its premiums. `payOf` brings these together and calculates anew at each call, so a shift still
 * under way earns more as time passes. An amount set by a manager takes precedence over the
 * calculated one, and `keepSetAmounts` carries such amounts over when premiums are saved again.
 */
import { deserialize } from '@/http/deserialize';
import type { Json } from '@/http/Json';
import { EventPremium, PremiumCalculationType } from '@/model/scheduling/clocking/EventPremium';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { HOUR, MINUTE } from '../frame/durations';
import { readClocking } from './shifts/readClocking';
import type { Shift } from './shifts/Shift';
import { plannedHours } from './shifts/workingHours';
import type { Viewer } from './Viewer';

const LOWEST_WAGE = 17;

/**
 * Rounds to two decimals and stays in the same unit: 10.126 becomes 10.13, not 1013.
 */
export const toCents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * An open shift, an unknown member and a member without a wage all count at the lowest wage.
 */
export const wageOf = (memberId: string | null | undefined, { company }: Viewer): number =>
  company.members.find(({ _id }) => _id === memberId)?.hourlyWage ?? LOWEST_WAGE;

/** What a premium adds to so many hours. */
function amountOf(premium: Json<EventPremium>, hours: number, wage: number): number {
  const { calculationType, calculationAmount } = premium;
  // For 2 hours at a wage of 20, a calculation amount of 1.5 gives 1.5 as an amount, 30 as hours,
  // 3 as an hourly bonus and 20 as a multiplier. The multiplier counts just the part above 1,
  // because the hours themselves are already paid in `payOf`.
  const amounts: Record<PremiumCalculationType, number> = {
    [PremiumCalculationType.AMOUNT]: calculationAmount,
    [PremiumCalculationType.HOURS]: calculationAmount * wage,
    [PremiumCalculationType.HOURLY_BONUS]: calculationAmount * hours,
    [PremiumCalculationType.HOURLY_MULTIPLIER]: (calculationAmount - 1) * hours * wage,
  };
  return toCents(amounts[calculationType]);
}

/** The amount that a manager has set, where one can be. */
export const setAmountOf = (premium: Json<EventPremium>): number | undefined =>
  deserialize(EventPremium, premium).canBeUpdated ? premium.paidAmount : undefined;

/** Requests bring back the amounts that answers tell. Only those that a manager has set are kept. */
export function keepSetAmounts(premiums: Shift['premiums'], former: Shift['premiums']) {
  // The amount in the request is dropped even when no former premium matches; it is then
  // undefined, and `payOf` calculates it.
  const known = new Map(keyPremiums(former));
  return keyPremiums(premiums).map(([key, premium]) => ({
    ...premium,
    paidAmount: known.get(key)?.paidAmount,
  }));
}

/** What a shift has earned by now. */
export function payOf(shift: Shift, viewer: Viewer) {
  const wage = wageOf(shift.memberId, viewer);
  const clocking = readClocking(shift, viewer.now);
  const { in: start, out: end, breakDurationInM = 0, paidDurationInM = 0 } = clocking;
  // Somebody clocked in 150 minutes ago with a 30 minute break has 120 minutes running, thus 2
  // hours.
  const running = start?.at && !end?.at ? (viewer.now - start.at) / MINUTE - breakDurationInM : 0;
  // A recorded paid duration goes before the running time. The lower bound of zero matters when
  // the break is longer than the time since clocking in.
  const hours = Math.max(0, paidDurationInM || running) / 60;
  // `??` lets a set amount of 0 stand instead of calculating it again.
  const premiums = (shift.premiums ?? []).map((premium) => ({
    ...premium,
    paidAmount: setAmountOf(premium) ?? amountOf(premium, hours, wage),
    plannedPaidAmount: amountOf(premium, plannedHours(shift), wage),
    paidDuration: hours * HOUR,
  }));
  const premiumsPaidAmount = premiums.reduce((sum, { paidAmount }) => sum + paidAmount, 0);
  // `paidAmount` covers the hours alone; premiums are told apart in `premiumsPaidAmount`, so a
  // total has to add both.
  return { hours, wage, premiums, premiumsPaidAmount, paidAmount: toCents(hours * wage) };
}
