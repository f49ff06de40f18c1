import type { DateTime } from 'luxon';
import { toDateTime } from '@/model/time/instants';

export enum MarketRequestStatus {
  active = 'active',
  inactive = 'inactive',
}

/** A shift's publication on the job portal. */
export class EventMarketRequest {
  /** Also the id of the published shift on the portal. */
  _id!: string;
  status!: MarketRequestStatus;
  createdAt?: number;
  /** When a recurrent shift is taken off the portal. */
  recurrenceEndsAt?: number;
  /** One value is the wage, several are a range. */
  hourlyWages?: number[];
  applicationIds?: string[];

  get createdAtDateTime(): DateTime | undefined {
    return toDateTime(this.createdAt);
  }

  get recurrenceEndsAtDateTime(): DateTime | undefined {
    return toDateTime(this.recurrenceEndsAt);
  }
}
