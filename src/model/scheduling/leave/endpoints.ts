import { endpoint, type } from '@/core/http/endpoint';
import type { Json } from '@/core/http/Json';
import { LeaveRequest, type LeaveRequestApprobation } from './LeaveRequest';
import { LeaveRequestType } from './LeaveRequestType';
import {
  type HolidayLeaveRequestWithRelations,
  LeaveRequestWithRelations,
} from './LeaveRequestWithRelations';

export class GetLeaveRequestsResult {
  static nested = { data: LeaveRequestWithRelations };

  data!: LeaveRequestWithRelations[];
  /** How many of each kind match, whichever kind was asked for. */
  pendingTotal!: number;
  approvedTotal!: number;
  declinedTotal!: number;
}
