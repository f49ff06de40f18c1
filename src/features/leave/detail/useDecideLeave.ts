import { useState } from 'react';
import { isGone } from '@/http/isGone';
import { useGroupId } from '@/model/organisation/useGroupId';
import type { EventReassignParams } from '@/model/scheduling/event/GetEventsToReassignResponse';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { type LeaveRequest, LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { useWrite } from '@/session/useWrite';
import { keysOfLeave } from '../leaveKeys';

const { APPROVED, DECLINED } = LeaveRequestApprobation;

type Decision = { approbation: typeof APPROVED | typeof DECLINED; text: string };
type Decided = {
  /** Somebody has changed the request meanwhile: nothing was sent. */
  isOutdated?: boolean;
  affected: EventReassignParams[];
};

const shown = [
  'approbation',
  'memberId',
  'typeId',
  'from',
  'to',
  'fromAllDay',
  'toAllDay',
  'hoursToWithdraw',
  'requestReason',
] as const satisfies (keyof LeaveRequest)[];

interface Options {
  leaveRequest: LeaveRequest;
  loadChoices: () => Promise<EventReassignParams[]>;
  /** The decision counts, or there was nothing to decide any more. */
  onDecided: () => void;
  onDone: () => void;
}

/** Approves or declines a request, and then gives away the shifts that it touches. */
export function useDecideLeave({ leaveRequest, loadChoices, onDecided, onDone }: Options) {
  const { _id: id, memberId } = leaveRequest;
  const invalidates = keysOfLeave(useGroupId(), id);
  // They outlast a failure, after which nothing else is sent again.
  const [shifts, setShifts] = useState<EventReassignParams[]>([]);

  const reassigning = useWrite({
    write: (params: EventReassignParams[]) => eventsService.reassign(memberId, params),
    async findAnswer(params) {
      const left = new Set((await loadChoices()).map(({ eventId }) => eventId));
      return params.some(({ eventId }) => left.has(eventId)) ? undefined : '';
    },
    invalidates,
    onDone,
  });
  const deciding = useWrite<[Decision], Decided>({
    async write({ approbation, text }) {
      const current = await leaveRequestsService.get(id);
      if (shown.some((field) => current[field] !== leaveRequest[field]))
        return { isOutdated: true, affected: [] };
      const isApproval = approbation === APPROVED;
      const affected = isApproval ? await loadChoices() : [];
      setShifts(affected);
      await leaveRequestsService.updateStatus(id, {
        approbation,
        ...(isApproval ? { note: text } : { declineReason: text }),
      });
      return { affected };
    },
    async findAnswer({ approbation }) {
      const current = await leaveRequestsService.get(id);
      return current.approbation === approbation ? { affected: shifts } : undefined;
    },
    invalidates,
    onDone({ isOutdated, affected }) {
      onDecided();
      if (isOutdated) return;
      if (affected.length) void reassigning.run(affected);
      else onDone();
    },
  });
  return {
    decide: deciding.run,
    isDeciding: deciding.isRunning,
    /** Given while shifts of an approved leave still wait. */
    reassign:
      leaveRequest.isApproved && shifts.length ? () => void reassigning.run(shifts) : undefined,
    isReassigning: reassigning.isRunning,
  };
}

/** Takes a request back. */
export function useDeleteLeave(leaveRequestId: string, onDone: () => void) {
  const groupId = useGroupId();
  return useWrite<[], unknown>({
    write: () => leaveRequestsService.deleteLeaveRequest(leaveRequestId),
    findAnswer: () => isGone(leaveRequestsService.get(leaveRequestId)),
    // The request itself is gone: asking for it would fail.
    invalidates: keysOfLeave(groupId),
    onDone,
  });
}
