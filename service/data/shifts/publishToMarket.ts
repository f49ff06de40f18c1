import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import type { Viewer } from '../Viewer';
import type { Shift } from './Shift';

/** A draft shows on the job portal once it is published itself. */
export function publishToMarket(
  shift: Shift,
  { now }: Viewer,
  settings: Partial<Shift['marketRequest']> = {},
): void {
  shift.marketRequest = {
    _id: `market-${shift._id}`,
    createdAt: now,
    applicationIds: [],
    ...shift.marketRequest,
    ...settings,
    status: shift.isDraft ? MarketRequestStatus.inactive : MarketRequestStatus.active,
  };
}
