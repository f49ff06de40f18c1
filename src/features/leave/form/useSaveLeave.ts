import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useCurrentGroup } from '@/model/account/SessionContext';
import type { LeaveRequest, LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import {
  type LeaveFields,
  leaveRequestsService,
} from '@/model/scheduling/leave/leaveRequestsService';
import { isSameText } from '@/ui/form/isSameText';
import { useChange } from '@/ui/form/useChange';
import { useCreate } from '@/ui/form/useCreate';
import { keysOfLeave } from '../leaveKeys';
import { useWriteDecision } from '../useWriteDecision';
import { type LeaveRequestFormValues, readLeave } from './LeaveRequestFormValues';
import { readPeriod } from './leavePeriod';
import { describeLeave } from './useLeaveToUse';

interface Saving {
  memberId: string;
  /** The request that is changed. */
  leaveRequestId?: string;
  /** What there is to send of the form. */
  prepare: (
    values: LeaveRequestFormValues,
  ) => Promise<LeaveFields & { approbation?: LeaveRequestApprobation }>;
  onDone: () => void;
}

/** Asks for time off, or changes what was asked for. */
export function useSaveLeave({ memberId, leaveRequestId = '', prepare, onDone }: Saving) {
  const { timeZone } = useCurrentGroup() ?? {};
  const writeDecision = useWriteDecision();
  const read = (leave: LeaveRequest) => readLeave(leave, timeZone);

  async function change(values: LeaveRequestFormValues, now: LeaveRequestWithRelations) {
    // Nobody changes it from then on, however often they try.
    if (!now.isPending) throw new ChangedByOthersError({}, writeDecision(now));
    const { approbation, ...fields } = await prepare(values);
    await leaveRequestsService.update(now._id, fields);
    if (approbation && approbation !== now.approbation)
      await leaveRequestsService.updateStatus(now._id, { approbation });
  }

  const creating = useCreate<LeaveRequestFormValues, LeaveRequestWithRelations>({
    async load(values) {
      const { from, to } = readPeriod(values);
      const { data } = await leaveRequestsService.getAllSchedule(from, to, {
        forMemberIds: [memberId],
      });
      return data;
    },
    isFrom(leave, values) {
      const stored = read(leave);
      return (
        describeLeave({ memberId: leave.memberId, ...stored }) ===
          describeLeave({ memberId, ...values }) && isSameText(stored.reason, values.reason)
      );
    },
    async write(values, [made]) {
      if (made) await change(values, made);
      else await leaveRequestsService.create(await prepare(values));
    },
    invalidates: keysOfLeave(),
    onDone,
  });
  const changing = useChange({
    load: () => leaveRequestsService.get(leaveRequestId),
    read,
    // The amount depends on all the others.
    together: ['typeId', 'fromDate', 'toDate', 'fromAllDay', 'toAllDay', 'typed'],
    texts: ['reason'],
    send: change,
    invalidates: keysOfLeave(leaveRequestId),
    onDone,
  });
  return leaveRequestId ? changing : creating;
}
