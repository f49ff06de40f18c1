import type { ApprovalSource } from '@/features/approvals/useApprovals';
import { deserializeInPlace } from '@/http/deserialize';
import { keyOf } from '@/http/reading';
import { send } from '@/http/service';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import { DateAvailabilityWithRelations } from '@/model/scheduling/availability/DateAvailability';
import { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import type { AnyAvailability } from '../useAvailability';
import { requestEndpoints } from './endpoints';

const PAGE = 500;

const statuses: Record<LeaveRequestApprobation, ApprovalStatus> = {
  [LeaveRequestApprobation.PENDING]: ApprovalStatus.NEEDS_APPROVAL,
  [LeaveRequestApprobation.APPROVED]: ApprovalStatus.APPROVED,
  [LeaveRequestApprobation.DECLINED]: ApprovalStatus.REFUSED,
};

type Row = AnyAvailability & { objectType: AvailabilityType };

/** What members have entered, for those who decide on it. */
export const availabilityApprovals: ApprovalSource<Row> = {
  queryKey: keyOf(requestEndpoints.getAvailability),
  pageSize: PAGE,
  async load({ status, page, searchQuery, filters }) {
    const { data, ...totals } = await send(requestEndpoints.getAvailability, {
      body: {
        approvalStatus: statuses[status],
        q: searchQuery,
        skip: 0,
        take: PAGE * page,
        sort: { createdAt: -1 },
        ...filters,
        // Whoever decides has to see everybody's.
        forMemberIds: [],
      },
    });
    return {
      ...totals,
      data: data.map((row) => {
        const isDate = row.objectType === AvailabilityType.DateAvailability;
        const kind = isDate ? DateAvailabilityWithRelations : WeekDayAvailabilityWithRelations;
        return deserializeInPlace<AnyAvailability>(kind, row) as Row;
      }),
    };
  },
};
