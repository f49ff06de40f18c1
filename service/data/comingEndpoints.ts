import { endpoint, type } from '@/http/endpoint';
import type { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import type { DateAvailabilityWithRelations } from '@/model/scheduling/availability/DateAvailability';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import type { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';

/*
 * What the service answers already though no screen asks for it yet. Each definition moves into the app,
 * beside its records, with the feature that calls it.
 */

type AvailabilityRequest = (WeekDayAvailabilityWithRelations | DateAvailabilityWithRelations) & {
  objectType: AvailabilityType;
};

export const requestEndpoints = {
  getAvailabilities: endpoint('POST v1/groups/{groupId}/requests/availability/get', {
    body: type<
      FilterPayload & {
        approvalStatus: ApprovalStatus;
        q: string;
        skip: number;
        take: number;
        sort: { createdAt: -1 };
      }
    >(),
    answer: type<{
      data: AvailabilityRequest[];
      pendingTotal: number;
      approvedTotal: number;
      declinedTotal: number;
    }>(),
  }),
};
