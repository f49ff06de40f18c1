import type { DateTime } from 'luxon';
import { toDateTime } from '@/model/time/instants';

/** Why the retained time of a punch differs from the punched one. */
export enum EntryUpdate {
  AUTO_ADJUSTMENT = 'AUTO_ADJUSTMENT',
  ROUNDING = 'ROUNDING',
  MANUAL = 'MANUAL',
  AUTO_PUNCH_OUT = 'AUTO_PUNCH_OUT',
  AUTO_VALIDATION = 'AUTO_VALIDATION',
}

/** How far a punch is from the planned time. */
export enum EntryStatus {
  NORMAL = 'NORMAL',
  WITHIN_TOLERANCE = 'WITHIN_TOLERANCE',
  IRREGULAR = 'IRREGULAR',
}

export enum FormResponseStatus {
  COMPLETED = 'COMPLETED',
  FAILED = 'FAILED',
}

/** A punch, or the place of one that has not happened yet. */
export class EventClockingEntry {
  /** The time that counts. */
  at?: number;
  /** The time of the punch itself. */
  originalAt?: number;
  latitude?: number;
  longitude?: number;
  pictureURL?: string;
  /** Whether it happened at the workplace. */
  inZone?: boolean;
  updatedBy?: EntryUpdate;
  /** The questionnaire that comes with clocking in. */
  formId?: string;
  formResponseId?: string;
  formStatus?: FormResponseStatus;
  note?: string;

  get atDateTime(): DateTime | undefined {
    return toDateTime(this.at);
  }

  get originalAtDateTime(): DateTime | undefined {
    return toDateTime(this.originalAt);
  }

  /** Whether the questionnaire is still to be passed. */
  get isFormDue(): boolean {
    const hasPassed = !!this.formResponseId && this.formStatus !== FormResponseStatus.FAILED;
    return !!this.formId && !hasPassed;
  }

  checkHasPicture(): boolean {
    return !!this.pictureURL;
  }

  checkHasPosition(): boolean {
    return this.latitude != null && this.longitude != null;
  }

  getAtWithTimeZone(zone: string): DateTime | undefined {
    return this.atDateTime?.setZone(zone);
  }

  getOriginalAtWithTimeZone(zone: string): DateTime | undefined {
    return this.originalAtDateTime?.setZone(zone);
  }
}
