import type { DateTime } from 'luxon';
import { readInstant } from '@/model/time/instants';

/** Lets a person of the service's own staff into a company for a time. */
export class ServiceAccountAccess {
  expiresAt!: number;

  get expireAtDateTime(): DateTime {
    return readInstant(this.expiresAt);
  }
}
