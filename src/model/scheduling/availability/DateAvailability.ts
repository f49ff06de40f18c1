import type { DateTime } from 'luxon';
import { keep } from '@/model/keep';
import { SimplifiedMember } from '@/model/organisation/Member';
import { readInstant } from '@/model/time/instants';
import { ApprovableAvailability } from './ApprovableAvailability';

export enum DateAvailabilityTypes {
  /** The trace of a leave request, whose id is `parentId`. */
  LEAVE_REQUEST = 'LEAVE_REQUEST',
}

/** An exception to the weekly availability: a period in which the member can or cannot work. */
export class DateAvailability extends ApprovableAvailability {
  _id!: string;
  memberId!: string;
  fromDate!: number;
  toDate!: number;
  timeZone?: string;
  available!: boolean;
  type?: DateAvailabilityTypes;
  parentId?: string;
  note?: string;
  createdAt!: number;

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  get fromDateDateTime(): DateTime {
    return keep(this, 'fromDateDateTime', readInstant(this.fromDate, this.timeZone));
  }

  get toDateDateTime(): DateTime {
    return keep(this, 'toDateDateTime', readInstant(this.toDate, this.timeZone));
  }

  /** The last instant that counts. */
  get toDateDateTimeNormalized(): DateTime {
    return this.toDateDateTime.minus(1);
  }

  get isAllDay(): boolean {
    // A leave request ends with the last millisecond of a day, anything else with the next midnight.
    const last = this.type === DateAvailabilityTypes.LEAVE_REQUEST ? this.toDate : this.toDate - 1;
    return (
      this.fromDate === this.fromDateDateTime.startOf('day').toMillis() &&
      last === this.toDateDateTimeNormalized.endOf('day').toMillis()
    );
  }
}

export class DateAvailabilityWithRelations extends DateAvailability {
  static nested = { member: SimplifiedMember };

  member?: SimplifiedMember;
}
