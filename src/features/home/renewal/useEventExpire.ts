import type { DateTime } from 'luxon';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { useRead } from '@/http/useRead';
import { useGroupId } from '@/model/organisation/useGroupId';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useWrite } from '@/session/useWrite';
import { useDashboardUtils } from '../scope/useDashboardUtils';

const expireKey = 'event-expire';

/** The shifts whose series end in the dashboard's period. */
export function useEventExpire() {
  const { key, getBody, isReady } = useDashboardUtils();
  const read = useRead({
    queryKey: [expireKey, ...key],
    queryFn: () => eventsService.getExpire(getBody()),
    enabled: isReady,
  });
  return { eventsExpire: read.data, read };
}

/** Lets series go on or end. */
export function useRenewal(onDone?: () => void) {
  const groupId = useGroupId();
  const { getBody } = useDashboardUtils();
  const { run, isRunning } = useWrite({
    write: (_change: string, _eventIds: string[], send: () => Promise<unknown>) => send(),
    invalidates: [[expireKey], ...listKeys(groupId)],
    onDone,
    async findAnswer(_, eventIds) {
      const ending = new Set((await eventsService.getExpire(getBody())).map(({ _id }) => _id));
      return eventIds.some((id) => ending.has(id)) ? undefined : true;
    },
    // Another date is another wish, though the series goes on already.
    idOf: (change, eventIds) => [change, ...eventIds].join(),
  });
  return {
    isRunning,
    removeEventExpire: (eventId: string) =>
      run('dismiss', [eventId], () => eventsService.removeExpire(eventId)),
    renewEventExpire: (eventId: string, until: DateTime) =>
      run(`until ${until.toMillis()}`, [eventId], () => eventsService.renewExpire(eventId, until)),
    renewAllEventExpire: (eventIds: string[]) =>
      run('renew', eventIds, () => eventsService.renewAllExpire(eventIds)),
  };
}
