import { useRef } from 'react';
import { useWrite } from '@/http/useWrite';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { LeaveRequestApprobation, type LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import {
  type LeaveFields,
  leaveRequestsService,
} from '@/model/scheduling/leave/leaveRequestsService';
import { placeLeave } from '@/model/scheduling/leave/placeLeave';
import { isSameValue } from '@/ui/form/isSameValue';
import { mergeFields } from '@/ui/form/mergeFields';
import { keysOfLeave } from '../leaveKeys';

type NewLeave = LeaveFields & { approbation?: LeaveRequestApprobation };

/** What tells a request from the member's others. */
const told = ['typeId', 'requestReason', 'from', 'to', 'fromAllDay', 'toAllDay'] as const;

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

/**
 * Asks for time off, or changes what was `shown` of it when the form opened. `onDone` hears whether that was
 * still possible.
 */
export function useSaveLeave(shown: LeaveRequest | undefined, onDone: (isSaved: boolean) => void) {
  const { timeZone } = useCurrentGroup() ?? {};
  const sent = useRef<NewLeave>(undefined);
  const created = useRef<LeaveRequest>(undefined);

  const read = (leave: LeaveRequest): LeaveFields => ({
    memberId: leave.memberId,
    typeId: leave.typeId,
    assignedManagerId: leave.assignedManagerId,
    ...placeLeave(leave, timeZone),
    fromAllDay: leave.fromAllDay,
    toAllDay: leave.toAllDay,
    hoursToWithdraw: leave.hoursToWithdraw,
    requestReason: leave.requestReason ?? '',
    teamId: leave.teamId,
    skillId: leave.skillId,
    locationId: leave.locationId,
  });

  /** Changes what the person knows of, unless it is decided by now or others have changed the same. */
  async function change(known: LeaveRequest, wanted: LeaveFields): Promise<boolean> {
    const now = await leaveRequestsService.get(known._id);
    const fields = mergeFields({ wanted, shown: known, now, read, inseparable });
    if (fields && isSameValue(fields, read(now))) return true;
    if (!fields || !now.isPending) return false;
    await leaveRequestsService.update(now._id, fields);
    return true;
  }

  /** The new request, if the service knows it already. */
  async function findCreated(fields: NewLeave): Promise<LeaveRequest | undefined> {
    const { memberId, from, to, approbation = LeaveRequestApprobation.PENDING } = fields;
    const { data } = await leaveRequestsService.getAllSchedule(from, to, {
      forMemberIds: [memberId],
    });
    return data.find((leave) => {
      const stored = read(leave);
      return (
        leave.approbation === approbation &&
        told.every((name) => isSameValue(stored[name], fields[name]))
      );
    });
  }

  return useWrite<[() => Promise<NewLeave>], boolean>({
    async write(prepare) {
      const fields = await prepare();
      if (shown) return change(shown, fields);
      sent.current = fields;
      await leaveRequestsService.create(fields);
      return true;
    },
    async findAnswer(prepare) {
      const found = created.current ?? (sent.current && (await findCreated(sent.current)));
      if (!found) return undefined;
      // From now on it is known by its id, whatever the person makes of it.
      created.current = found;
      const { _id: id, approbation: former } = found;
      const { approbation = former, ...fields } = await prepare();
      const isSaved = await change(found, fields);
      if (isSaved && approbation !== former)
        await leaveRequestsService.updateStatus(id, { approbation });
      return isSaved;
    },
    invalidates: keysOfLeave(shown?._id),
    onDone,
  });
}
