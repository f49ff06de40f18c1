import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import type { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import type { DateAvailabilityWithRelations } from '@/model/scheduling/availability/DateAvailability';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import type { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';

export type AvailabilityApprovalsQuery = FilterPayload & {
  approvalStatus: ApprovalStatus;
  q: string;
  skip: number;
  take: number;
  /** The newest come first. */
  sort: { createdAt: -1 };
};

/** Weekly availabilities and exceptions in one list: each says which it is. */
type Row =
  | (Json<WeekDayAvailabilityWithRelations> & { objectType: AvailabilityType.DayAvailability })
  | (Json<DateAvailabilityWithRelations> & { objectType: AvailabilityType.DateAvailability });

export const requestEndpoints = {
  getAvailability: endpoint('POST v1/groups/{groupId}/requests/availability/get', {
    body: type<AvailabilityApprovalsQuery>(),
    answer: type<{
      data: Row[];
      /** How many of each kind match, whichever kind was asked for. */
      pendingTotal: number;
      approvedTotal: number;
      declinedTotal: number;
    }>(),
  }),
};
