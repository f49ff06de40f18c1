import type { DateTime } from 'luxon';
import { decideOnShift } from '@/features/shifts/events/decideOnShift';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useWrite } from '@/http/useWrite';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useCurrentMember } from '@/model/account/SessionContext';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { getLastDay } from '@/model/time/recurrence/getLastDay';
import { decide } from '@/ui/form/decide';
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

const lastDayOf = (event: ScheduleEvent): string | null | undefined => {
  const rule = event.getRecurrenceRule();
  return rule && getLastDay(rule)?.toISODate();
};

/** How each series goes on. One that was renewed is listed with another shift as its last, or no longer. */
const rulesOf = (events: readonly ScheduleEvent[]) =>
  Object.fromEntries(events.map(({ code, _id, rrule }) => [code ?? _id, rrule]));

/** Lets series go on or end; `onOutdated` leaves a screen whose series a colleague has changed. */
export function useRenewal(onDone?: () => void, onOutdated?: () => void) {
  const { getBody } = useDashboardUtils();
  const { formatDateAndTime } = useLocalization();
  const ownId = useCurrentMember()?._id;
  const { run, isRunning } = useWrite({
    write: (change: () => Promise<unknown>) => change(),
    mayRepeat: true,
    invalidates: [keyOf(eventEndpoints.getExpireSoon), ...listKeys],
    onDone,
  });

  async function extend(
    event: ScheduleEvent,
    send: () => Promise<unknown>,
    isDone = (_now: ScheduleEvent) => false,
  ) {
    const failure = await run(() =>
      decideOnShift(
        { event, ownId, read: lastDayOf, isDone: (now) => !!now && isDone(now), send },
        formatDateAndTime,
      ),
    );
    if (failure instanceof ChangedByOthersError) onOutdated?.();
  }
  return {
    isRunning,
    // The shift does not tell; who lets it end twice lets it end.
    removeEventExpire: (event: ScheduleEvent) =>
      extend(event, () => eventsService.removeExpire(event._id)),
    renewEventExpire: (event: ScheduleEvent, until: DateTime) =>
      extend(
        event,
        () => eventsService.renewExpire(event._id, until),
        (now) => lastDayOf(now) === until.toISODate(),
      ),
    renewAllEventExpire(events: readonly ScheduleEvent[]) {
      const shown = rulesOf(events);
      const eventIds = events.map(({ _id }) => _id);
      return run(() =>
        decide<readonly ScheduleEvent[], readonly ScheduleEvent[], unknown>({
          shown: events,
          load: () => eventsService.getExpire(getBody()),
          read(now) {
            const rules = rulesOf(now);
            return Object.keys(shown).map((series) => rules[series]);
          },
          isDone(now = events) {
            const rules = rulesOf(now);
            return Object.keys(shown).every((series) => rules[series] !== shown[series]);
          },
          send: () => eventsService.renewAllExpire(eventIds),
          // Series that a colleague lets end leave the list, too.
          beyond: { eventIds },
        }),
      );
    },
  };
}
