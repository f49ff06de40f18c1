import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { findNewUpdate, writeUpdate } from '@/features/shifts/events/writeUpdate';
import { getPremiums, settlePremiums } from '@/features/shifts/premiums/shiftPremiums';
import { eventQualificationsQuery } from '@/features/shifts/qualifications/useEventQualifications';
import { eventTasksQuery } from '@/features/shifts/tasks/useEventTasks';
import { useLocalization } from '@/model/formatting/useLocalization';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { keepChanges } from '@/ui/form/formStore';
import { useChange } from '@/ui/form/useChange';
import { type EventFormStart, loadEvent } from '../loadEventForm';
import { getPremiumsQuestion } from '../lookups/questions';
import { getUpdateRequest } from '../values/eventFormRequests';
import type { EventManageFormValues } from '../values/EventManageFormValues';
import type { StoredEvent } from '../values/EventFormService';
import { useEventFormService } from '../values/useEventFormService';

/** What the form says, and how far it reaches in a series. */
export type Change = EventManageFormValues & {
  scope?: RecurrenceRequest;
  /** When its member has begun to work. */
  workedFrom?: number;
};

/** Nobody is given a shift that has just gone to another day, to another place or to somebody else, or was begun. */
const together: (keyof Change)[] = [
  'startsAt',
  'endsAt',
  'timeZone',
  'teamId',
  'skillId',
  'locationId',
  'subLocationId',
  'assignedMembers',
  'numberOfEmployees',
  'isDraft',
  'workedFrom',
];

/** Changes the shift that the form started with. */
export function useChangeEvent(
  start: EventFormStart,
  onDone: () => void,
  checkPeople?: (change: Change, now: EventManageFormValues) => Promise<void>,
) {
  const { formatDateAndTime } = useLocalization();
  const service = useEventFormService();
  const eventId = start.event?._id ?? '';

  const read = (now: StoredEvent): EventManageFormValues => service.readEvent(now, start);

  /** The shift as it is `now`, also where the form has no words for it, with what `values` say otherwise. */
  async function getRequest(values: EventManageFormValues, now: StoredEvent) {
    const { event } = now;
    const former = read(now);
    const premiums = {
      stored: event.premiums ?? [],
      ...getPremiumsQuestion({ event, values: former }, values),
    };
    await settlePremiums(premiums);
    return keepChanges(
      getUpdateRequest(values, getPremiums(premiums)),
      getUpdateRequest(former, event.premiums),
      service.getStoredRequest(now),
    );
  }

  const workedFrom = start.event?.clocking?.in?.at;
  const change = useChange<Change, StoredEvent, unknown>({
    seen: { ...start.values, workedFrom },
    load: () => loadEvent(eventId),
    read: (now) => ({ ...read(now), workedFrom: now.event.clocking?.in?.at }),
    together,
    texts: ['note', 'internalNote'],
    async send(values, now) {
      await checkPeople?.(values, read(now));
      const { scope, workedFrom: _, ...shift } = values;
      return eventsService.update(eventId, await getRequest(shift, now), scope);
    },
    describe: ({ event }) => writeUpdate(findNewUpdate(event, start.event), formatDateAndTime),
    invalidates: [
      ...keysOfEvent(eventId),
      eventTasksQuery(eventId).queryKey,
      eventQualificationsQuery(eventId).queryKey,
    ],
    onDone,
  });
  /** A break of no length is none: the shift will say so, too. */
  const run = ({ breakTime, ...values }: Change) =>
    change.run({
      ...values,
      breakTime: breakTime?.toMillis() ? breakTime : undefined,
      workedFrom,
    });
  return { ...change, run, getRequest };
}
