import type { DateTime } from 'luxon';
import type { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import type { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';

/** The availability of one member. */
export enum AvailabilityModalRoute {
  List = 'AvailabilityList',
  Detail = 'AvailabilityDetail',
  Manage = 'AvailabilityManage',
  Exception = 'AvailabilityException',
}

/** Whose records a screen shows; without, those of whoever looks or of everybody. */
export type OfMember = { forMemberId?: string };
export type OfAvailability = { availabilityId: string; availabilityType: AvailabilityType };
type ToManage = OfMember & { forMemberTeamIds?: string[] };

export type AvailabilityParams = {
  [AvailabilityModalRoute.List]: OfMember;
  [AvailabilityModalRoute.Detail]: OfAvailability;
  /** One to change, or the member for whom a new one is made. */
  [AvailabilityModalRoute.Manage]: ToManage & Partial<OfAvailability>;
  [AvailabilityModalRoute.Exception]: ToManage;
};

/** What the members' managers have to approve. */
export enum AvailabilityApprovalListModalRoute {
  List = 'AvailabilityList',
  Detail = 'AvailabilityDetail',
}

export type AvailabilityApprovalListParams = {
  [AvailabilityApprovalListModalRoute.List]: undefined;
  [AvailabilityApprovalListModalRoute.Detail]: OfAvailability;
};

export enum LeaveRequestRoute {
  List = 'LeaveRequestList',
  Create = 'LeaveRequestCreate',
  Detail = 'LeaveRequestDetail',
  Edit = 'LeaveRequestEdit',
}

/** What a new request starts from. */
export type ToRequestLeave = OfMember & {
  fromDate?: DateTime;
  toDate?: DateTime;
  approbation?: LeaveRequestApprobation;
};
export type OfLeaveRequest = { leaveRequestId: string };

export type LeaveRequestParams = {
  [LeaveRequestRoute.List]: OfMember | undefined;
  [LeaveRequestRoute.Create]: ToRequestLeave | undefined;
  [LeaveRequestRoute.Detail]: OfLeaveRequest;
  [LeaveRequestRoute.Edit]: OfLeaveRequest;
};
