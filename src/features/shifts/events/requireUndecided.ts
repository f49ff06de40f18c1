import type { DateTime } from 'luxon';
import { queryClient } from '@/http/queryClient';
import { type ApprovalState, ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { toDateTime } from '@/model/time/instants';
import { ChangedByOthersError } from './ChangedByOthersError';
import { eventQuery } from './eventQuery';

const isOpen = (decision?: ApprovalState) => decision?.status === ApprovalStatus.NEEDS_APPROVAL;

/** Whether a shift has changed hands since somebody saw it, or what was asked for has been decided. */
const isDecided = (seen: ScheduleEvent, now: ScheduleEvent): boolean =>
  (now.memberId ?? null) !== (seen.memberId ?? null) ||
  (isOpen(seen.approvalState) && !isOpen(now.approvalState)) ||
  (isOpen(seen.request?.approvalState) && !isOpen(now.request?.approvalState));

/**
 * For whoever gives a shift to somebody, takes it away or answers a request: the service would do so even if
 * a colleague has just decided otherwise, or if the `receiver` has just refused the shift.
 */
export async function requireUndecided(
  seen: ScheduleEvent,
  formatDateAndTime: (instant: DateTime) => string,
  receiverId = '',
): Promise<void> {
  const { events } = await queryClient.fetchQuery(eventQuery(seen._id));
  const [now] = events;
  if (!now) return;
  if (isDecided(seen, now)) {
    const by = now.updatedByMember ?? now.member;
    throw new ChangedByOthersError(by, now.updatedAtDateTime, formatDateAndTime);
  }
  const answer = now.requestWithRelations?.answersWithRelations.find(
    ({ memberId }) => memberId === receiverId,
  );
  if (answer?.isRefused && !seen.getAnswerForMemberId(receiverId)?.isRefused) {
    const refusedAt = toDateTime(answer.updatedAt);
    throw new ChangedByOthersError(answer.member, refusedAt, formatDateAndTime, 'shiftRefusedBy');
  }
}
