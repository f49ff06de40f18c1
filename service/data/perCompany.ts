import type { World } from '../frame/World';
import type { Company } from './companies';

/** Where a request is at home. A call is one. */
export type Workplace = { world: World; company: Company };

/** What one area keeps for each company of a world, made when it is first asked for. */
export function perCompany<T extends object>(
  create: (place: Workplace) => T,
): (place: Workplace) => T {
  const made = new WeakMap<Company, T>();
  return ({ world, company }) => {
    let data = made.get(company);
    if (!data) made.set(company, (data = create({ world, company })));
    return data;
  };
}

/** Records of their own, so that changing one changes no other that was made from the same parts. */
export const separate = <T>(data: T): T => JSON.parse(JSON.stringify(data)) as T;
