import type { DateTime } from 'luxon';
import { useRef } from 'react';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useWrite } from '@/http/useWrite';
import { useDashboardUtils } from '../scope/useDashboardUtils';

/** The shifts whose series end in the dashboard's period. */
export function useEventExpire() {
  const { key, getBody, isReady } = useDashboardUtils();
  const read = useRead({
    queryKey: keyOf(eventEndpoints.getExpireSoon, ...key),
    queryFn: () => eventsService.getExpire(getBody()),
    enabled: isReady,
  });
  return { eventsExpire: read.data, read };
}

/** A series that goes on is listed with another shift as its last. */
const seriesOf = ({ code, _id }: ScheduleEvent) => code ?? _id;

/** Lets series go on or end. */
export function useRenewal(onDone?: () => void) {
  const { getBody } = useDashboardUtils();
  const sentRules = useRef(new Map<string, string | undefined>());
  const { run, isRunning } = useWrite({
    write(_change: string, events: readonly ScheduleEvent[], send: () => Promise<unknown>) {
      for (const event of events) sentRules.current.set(seriesOf(event), event.rrule);
      return send();
    },
    invalidates: [keyOf(eventEndpoints.getExpireSoon), ...listKeys],
    onDone,
    // Of a long period the renewed series are listed still, with a later end.
    async findAnswer(_, events) {
      const sent = new Set(events.map(seriesOf));
      const isAsBefore = (event: ScheduleEvent) =>
        sent.has(seriesOf(event)) && event.rrule === sentRules.current.get(seriesOf(event));
      return (await eventsService.getExpire(getBody())).some(isAsBefore) ? undefined : true;
    },
    // Another date is another wish, though the series goes on already.
    idOf: (change, events) => [change, ...events.map(seriesOf)].join(),
  });
  return {
    isRunning,
    removeEventExpire: (event: ScheduleEvent) =>
      run('dismiss', [event], () => eventsService.removeExpire(event._id)),
    renewEventExpire: (event: ScheduleEvent, until: DateTime) =>
      run(`until ${until.toMillis()}`, [event], () => eventsService.renewExpire(event._id, until)),
    renewAllEventExpire: (events: readonly ScheduleEvent[]) =>
      run('renew', events, () => eventsService.renewAllExpire(events.map(({ _id }) => _id))),
  };
}
