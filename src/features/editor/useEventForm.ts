import { useEffect, useState } from 'react';
import { usePremiums } from '@/features/shifts/premiums/usePremiums';
import { PermissionCode } from '@/model/account/PermissionRole';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import { minutesToDuration } from '@/model/time/instants';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { useShiftRight } from '@/session/company/useShiftRight';
import { createFormStore } from '@/ui/form/formStore';
import { useForms } from '@/ui/form/useForms';
import type { EventFormStart } from './loadEventForm';
import { type Applicable, createEventLookups } from './lookups/createEventLookups';
import type { LookupState } from './lookups/createLookup';
import { getPremiumsQuestion } from './lookups/questions';
import { useShiftQuestion } from './lookups/useShiftQuestion';
import { useSaveEvent } from './save/useSaveEvent';
import { EventManageFormMode, type EventManageFormValues } from './values/EventManageFormValues';
import { validateEvent } from './values/validateEvent';

/** The values of one shift, kept in step with what the service says about them, and the way to save them. */
export function useEventForm(start: EventFormStart, onSaved: () => void) {
  const { event } = start;
  const member = useCurrentMember();
  const { timeFormat } = useCurrentGroup() ?? {};
  const { hasJobPortal: hasPortal, requiresLocation } = useGroupSettings();
  const { validatorsBuilder } = useForms();
  const hasRight = useShiftRight();
  const canCreate = (teamId?: string) => hasRight(PermissionCode.CREATE, teamId);
  // A section that comes late would move what somebody is about to press.
  const [modules] = useState(useGroupModulesContext());
  const [scheduleSettings, setScheduleSettings] = useState(start.scheduleSettings);
  const [states, setStates] = useState<Partial<Record<Applicable, LookupState>>>({});

  /** Who may create shifts in a team only for themselves decides on nothing else. */
  const limitsOf = (teamId?: string): Partial<EventManageFormValues> =>
    event || !member || !teamId || canCreate(teamId)
      ? {}
      : {
          mode: EventManageFormMode.CREATE_ASSIGNATION,
          assignedMembers: [member],
          isDraft: false,
          decidedPremiums: {},
          internalNote: '',
          standBy: false,
          rrule: null,
          variableEndTime: false,
          preparationTime: minutesToDuration(0),
        };

  const [form] = useState(() =>
    createFormStore<EventManageFormValues>({
      initialValues: { ...start.values, ...limitsOf(start.values.teamId) },
      onSubmit: () => undefined,
    }),
  );
  const [lookups] = useState(() =>
    createEventLookups(form, {
      start,
      hasPortal,
      showTasks: modules.showTasksModule,
      showQualifications: modules.showQualifications,
      onScheduleSettings: setScheduleSettings,
      onState: (name, state) => setStates((others) => ({ ...others, [name]: state })),
    }),
  );
  useEffect(() => {
    const follow = () => lookups.forEach((lookup) => lookup.follow());
    follow();
    return form.subscribe(follow);
  }, [form, lookups]);

  const premiums = usePremiums({
    stored: event?.premiums ?? [],
    ...useShiftQuestion(form, (values) => getPremiumsQuestion(start, values)),
  });

  const save = useSaveEvent({ form, lookups, start, limitsOf, onSaved });
  useEffect(() =>
    form.setOptions({
      initialValues: form.getState().initialValues,
      validate: (values) =>
        validateEvent(values, validatorsBuilder, {
          requiresLocation,
          canCreate: canCreate(values.teamId),
          stored: event && start.values,
          isOpenDraft: event?.isOpen && event.isDraft,
          hasPortal,
          timeFormat,
        }),
      onSubmit: save.submit,
    }),
  );
  const readOf = (name: Applicable) => ({
    isLoading: false,
    error: null,
    ...states[name],
    refresh: async () => lookups.forEach((lookup) => lookup.retry()),
  });
  return {
    form,
    save,
    canCreate,
    limitsOf,
    modules,
    hasPortal,
    scheduleSettings,
    premiums,
    readOf,
  };
}
