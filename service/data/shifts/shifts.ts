import { isBakery } from '../bakery';
import { atCompany } from '../calendar';
import { perCompany } from '../perCompany';
import { createBakeryShifts } from './bakeryRoster';
import { createMarketShifts } from './createMarketShifts';
import type { Shift } from './Shift';

/** The shifts of a company, made around the day on which they are first asked for. */
export const shiftsOf = perCompany(({ world, company }): Shift[] => {
  const today = atCompany(company, world.now()).startOf('day');
  if (isBakery(company)) return createBakeryShifts(company, today);
  if (company.group._id === 'markets') return createMarketShifts(company, today);
  return [];
});
