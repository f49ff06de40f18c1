import { useRef, useState } from 'react';
import { findNewWarning } from '@/features/shifts/commands/findNewWarning';
import { useWarningQuestion } from '@/features/shifts/commands/useWarningQuestion';
import { getPremiums, settlePremiums } from '@/features/shifts/premiums/shiftPremiums';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { useShowError } from '@/http/useShowError';
import type { Member } from '@/model/organisation/Member';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { EventFormStart } from '../loadEventForm';
import type { Lookup } from '../lookups/createLookup';
import { getPremiumsQuestion } from '../lookups/questions';
import {
  type EventForm,
  EventManageFormMode,
  type EventManageFormValues,
} from '../values/EventManageFormValues';
import {
  getAssignedIds,
  getAssignmentOptions,
  getCreateRequest,
} from '../values/eventFormRequests';
import { type Change, useChangeEvent } from './useChangeEvent';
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
  /** What the form decides by itself for whoever may not. */
  limitsOf: (teamId?: string) => Partial<EventManageFormValues>;
  onSaved: () => void;
}

/** Creates or changes the shift of the form, and asks first what there is to ask. */
export function useSaveEvent({ form, lookups, start, limitsOf, onSaved }: Options) {
  const showError = useShowError();
  const [question, setQuestion] = useState<SaveQuestion>();
  const [scopeQuestion, setScopeQuestion] = useState<ScopeQuestion>();

  const askAbout = useWarningQuestion();
  /** What the person goes on in spite of, and how far that is to reach in a series. */
  const accepted = useRef<{ known: readonly string[]; scope?: RecurrenceRequest }>(undefined);

  /** Whoever is new to the shift may have got another one since the list of people was opened. */
  async function checkPeople({ scope, ...values }: Change, before: readonly Member[] = []) {
    const ids = getAssignedIds(values).filter((id) => before.every(({ _id }) => _id !== id));
    const warning = await findNewWarning(
      getAssignmentOptions(values, start.event?._id),
      values.assignedMembers.filter(({ _id }) => ids.includes(_id)),
      before.length ? EventActionCode.REASSIGN : EventActionCode.ASSIGN,
      accepted.current?.known,
    );
    if (!warning) return;
    const goOn = () => {
      accepted.current = { known: warning.warningMessages, scope };
      void form.submitForm();
    };
    throw askAbout(warning, goOn);
  }

  const { run: create, isRunning: isCreating } = useCreateEvents(onSaved, () => {
    const { values } = form.getState();
    return checkPeople(values, limitsOf(values.teamId).assignedMembers);
  });
  const {
    run: edit,
    isRunning: isEditing,
    getRequest,
  } = useChangeEvent(start, onSaved, (values, now) => checkPeople(values, now.assignedMembers));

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

  async function save(): Promise<unknown> {
    try {
      await settle();
    } catch (error) {
      showError(error);
      return error;
    }
    // Somebody may have gone on meanwhile.
    if (!form.getState().isValid) return undefined;
    if (!start.event) return createOrAsk();
    const scope = start.event.isRecurrent
      ? (accepted.current?.scope ?? (await chooseScope(start.event)))
      : {};
    const failure = scope && (await edit({ ...form.getState().values, scope }));
    if (failure instanceof ChangedByOthersError)
      for (const lookup of lookups) lookup.accept(failure.theirs);
    return failure;
  }

  const submit = () =>
    save().finally(() => {
      accepted.current = undefined;
    });

  return {
    submit,
    createNow,
    question,
    scopeQuestion,
    dismiss: () => setQuestion(undefined),
    isSaving: isCreating || isEditing,
  };
}
