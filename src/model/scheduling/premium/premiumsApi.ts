import { reading } from '@/http/reading';
import { operation, send } from '@/http/service';
import { premiumEndpoints } from './endpoints';

/** The premiums of the open company. */
export const premiumsApi = {
  get: reading(premiumEndpoints.get, async () => {
    const query = { includeRelationships: true };
    const { premiums } = await send(premiumEndpoints.get, { query });
    return premiums;
  }),
  /** Those that a shift can have. */
  getApplicable: operation(premiumEndpoints.getApplicable),
};
