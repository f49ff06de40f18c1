import { DateTime } from 'luxon';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { i18n } from '@/i18n/i18n';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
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
  const name = (now.updatedByMember ?? now.member)?.fullName;
  const date = formatDateAndTime(now.updatedAtDateTime ?? DateTime.local());
  const message = name
    ? i18n.t('event:detail.updatedBy', { name, date })
    : i18n.t('unexpectedError');
  throw new ChangedHandsError(message, 409, { message });
}
