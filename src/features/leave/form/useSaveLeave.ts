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
  /** Who takes the leave, as the form says. */
  memberId: string;
  /** The request that is changed, as the form knows it. */
  leaveRequest?: Pick<LeaveRequest, '_id' | 'memberId'>;
  /** What there is to send of the form, over what is stored for the same member by now. */
  prepare: (
    values: LeaveRequestFormValues,
    now?: LeaveRequestFormValues,
  ) => Promise<LeaveFields & { approbation?: LeaveRequestApprobation }>;
  onDone: () => void;
}

/** Asks for time off, or changes what was asked for. */
export function useSaveLeave({ memberId, leaveRequest, prepare, onDone }: Saving) {
  const { _id: leaveRequestId = '', memberId: formerMemberId = memberId } = leaveRequest ?? {};
  const { timeZone } = useCurrentGroup() ?? {};
  const writeDecision = useWriteDecision();
  const read = (leave: LeaveRequest) => readLeave(leave, timeZone);

  async function change(values: LeaveRequestFormValues, now: LeaveRequestWithRelations) {
    // Nobody changes it from then on, however often they try.
    if (!now.isPending) throw new ChangedByOthersError({}, writeDecision(now));
    const stored = now.memberId === memberId ? read(now) : undefined;
    const { approbation, ...fields } = await prepare(values, stored);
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
  const { run, ...changing } = useChange({
    load: () => leaveRequestsService.get(leaveRequestId),
    read: (leave: LeaveRequestWithRelations) => ({ ...read(leave), memberId: leave.memberId }),
    // The amount depends on all the others.
    together: ['memberId', 'typeId', 'fromDate', 'toDate', 'fromAllDay', 'toAllDay', 'typed'],
    texts: ['reason'],
    async send(values, now) {
      // What there was to choose from was another person's.
      if (values.memberId !== memberId) throw new ChangedByOthersError();
      await change(values, now);
    },
    invalidates: keysOfLeave(leaveRequestId),
    onDone,
  });
  if (!leaveRequest) return creating;
  return {
    ...changing,
    run: (values: LeaveRequestFormValues, seen?: LeaveRequestFormValues) =>
      run({ ...values, memberId }, seen && { ...seen, memberId: formerMemberId }),
  };
}
