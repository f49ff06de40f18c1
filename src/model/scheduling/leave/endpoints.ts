import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import type { FilterPayload } from '../FilterPayload';
import { LeaveRequest, type LeaveRequestApprobation } from './LeaveRequest';
import { LeaveRequestType } from './LeaveRequestType';
import {
  type HolidayLeaveRequestWithRelations,
  LeaveRequestWithRelations,
} from './LeaveRequestWithRelations';

export type GetLeaveRequestsQuery = FilterPayload & {
  from?: number;
  to?: number;
  /** Those that start last come first. */
  sort?: { from: -1 };
  approbations?: LeaveRequestApprobation[];
  q?: string;
  skip: number;
  take: number;
};

export class GetLeaveRequestsResult {
  static nested = { data: LeaveRequestWithRelations };

  data: LeaveRequestWithRelations[] = [];
  /** How many of each kind match, whichever kind was asked for. */
  pendingTotal!: number;
  approvedTotal!: number;
  declinedTotal!: number;
}

type LeavePeriod = {
  memberId: string;
  typeId: string;
  from?: number;
  to?: number;
  fromAllDay: boolean;
  toAllDay: boolean;
  timeZone: string;
};

export type LeaveRequestBody = LeavePeriod & {
  assignedManagerId?: string;
  requestReason?: string;
  hoursToWithdraw?: number;
  teamId?: string;
  skillId?: string;
  locationId?: string;
};

export const leaveRequestEndpoints = {
  getAll: endpoint('POST v1/groups/{groupId}/leave-requests/get', {
    body: type<GetLeaveRequestsQuery>(),
    answer: GetLeaveRequestsResult,
  }),
  get: endpoint('GET v1/groups/{groupId}/leave-requests/{leaveRequestId}', {
    answer: type<Json<HolidayLeaveRequestWithRelations>>(),
  }),
  getTypes: endpoint('GET v1/groups/{groupId}/leave-requests/types', {
    query: type<{ memberId?: string; withDeleted: boolean }>(),
    answer: [LeaveRequestType],
  }),
  /** How much leave the period takes. */
  getImpacted: endpoint('POST v1/groups/{groupId}/leave-requests/impacted', {
    body: type<LeavePeriod>(),
    answer: type<{ toDeduce?: number }>(),
  }),
  getBankWarning: endpoint('GET v1/groups/{groupId}/leave-requests/warning', {
    query: type<{
      memberId: string;
      typeId: string;
      amountToWithdraw?: number;
      leaveRequestId?: string;
    }>(),
    answer: type<{ warning?: string }>(),
  }),
  getHolidayEstimate: endpoint(
    'GET v1/groups/{groupId}/leave-requests/{leaveRequestId}/holiday/estimate',
    { answer: type<{ hoursToWithdraw?: number }>() },
  ),
  create: endpoint('POST v1/groups/{groupId}/leave-requests', {
    body: type<LeaveRequestBody & { approbation?: LeaveRequestApprobation }>(),
  }),
  update: endpoint('PUT v1/groups/{groupId}/leave-requests/{leaveRequestId}', {
    body: type<LeaveRequestBody>(),
    answer: LeaveRequest,
  }),
  updateStatus: endpoint('PATCH v1/groups/{groupId}/leave-requests/{leaveRequestId}/approbation', {
    body: type<{ approbation: LeaveRequestApprobation; declineReason?: string; note?: string }>(),
    answer: LeaveRequest,
  }),
  deleteLeaveRequest: endpoint('DELETE v1/groups/{groupId}/leave-requests/{leaveRequestId}'),
};
