import { announceApproval } from '@/features/approvals/announceApproval';
import { useDecision } from '@/features/approvals/useDecision';
import { isRefusal } from '@/http/HttpError';
import { useWrite } from '@/http/useWrite';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import type { EventReassignParams } from '@/model/scheduling/event/GetEventsToReassignResponse';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { type LeaveRequest, LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { decide } from '@/ui/form/decide';
import { isSameText } from '@/ui/form/isSameText';
import { readLeave } from '../form/LeaveRequestFormValues';
import { keysOfLeave } from '../leaveKeys';
import { useWriteDecision } from '../useWriteDecision';

const { APPROVED, DECLINED } = LeaveRequestApprobation;

type Decision = typeof APPROVED | typeof DECLINED;

/** What people decide on: all that was asked for, and that nobody has decided yet. */
function useReadLeave() {
  const { timeZone } = useCurrentGroup() ?? {};
  return (leave: LeaveRequest) => [readLeave(leave, timeZone), leave.approbation];
}

interface Options {
  leaveRequest: LeaveRequestWithRelations;
  mayDecide: boolean;
  loadChoices: () => Promise<EventReassignParams[]>;
  /** Approval and reassignment are two steps: it tells when only the first may be done. */
  isDue: boolean;
  setIsDue: (isDue: boolean) => Promise<void>;
  onDone: () => void;
}

/** Approves or declines a request, and then gives away the shifts that it touches. */
export function useDecideLeave({
  leaveRequest,
  mayDecide,
  loadChoices,
  isDue,
  setIsDue,
  onDone,
}: Options) {
  const { _id: id, memberId } = leaveRequest;
  const ownId = useCurrentMember()?._id;
  const invalidates = keysOfLeave(id);

  const reassigning = useWrite<[EventReassignParams[]?], void>({
    async write(shifts) {
      const due = shifts ?? (await loadChoices());
      if (due.length) await eventsService.reassign(memberId, due);
      await setIsDue(false);
    },
    mayRepeat: true,
    invalidates,
    onDone,
  });

  async function approve(note: string) {
    // First of all: without them the shifts would stay with somebody who is away.
    const shifts = await loadChoices();
    await setIsDue(true);
    try {
      await leaveRequestsService.updateStatus(id, { approbation: APPROVED, note });
    } catch (error) {
      // Whoever approves it instead gives them away.
      if (isRefusal(error)) await setIsDue(false);
      throw error;
    }
    // Also when the screen has been left meanwhile.
    void reassigning.run(shifts);
  }

  const deciding = useDecision<LeaveRequestWithRelations, Decision>({
    request: leaveRequest,
    mayDecide: () => mayDecide,
    load: () => leaveRequestsService.get(id),
    read: useReadLeave(),
    describe: useWriteDecision(),
    isDone: (now, decision, text) =>
      now?.approbation === decision &&
      // The employee would read what a colleague who was faster has written.
      (decision === APPROVED
        ? (now.approvalUpdatedByMemberId ?? ownId) === ownId
        : isSameText(now.declineReason, text)),
    send: (decision, text) =>
      decision === APPROVED
        ? approve(text)
        : leaveRequestsService.updateStatus(id, { approbation: decision, declineReason: text }),
    invalidates: () => invalidates,
    onDone(decision, found) {
      announceApproval(decision);
      if (decision === DECLINED) onDone();
      // An earlier press has approved it, though no answer came.
      else if (found && isDue) void reassigning.run();
    },
  });
  return {
    ...deciding,
    reassign: () => void reassigning.run(),
    isReassigning: reassigning.isRunning,
  };
}

/** Takes a request back. */
export function useDeleteLeave(shown: LeaveRequest, onDone: () => void) {
  const read = useReadLeave();
  const describe = useWriteDecision();
  return useWrite<[], unknown>({
    write: () =>
      decide<LeaveRequest, LeaveRequestWithRelations, unknown>({
        shown,
        load: () => leaveRequestsService.get(shown._id),
        read,
        describe,
        isDone: (now) => !now,
        send: () => leaveRequestsService.deleteLeaveRequest(shown._id),
      }),
    mayRepeat: true,
    invalidates: keysOfLeave(),
    invalidatesOnFailure: keysOfLeave(shown._id),
    onDone,
  });
}
