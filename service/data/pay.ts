import type { Json } from '@/http/Json';
import {
  type EventPremium,
  PremiumCalculationType,
} from '@/model/scheduling/clocking/EventPremium';
import { HOUR, MINUTE } from '../frame/durations';
import { readClocking } from './shifts/readClocking';
import type { Shift } from './shifts/Shift';
import type { Viewer } from './Viewer';

const LOWEST_WAGE = 17;

const toCents = (amount: number) => Math.round(amount * 100) / 100;

export const wageOf = (memberId: string | null | undefined, { company }: Viewer): number =>
  company.members.find(({ _id }) => _id === memberId)?.hourlyWage ?? LOWEST_WAGE;

/** What a premium adds to so many hours. */
function payPremium(premium: Json<EventPremium>, hours: number, wage: number) {
  const { calculationType, calculationAmount } = premium;
  const amounts: Record<PremiumCalculationType, number> = {
    [PremiumCalculationType.AMOUNT]: calculationAmount,
    [PremiumCalculationType.HOURS]: calculationAmount * wage,
    [PremiumCalculationType.HOURLY_BONUS]: calculationAmount * hours,
    [PremiumCalculationType.HOURLY_MULTIPLIER]: (calculationAmount - 1) * hours * wage,
  };
  return {
    ...premium,
    paidAmount: toCents(amounts[calculationType]),
    paidDuration: hours * HOUR,
  };
}

/** What a shift has earned by now. */
export function payOf(shift: Shift, viewer: Viewer) {
  const wage = wageOf(shift.memberId, viewer);
  const { in: start, out: end, paidDurationInM = 0 } = readClocking(shift, viewer.now);
  const running = start?.at && !end?.at ? Math.max(0, viewer.now - start.at) / MINUTE : 0;
  const hours = (paidDurationInM || running) / 60;
  const premiums = (shift.premiums ?? []).map((premium) => payPremium(premium, hours, wage));
  const premiumsPaidAmount = premiums.reduce((sum, { paidAmount }) => sum + paidAmount, 0);
  return { hours, wage, premiums, premiumsPaidAmount, paidAmount: toCents(hours * wage) };
}
