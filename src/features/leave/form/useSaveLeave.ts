import { useRef } from 'react';
import { LeaveRequestApprobation, type LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import {
  type LeaveFields,
  leaveRequestsService,
} from '@/model/scheduling/leave/leaveRequestsService';
import { isSameDate } from '@/model/time/dates';
import { useWrite } from '@/http/useWrite';
import { isSameValue } from '@/ui/form/isSameValue';
import { mergeFields } from '@/ui/form/mergeFields';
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

const readFields = (leave: LeaveRequest): LeaveFields => ({
  memberId: leave.memberId,
  typeId: leave.typeId,
  assignedManagerId: leave.assignedManagerId,
  from: leave.fromDateTime,
  to: leave.toDateTime,
  fromAllDay: leave.fromAllDay,
  toAllDay: leave.toAllDay,
  hoursToWithdraw: leave.hoursToWithdraw,
  requestReason: leave.requestReason ?? '',
  teamId: leave.teamId,
  skillId: leave.skillId,
  locationId: leave.locationId,
});

/** The amount depends on all the others. */
const inseparable = [
  'memberId',
  'typeId',
  'from',
  'to',
  'fromAllDay',
  'toAllDay',
  'hoursToWithdraw',
] as const;

/** Changes what was shown to the person, unless it is decided by now or others have changed the same. */
async function change(shown: LeaveRequest, wanted: LeaveFields): Promise<boolean> {
  const now = await leaveRequestsService.get(shown._id);
  const fields =
    now.isPending && mergeFields({ wanted, shown, now, read: readFields, inseparable });
  if (fields && !isSameValue(fields, readFields(now)))
    await leaveRequestsService.update(now._id, fields);
  return !!fields;
}

/**
 * Asks for time off, or changes what was `shown` of it when the form opened. `onDone` hears whether that was
 * still possible.
 */
export function useSaveLeave(shown: LeaveRequest | undefined, onDone: (isSaved: boolean) => void) {
  const sent = useRef<NewLeave>(undefined);
  return useWrite<[() => Promise<NewLeave>], boolean>({
    async write(prepare) {
      const fields = await prepare();
      if (shown) return change(shown, fields);
      sent.current = fields;
      await leaveRequestsService.create(fields);
      return true;
    },
    async findAnswer(prepare) {
      if (!sent.current) return undefined;
      const wanted = await prepare();
      const created = await findCreated(sent.current);
      if (!created || isSameValue(wanted, sent.current)) return !!created || undefined;
      const { approbation, ...fields } = wanted;
      // What is approved at once, or for somebody else by now, is another request.
      if (approbation || created.memberId !== fields.memberId) return undefined;
      await leaveRequestsService.update(created._id, fields);
      return true;
    },
    invalidates: keysOfLeave(shown?._id),
    onDone,
  });
}
