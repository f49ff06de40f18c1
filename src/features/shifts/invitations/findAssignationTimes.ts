import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

/** When the service will give the shift away by itself. What it has not done in time is due now. */
export const findAssignationTimes = (
  { request, endsAt }: Pick<ScheduleEvent, 'request' | 'endsAt'>,
  now: number,
): number[] =>
  (request?.automaticAssignations ?? [])
    .flatMap(({ at, processedAt }) =>
      at && !(at > endsAt) && (at > now || !processedAt) ? Math.max(at, now) : [],
    )
    .sort((a, b) => a - b);
