import { useDashboardUtils } from '@/features/home/period/useDashboardUtils';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { useRead } from '@/http/useRead';
import { useGroupId } from '@/model/organisation/useGroupId';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useWrite } from '@/session/useWrite';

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
    write: (_eventIds: string[], send: () => Promise<unknown>) => send(),
    invalidates: [[expireKey], ...listKeys(groupId)],
    onDone,
    async findAnswer(eventIds) {
      const ending = new Set((await eventsService.getExpire(getBody())).map(({ _id }) => _id));
      return eventIds.some((id) => ending.has(id)) ? undefined : true;
    },
    idOf: (eventIds) => eventIds.join(),
  });
  return {
    isRunning,
    removeEventExpire: (eventId: string) =>
      run([eventId], () => eventsService.removeExpire(eventId)),
    renewEventExpire: (eventId: string, until: Parameters<typeof eventsService.renewExpire>[1]) =>
      run([eventId], () => eventsService.renewExpire(eventId, until)),
    renewAllEventExpire: (eventIds: string[]) =>
      run(eventIds, () => eventsService.renewAllExpire(eventIds)),
  };
}
