import { LeaveRequestApprobation, type LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import {
  type LeaveFields,
  leaveRequestsService,
} from '@/model/scheduling/leave/leaveRequestsService';
import { isSameDate } from '@/model/time/dates';
import { useWrite } from '@/http/useWrite';
import { keysOfLeave } from '../leaveKeys';

type NewLeave = LeaveFields & { approbation?: LeaveRequestApprobation };

/** Whether a request is about the same time off, for the same reason. */
const isFor = (
  leave: LeaveRequest,
  { typeId, from, to, fromAllDay, toAllDay, ...more }: NewLeave,
) =>
  leave.typeId === typeId &&
  (leave.requestReason ?? '') === (more.requestReason ?? '') &&
  leave.fromAllDay === fromAllDay &&
  leave.toAllDay === toAllDay &&
  (fromAllDay ? isSameDate(leave.fromDateTime, from) : leave.from === from.toMillis()) &&
  (toAllDay ? isSameDate(leave.toDateTime, to) : leave.to === to.toMillis());

/** The new request, if the service knows it already. */
async function findCreated(fields: NewLeave): Promise<LeaveRequest | undefined> {
  const { memberId, from, to, approbation = LeaveRequestApprobation.PENDING } = fields;
  // Whole days begin earlier or end later at the company than here.
  const { data } = await leaveRequestsService.getAllSchedule(
    from.minus({ days: 1 }),
    to.plus({ days: 1 }),
    { forMemberIds: [memberId] },
  );
  return data.find((leave) => leave.approbation === approbation && isFor(leave, fields));
}

const others = [
  'memberId',
  'assignedManagerId',
  'hoursToWithdraw',
  'teamId',
  'skillId',
  'locationId',
] as const;

/** The request, if it says already what it was changed to. */
async function findUpdated(id: string, fields: NewLeave): Promise<LeaveRequest | undefined> {
  const leave = await leaveRequestsService.get(id);
  return isFor(leave, fields) && others.every((name) => leave[name] === fields[name])
    ? leave
    : undefined;
}

/** Asks for time off, or changes what was asked for. */
export function useSaveLeave(leaveRequestId: string | undefined, onDone: () => void) {
  return useWrite<[() => Promise<NewLeave>], unknown>({
    async write(prepare) {
      const fields = await prepare();
      if (!leaveRequestId) return leaveRequestsService.create(fields);
      return leaveRequestsService.update(leaveRequestId, fields);
    },
    async findAnswer(prepare) {
      const fields = await prepare();
      return leaveRequestId ? findUpdated(leaveRequestId, fields) : findCreated(fields);
    },
    invalidates: keysOfLeave(leaveRequestId),
    onDone,
  });
}
