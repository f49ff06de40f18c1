import { useState } from 'react';
import { getPremiums, settlePremiums } from '@/features/shifts/premiums/shiftPremiums';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useShowError } from '@/http/useShowError';
import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { EventFormStart } from '../loadEventForm';
import type { Lookup } from '../lookups/createLookup';
import { getPremiumsQuestion } from '../lookups/questions';
import { type EventForm, EventManageFormMode } from '../values/EventManageFormValues';
import { getCreateRequest } from '../values/eventFormRequests';
import { useChangeEvent } from './useChangeEvent';
import { useCreateEvents } from './useCreateEvents';

/** What has to be settled before the shift can be saved. */
type SaveQuestion = 'unpublished' | 'address' | 'publish' | 'scope';

/** What a series would become, and who waits to hear how far that is to reach. */
type ScopeQuestion = {
  payload: UpdateEventRequest;
  answer: (scope?: RecurrenceRequest) => void;
};

interface Options {
  form: EventForm;
  lookups: readonly Lookup[];
  start: EventFormStart;
  onSaved: () => void;
}

/** Creates or changes the shift of the form, and asks first what there is to ask. */
export function useSaveEvent({ form, lookups, start, onSaved }: Options) {
  const showError = useShowError();
  const [question, setQuestion] = useState<SaveQuestion>();
  const [scopeQuestion, setScopeQuestion] = useState<ScopeQuestion>();

  const { run: create, isRunning: isCreating } = useCreateEvents(onSaved);
  const { run: edit, isRunning: isEditing, getRequest } = useChangeEvent(start, onSaved);

  function createNow(): Promise<unknown> {
    const { values } = form.getState();
    const premiums = { stored: [], ...getPremiumsQuestion(start, values) };
    return create(getCreateRequest(values, getPremiums(premiums)));
  }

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

  /** Resolves with nothing where somebody thinks better of it. */
  async function chooseScope(event: ScheduleEventWithRelations) {
    const { values } = form.getState();
    const payload = await getRequest(values, { event, belongings: start.values });
    const scope = await new Promise<RecurrenceRequest | undefined>((answer) => {
      setScopeQuestion({ payload, answer });
      setQuestion('scope');
    });
    setQuestion(undefined);
    return scope;
  }

  /** What the service says about the last change belongs to the shift, too. */
  async function settle() {
    await Promise.all(lookups.map((lookup) => lookup.settle()));
    await settlePremiums(getPremiumsQuestion(start, form.getState().values));
  }

  async function submit(): Promise<unknown> {
    try {
      await settle();
    } catch (error) {
      showError(error);
      return error;
    }
    // Somebody may have gone on meanwhile.
    if (!form.getState().isValid) return undefined;
    if (!start.event) return createOrAsk();
    const scope = start.event.isRecurrent ? await chooseScope(start.event) : {};
    const failure = scope && (await edit({ ...form.getState().values, scope }));
    if (failure instanceof ChangedByOthersError)
      for (const lookup of lookups) lookup.accept(failure.theirs);
    return failure;
  }

  return {
    submit,
    createNow,
    question,
    scopeQuestion,
    dismiss: () => setQuestion(undefined),
    isSaving: isCreating || isEditing,
  };
}
