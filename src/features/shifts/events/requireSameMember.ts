import type { DateTime } from 'luxon';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { describeChange } from './describeChange';
import { eventQuery } from './eventQuery';

/** Somebody else has got the shift. */
export class ChangedHandsError extends HttpError {}

/**
 * For whoever gives a shift to somebody, or takes it away: the service would do so even if a colleague has
 * just given it to somebody else. Refuses as the service should, and says who was faster.
 */
export async function requireSameMember(
  { _id, memberId }: ScheduleEvent,
  formatDateAndTime: (instant: DateTime) => string,
): Promise<void> {
  const { events } = await queryClient.fetchQuery(eventQuery(_id));
  const [now] = events;
  if (!now || (now.memberId ?? null) === (memberId ?? null)) return;
  const by = now.updatedByMember ?? now.member;
  const message = describeChange(by, now.updatedAtDateTime, formatDateAndTime);
  throw new ChangedHandsError(message, 409, { message });
}
