import { useRef, useState } from 'react';
import { eventTasksQuery } from '@/features/shifts/tasks/useEventTasks';
import { ChangedByOthersError } from '@/features/shifts/events/ChangedByOthersError';
import { keysOfEvent, listKeys } from '@/features/shifts/events/eventKeys';
import { useShowCreated } from '@/features/shifts/events/useShowCreated';
import { eventQualificationsQuery } from '@/features/shifts/qualifications/useEventQualifications';
import { getPremiums, settlePremiums } from '@/features/shifts/premiums/shiftPremiums';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type {
  CreateEventRequest,
  UpdateEventRequest,
} from '@/model/scheduling/event/eventRequests';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { useShowError } from '@/http/useShowError';
import { useWrite } from '@/http/useWrite';
import { isSameValue } from '@/ui/form/isSameValue';
import { type EventFormStart, loadEvent, type StoredEvent } from '../loadEventForm';
import type { Lookup } from '../lookups/createLookup';
import { getPremiumsQuestion } from '../lookups/questions';
import { type EventForm, EventManageFormMode } from '../values/EventManageFormValues';
import { getCreateRequest, getUpdateRequest } from '../values/eventFormRequests';
import { useEventFormService } from '../values/useEventFormService';
import { findShiftsLike } from './findShiftsLike';
import { findContested, mergeUpdate } from './mergeUpdate';

/** What has to be settled before the shift can be saved. */
type SaveQuestion = 'unpublished' | 'address' | 'publish' | 'scope';

interface Options {
  form: EventForm;
  lookups: readonly Lookup[];
  start: EventFormStart;
  onSaved: () => void;
}

/** Creates or changes the shift of the form, and asks first what there is to ask. */
export function useSaveEvent({ form, lookups, start, onSaved }: Options) {
  const showCreated = useShowCreated();
  const { formatDateAndTime } = useLocalization();
  const memberId = useCurrentMember()?._id;
  const service = useEventFormService();
  const showError = useShowError();
  const [question, setQuestion] = useState<SaveQuestion>();
  const [payload, setPayload] = useState<UpdateEventRequest>();
  /** What the person's changes are changes of. */
  const [former, setFormer] = useState(start.values);
  const eventId = start.event?._id ?? '';
  const isSeries = !!start.event?.isRecurrent;

  /** The premiums of the form, over those that the shift has by now. */
  function premiumsOver(stored: EventPremium[] = []) {
    return { stored, ...getPremiumsQuestion(start, form.getState().values) };
  }

  /** The last request for a new shift, and the shifts like it that were there before. */
  const attempt = useRef<{ request: CreateEventRequest; formerIds: string[] }>(undefined);

  const { run: create, isRunning: isCreating } = useWrite({
    async write(request: CreateEventRequest): Promise<StoredEvent['event'] | undefined> {
      const formerIds = (await findShiftsLike(request, memberId)).map(({ _id }) => _id);
      attempt.current = { request, formerIds };
      await eventsService.createEvents(request);
      return undefined;
    },
    async findAnswer() {
      if (!attempt.current) return undefined;
      const { request, formerIds } = attempt.current;
      const found = await findShiftsLike(request, memberId);
      return found.find(({ _id }) => !formerIds.includes(_id));
    },
    invalidates: listKeys,
    onDone(found, request) {
      onSaved();
      if (found && !isSameValue(request, attempt.current?.request)) showCreated(found);
    },
  });

  const sent = useRef<UpdateEventRequest>(undefined);

  /** What to send, after a look at what others have done meanwhile. */
  async function prepareUpdate() {
    const { event, belongings } = await loadEvent(eventId);
    const stored = service.getStoredRequest(event, belongings);
    // The last change may have counted without an answer.
    const isOwn = isSameValue(stored, sent.current);
    const requests = [
      getUpdateRequest(form.getState().values, getPremiums(premiumsOver(event.premiums))),
      isOwn ? stored : getUpdateRequest(former, event.premiums),
      stored,
    ] as const;
    const contested = findContested(...requests);
    if (contested.length) {
      const values = service.readEvent(event, belongings);
      const now = Object.fromEntries(contested.map((field) => [field, values[field]]));
      form.setFieldValues(now);
      setFormer({ ...former, ...now });
      const by = event.updatedByMember ?? event.member;
      throw new ChangedByOthersError(by, event.updatedAtDateTime, formatDateAndTime);
    }
    return { request: mergeUpdate(...requests), stored };
  }

  const { run: edit, isRunning: isEditing } = useWrite<[scope?: RecurrenceRequest], unknown>({
    async write(scope) {
      sent.current = (await prepareUpdate()).request;
      return eventsService.update(eventId, sent.current, scope);
    },
    findAnswer: async () => {
      const { request, stored } = await prepareUpdate();
      return isSameValue(request, stored) || undefined;
    },
    // This shift says nothing of the others in its series.
    idOf: (scope) => JSON.stringify(scope ?? {}),
    invalidates: [
      ...keysOfEvent(eventId),
      eventTasksQuery(eventId).queryKey,
      eventQualificationsQuery(eventId).queryKey,
    ],
    onDone: onSaved,
  });

  const createNow = () =>
    create(getCreateRequest(form.getState().values, getPremiums(premiumsOver())));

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
    await settlePremiums(premiumsOver());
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
