import type { DateTime } from 'luxon';
import { queryClient } from '@/http/queryClient';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { toDateTime } from '@/model/time/instants';
import { ChangedByOthersError } from './ChangedByOthersError';
import { eventQuery } from './eventQuery';

/**
 * For whoever gives a shift to somebody, or takes it away: the service would do so even if a colleague has
 * just given it to somebody else, or if the `receiver` has just refused it.
 */
export async function requireSameMember(
  seen: ScheduleEvent,
  formatDateAndTime: (instant: DateTime) => string,
  receiverId = '',
): Promise<void> {
  const { events } = await queryClient.fetchQuery(eventQuery(seen._id));
  const [now] = events;
  if (!now) return;
  if ((now.memberId ?? null) !== (seen.memberId ?? null)) {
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
