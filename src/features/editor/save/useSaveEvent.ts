import { DateTime } from 'luxon';
import { useState } from 'react';
import { eventTasksQuery } from '@/features/clocking/tasks/useEventTasks';
import { keysOfEvent, listKeys } from '@/features/shifts/events/eventKeys';
import { eventQualificationsQuery } from '@/features/shifts/qualifications/useEventQualifications';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { useGroupId } from '@/model/organisation/useGroupId';
import type {
  CreateEventRequest,
  UpdateEventRequest,
} from '@/model/scheduling/event/eventRequests';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { useShowError } from '@/session/useShowError';
import { useWrite } from '@/session/useWrite';
import { isSameValue } from '@/ui/form/isSameValue';
import { type EventFormStart, loadEvent } from '../loadEventForm';
import type { Lookup } from '../lookups/createLookup';
import { type EventForm, EventManageFormMode } from '../values/EventManageFormValues';
import { getCreateRequest, getUpdateRequest } from '../values/eventFormRequests';
import { useEventFormService } from '../values/useEventFormService';
import { findCreated } from './findCreated';
import { arePeopleContested, mergeUpdate } from './mergeUpdate';

/** What has to be settled before the shift can be saved. */
export type SaveQuestion = 'unpublished' | 'address' | 'publish' | 'scope';

interface Options {
  form: EventForm;
  lookups: readonly Lookup[];
  start: EventFormStart;
  onSaved: () => void;
}

/** Creates or changes the shift of the form, and asks first what there is to ask. */
export function useSaveEvent({ form, lookups, start, onSaved }: Options) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const groupId = useGroupId();
  const memberId = useCurrentMember()?._id;
  const service = useEventFormService();
  const showError = useShowError();
  const [openedAt] = useState(Date.now);
  const [question, setQuestion] = useState<SaveQuestion>();
  const [payload, setPayload] = useState<UpdateEventRequest>();
  /** What the person's changes are changes of. */
  const [former, setFormer] = useState(start.values);
  const eventId = start.event?._id ?? '';
  const isSeries = !!start.event?.isRecurrent;

  const { run: create, isRunning: isCreating } = useWrite({
    write: (request: CreateEventRequest) => eventsService.createEvents(request),
    idOf: JSON.stringify,
    findAnswer: (request) => findCreated(request, openedAt, memberId),
    invalidates: listKeys(groupId),
    onDone: onSaved,
  });

  /** What to send, after a look at what others have done meanwhile. */
  async function prepareUpdate() {
    const { event, belongings } = await loadEvent(eventId);
    const requests = [
      getUpdateRequest(form.getState().values),
      getUpdateRequest(former),
      service.getStoredRequest(event, belongings),
    ] as const;
    if (arePeopleContested(...requests)) {
      const people = {
        assignedMembers: event.member ? [event.member] : [],
        numberOfEmployees: event.request?.openShiftCount || 1,
      };
      form.setFieldValues(people);
      setFormer({ ...former, ...people });
      throw new Error(
        t('event:detail.updatedBy', {
          name: (event.updatedByMember ?? event.member)?.fullName,
          date: formatDateAndTime(event.updatedAtDateTime ?? DateTime.local()),
        }),
      );
    }
    return { request: mergeUpdate(...requests), stored: requests[2] };
  }

  const { run: edit, isRunning: isEditing } = useWrite<[scope?: RecurrenceRequest], unknown>({
    write: async (scope) => eventsService.update(eventId, (await prepareUpdate()).request, scope),
    findAnswer: async () => {
      const { request, stored } = await prepareUpdate();
      return isSameValue(request, stored) || undefined;
    },
    invalidates: [
      ...keysOfEvent(eventId, groupId),
      eventTasksQuery(eventId).queryKey,
      eventQualificationsQuery(eventId).queryKey,
    ],
    onDone: onSaved,
  });

  const createNow = () => create(getCreateRequest(form.getState().values));

  function createOrAsk() {
    const { mode, internal, external, isDraft, locationId } = form.getState().values;
    if (mode === EventManageFormMode.CREATE_OPEN) {
      if (!internal && !external) return setQuestion('unpublished');
      const location = start.locations.find(({ _id }) => _id === locationId);
      if (external && !isDraft)
        return setQuestion(location?.locData?.address ? 'publish' : 'address');
    }
    return createNow();
  }

  async function prepare() {
    // What the service says about the last change belongs to the shift, too.
    await Promise.all(lookups.map((lookup) => lookup.settle()));
    if (!isSeries || !form.getState().isValid) return;
    setPayload((await prepareUpdate()).request);
    setQuestion('scope');
  }

  async function submit(): Promise<unknown> {
    try {
      await prepare();
    } catch (error) {
      showError(error);
      return error;
    }
    // Somebody may have gone on meanwhile.
    if (isSeries || !form.getState().isValid) return undefined;
    return start.event ? edit() : createOrAsk();
  }

  return {
    submit,
    createNow,
    edit,
    question,
    payload,
    dismiss: () => setQuestion(undefined),
    isSaving: isCreating || isEditing,
  };
}
