import type { DateTime } from 'luxon';
import { queryClient } from '@/http/queryClient';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ChangedByOthersError } from './ChangedByOthersError';
import { eventQuery } from './eventQuery';

/**
 * For whoever gives a shift to somebody, or takes it away: the service would do so even if a colleague has
 * just given it to somebody else.
 */
export async function requireSameMember(
  { _id, memberId }: ScheduleEvent,
  formatDateAndTime: (instant: DateTime) => string,
): Promise<void> {
  const { events } = await queryClient.fetchQuery(eventQuery(_id));
  const [now] = events;
  if (!now || (now.memberId ?? null) === (memberId ?? null)) return;
  const by = now.updatedByMember ?? now.member;
  throw new ChangedByOthersError(by, now.updatedAtDateTime, formatDateAndTime);
}
