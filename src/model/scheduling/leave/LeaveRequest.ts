import type { DateTime } from 'luxon';
import { readInstant, toDateTime } from '@/model/time/instants';
import { LeaveRequestType } from './LeaveRequestType';

export enum LeaveRequestApprobation {
  PENDING = 'PENDING',
  APPROVED = 'APPROVED',
  DECLINED = 'DECLINED',
}

export enum LeaveRequestHoursCalculation {
  FIXED = 'FIXED',
  /** A share of what was earned over a period. */
  PRORATE = 'PRORATE',
  /** What was earned over a period, by the day worked. */
  PRORATE_VARIABLE = 'PRORATE_VARIABLE',
}

/** Time off that a member asks for. */
export class LeaveRequest {
  static nested = { type: LeaveRequestType };

  _id!: string;
  memberId!: string;
  typeId!: string;
  type?: LeaveRequestType;
  /** Set when the leave belongs to a holiday. */
  holidayId?: string;
  teamId?: string;
  skillId?: string;
  locationId?: string;
  createdByMemberId?: string;
  assignedManagerId?: string;
  approbation!: LeaveRequestApprobation;
  approvalUpdatedAt?: number;
  approvalUpdatedByMemberId?: string;
  /** What was left of the leave when it was decided. */
  availableLeavesAtApprobation?: number;
  /** Where the days and times of both ends are is told by `placeLeave`. */
  from!: number;
  to!: number;
  /** The first day is taken whole: its time of day means nothing. */
  fromAllDay!: boolean;
  toAllDay!: boolean;
  /** Where it was asked for: the zone of its whole days. */
  timeZone?: string;
  /** In the unit of the kind of leave. */
  hoursToWithdraw?: number;
  hoursCalculation?: LeaveRequestHoursCalculation;
  /** Absent until the amount is worked out. */
  hoursCalculationAt?: number;
  /** What the earnings include from which the amount is worked out. */
  includeLeaves?: boolean;
  includeOvertime?: boolean;
  includePremiums?: boolean;
  requestReason?: string;
  declineReason?: string;
  /** Of the manager who approved it. */
  note?: string;
  createdAt!: number;

  get isPending(): boolean {
    return this.approbation === LeaveRequestApprobation.PENDING;
  }

  get isApproved(): boolean {
    return this.approbation === LeaveRequestApprobation.APPROVED;
  }

  get isDeclined(): boolean {
    return this.approbation === LeaveRequestApprobation.DECLINED;
  }

  get isProrateHoursCalculation(): boolean {
    return (
      this.hoursCalculation === LeaveRequestHoursCalculation.PRORATE ||
      this.hoursCalculation === LeaveRequestHoursCalculation.PRORATE_VARIABLE
    );
  }

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt);
  }

  get approvalUpdatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.approvalUpdatedAt);
  }

  getTypeName(language: string, preferredLocales?: readonly string[]): string {
    return this.type?.getLocalizedName(language, preferredLocales) ?? '';
  }
}
