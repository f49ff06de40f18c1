import { announceApproval } from '@/features/approvals/announceApproval';
import { isAsShown } from '@/features/approvals/isAsShown';
import { isRefusal } from '@/http/HttpError';
import { isGone } from '@/http/isGone';
import type { EventReassignParams } from '@/model/scheduling/event/GetEventsToReassignResponse';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { type LeaveRequest, LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { useWrite } from '@/http/useWrite';
import { keysOfLeave } from '../leaveKeys';

const { APPROVED, DECLINED } = LeaveRequestApprobation;

export type Decision = typeof APPROVED | typeof DECLINED;
type Answer = {
  decision: Decision;
  text: string;
  /** The request as the person saw it. */
  shown: LeaveRequest;
};
type Decided = {
  /** Somebody has changed the request meanwhile: nothing was sent. */
  isOutdated: boolean;
};

interface Options {
  leaveRequest: LeaveRequest;
  loadChoices: () => Promise<EventReassignParams[]>;
  /** Approval and reassignment are two steps: it tells when only the first is done. */
  setIsDue: (isDue: boolean) => Promise<void>;
  /** The decision counts, or there was nothing to decide any more. */
  onDecided: () => void;
  onDone: () => void;
}

/** Approves or declines a request, and then gives away the shifts that it touches. */
export function useDecideLeave({
  leaveRequest,
  loadChoices,
  setIsDue,
  onDecided,
  onDone,
}: Options) {
  const { _id: id, memberId } = leaveRequest;
  const invalidates = keysOfLeave(id);

  const reassigning = useWrite<[EventReassignParams[]?], unknown>({
    async write(shifts) {
      await eventsService.reassign(memberId, shifts ?? (await loadChoices()));
      await setIsDue(false);
    },
    async findAnswer() {
      if ((await loadChoices()).length) return undefined;
      await setIsDue(false);
      return true;
    },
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

  const deciding = useWrite<[Answer], Decided>({
    async write({ decision, text, shown }) {
      if (!isAsShown(await leaveRequestsService.get(id), shown)) return { isOutdated: true };
      if (decision === APPROVED) await approve(text);
      else
        await leaveRequestsService.updateStatus(id, {
          approbation: decision,
          declineReason: text,
        });
      return { isOutdated: false };
    },
    async findAnswer({ decision }) {
      const current = await leaveRequestsService.get(id);
      if (current.approbation !== decision) return undefined;
      if (decision === APPROVED) void reassigning.run();
      return { isOutdated: false };
    },
    invalidates,
    onDone({ isOutdated }, { decision }) {
      onDecided();
      if (isOutdated) return;
      announceApproval(decision);
      if (decision === DECLINED) onDone();
    },
  });
  return {
    decide: deciding.run,
    isDeciding: deciding.isRunning,
    reassign: () => void reassigning.run(),
    isReassigning: reassigning.isRunning,
  };
}

/** Takes a request back. */
export function useDeleteLeave(leaveRequestId: string, onDone: () => void) {
  return useWrite<[], unknown>({
    write: () => leaveRequestsService.deleteLeaveRequest(leaveRequestId),
    findAnswer: () => isGone(leaveRequestsService.get(leaveRequestId)),
    // The request itself is gone: asking for it would fail.
    invalidates: keysOfLeave(),
    onDone,
  });
}
