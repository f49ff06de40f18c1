import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import type { LeaveRequestType } from '@/model/scheduling/leave/LeaveRequestType';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { type PickedPeriod, readPeriod } from './leavePeriod';

/** What the amount of a leave depends on. */
type LeaveAsked = PickedPeriod & { memberId: string; typeId?: string };
/** Typed by hand for one member, kind and period: another one is worked out anew. */
export type TypedAmount = { amount?: number; about: string };

export function describeLeave({ memberId, typeId, ...picked }: LeaveAsked): string {
  const { from, to, fromAllDay, toAllDay } = readPeriod(picked);
  return JSON.stringify([memberId, typeId, from, to, fromAllDay, toAllDay]);
}

interface Asked {
  asked: LeaveAsked;
  type?: LeaveRequestType;
  typed?: TypedAmount;
  /** What is being edited, as the service knows it. */
  stored?: { about: string; leaveRequest: LeaveRequest };
}

/** The amount that needs no proposal: as typed, as stored, or none for unpaid leave. */
function findKnown({ asked, type, typed, stored }: Asked): { amount?: number } | undefined {
  const about = describeLeave(asked);
  if (typed?.about === about) return typed;
  if (stored?.about === about) return { amount: stored.leaveRequest.hoursToWithdraw };
  return type?.paid ? undefined : { amount: 0 };
}

const proposalOf = (asked: LeaveAsked) => ({
  queryKey: keyOf(leaveRequestEndpoints.getImpacted, describeLeave(asked)),
  async queryFn() {
    const { memberId, typeId = '' } = asked;
    const period = readPeriod(asked);
    const { toDeduce } = await leaveRequestsService.getImpacted({ memberId, typeId, ...period });
    return toDeduce ?? 0;
  },
});

/** How much leave a request takes, with what the service proposes. */
export function useLeaveToUse(request: Asked) {
  const { asked, type, stored } = request;
  const about = describeLeave(asked);
  const proposal = useRead({
    ...proposalOf(asked),
    enabled: !!type?.paid && stored?.about !== about,
  });
  const known = findKnown(request);
  const { data: suggested } = proposal;
  return {
    about,
    suggested,
    toUse: known ? known.amount : suggested,
    /** Where the amount is still to come from. */
    proposal: known || suggested !== undefined ? undefined : proposal,
  };
}

/** The amount to send. A proposal that is still on its way is waited for. */
export async function settleLeaveToUse(request: Asked): Promise<number | undefined> {
  const known = findKnown(request);
  if (known) return known.amount;
  const { queryKey, queryFn } = proposalOf(request.asked);
  return queryClient.getQueryData<number>(queryKey) ?? queryFn();
}
