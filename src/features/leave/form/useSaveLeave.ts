import { useGroupId } from '@/model/organisation/useGroupId';
import { LeaveRequestApprobation, type LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import {
  type LeaveFields,
  leaveRequestsService,
} from '@/model/scheduling/leave/leaveRequestsService';
import { isSameDate } from '@/model/time/dates';
import { useWrite } from '@/session/useWrite';
import { keysOfLeave } from '../leaveKeys';

type NewLeave = LeaveFields & { approbation?: LeaveRequestApprobation };

/** Whether the service knows this request already. */
async function findCreated(fields: NewLeave): Promise<LeaveRequest | undefined> {
  const { memberId, typeId, from, to, fromAllDay, toAllDay, requestReason = '' } = fields;
  const { approbation = LeaveRequestApprobation.PENDING } = fields;
  // Whole days begin earlier or end later at the company than here.
  const { data } = await leaveRequestsService.getAllSchedule(
    from.minus({ days: 1 }),
    to.plus({ days: 1 }),
    { forMemberIds: [memberId] },
  );
  return data.find(
    (leave) =>
      leave.typeId === typeId &&
      leave.approbation === approbation &&
      (leave.requestReason ?? '') === requestReason &&
      leave.fromAllDay === fromAllDay &&
      leave.toAllDay === toAllDay &&
      (fromAllDay ? isSameDate(leave.fromDateTime, from) : leave.from === from.toMillis()) &&
      (toAllDay ? isSameDate(leave.toDateTime, to) : leave.to === to.toMillis()),
  );
}

/** Asks for time off, or changes what was asked for. */
export function useSaveLeave(leaveRequestId: string | undefined, onDone: () => void) {
  const groupId = useGroupId();
  return useWrite<[() => Promise<NewLeave>], unknown>({
    async write(prepare) {
      const fields = await prepare();
      if (!leaveRequestId) return leaveRequestsService.create(fields);
      return leaveRequestsService.update(leaveRequestId, fields);
    },
    findAnswer: async (prepare) => (leaveRequestId ? undefined : findCreated(await prepare())),
    invalidates: keysOfLeave(groupId, leaveRequestId),
    onDone,
  });
}
