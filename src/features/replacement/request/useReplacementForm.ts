import { useEffect, useRef, useState } from 'react';
import { findNewWarning } from '@/features/shifts/commands/findNewWarning';
import { useWarningQuestion } from '@/features/shifts/commands/useWarningQuestion';
import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { decideOnShift } from '@/features/shifts/events/decideOnShift';
import { useAnnounceShift } from '@/features/shifts/events/useAnnounceShift';
import { useSeenEvent } from '@/features/shifts/events/useSeenEvent';
import { getPremiums, settlePremiums } from '@/features/shifts/premiums/shiftPremiums';
import { usePremiums } from '@/features/shifts/premiums/usePremiums';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { operation } from '@/http/service';
import { inThisSession } from '@/http/tokenStore';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { replacementEndpoints } from '@/model/scheduling/invitation/endpoints';
import type { PermissionsSettings } from '@/session/company/settings';
import { useWrite } from '@/http/useWrite';
import { createFormStore, keepChanges } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import {
  getAssignmentOptions,
  getChosenMember,
  getUpdateReplacementApprovalRequest,
  getInitialFormValuesFromEvent,
  getPostReplacementRequest,
  getPremiumsOfShift,
  isCarriedOut,
  ReplacementFormMode,
  type ReplacementFormValues,
} from './replacementRequests';

const postReplacement = operation(replacementEndpoints.create);

export interface ReplacementFormOptions {
  event: ScheduleEvent;
  permissions: PermissionsSettings;
  /** Otherwise a manager approves what an employee has asked for. */
  isNew: boolean;
  onDone: () => void;
}

/** How somebody is replaced in a shift, and the way to ask for it or to approve it. */
export function useReplacementForm(
  { event, permissions, isNew, onDone }: ReplacementFormOptions,
  canEdit: boolean,
) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const ownId = useCurrentMember()?._id;
  const initialValues = getInitialFormValuesFromEvent(event, permissions);
  const [form] = useState(() =>
    createFormStore<ReplacementFormValues>({ initialValues, onSubmit: () => undefined }),
  );
  const premiumsOf = (values: Parameters<typeof getPremiumsOfShift>[1], shift = event) => {
    const premiums = getPremiumsOfShift(shift, values);
    // Who only asks for a replacement decides nothing about the shift.
    return canEdit ? premiums : { ...premiums, former: undefined, next: undefined };
  };
  const premiums = usePremiums(
    premiumsOf({
      mode: useFormValue(form, 'mode'),
      assignedMembers: useFormValue(form, 'assignedMembers'),
      decidedPremiums: useFormValue(form, 'decidedPremiums'),
    }),
  );

  const askAbout = useWarningQuestion();
  /** What stands against somebody who is to get the shift all the same. */
  const accepted = useRef<readonly string[]>(undefined);
  async function checkMember(values: ReplacementFormValues) {
    const member = getChosenMember(values);
    const warning = await findNewWarning(
      getAssignmentOptions(event, values.invitationRuleId),
      member ? [member] : [],
      EventActionCode.REASSIGN,
      accepted.current,
    );
    if (!warning) return;
    throw askAbout(warning, () => {
      accepted.current = warning.warningMessages;
      void form.submitForm();
    });
  }

  const announceShift = useAnnounceShift();
  async function send(now: ScheduleEvent): Promise<unknown> {
    const ifSignedIn = inThisSession();
    const { values: typed, initialValues: shown } = form.getState();
    // What was left as it was follows what others have set since.
    const values = keepChanges(typed, shown, getInitialFormValuesFromEvent(now, permissions));
    await checkMember(values);
    const ofShift = premiumsOf(values, now);
    // Without an answer, what the shift has holds; one that never came ends nothing here, not even after a logout.
    await settlePremiums(ofShift).catch(() => undefined);
    const sent = getPremiums(ofShift);
    return ifSignedIn(() =>
      isNew
        ? postReplacement(event._id, getPostReplacementRequest(values, sent))
        : eventsService.updateRequestApproval(
            event._id,
            getUpdateReplacementApprovalRequest(values, sent, event),
          ),
    );
  }
  const { seen, lookAgain } = useSeenEvent(event);
  const { run } = useWrite({
    write(): Promise<unknown> {
      const isDone = (now?: ScheduleEvent) =>
        !!now &&
        // What a colleague has approved says nothing of the rule and the premiums that are chosen here.
        (isNew || (now.requestApprovalMemberId ?? ownId) === ownId) &&
        isCarriedOut(now, form.getState().values, isNew);
      return decideOnShift({ event: seen, ownId, isDone, send }, formatDateAndTime);
    },
    mayRepeat: true,
    invalidates: keysOfEvent(event._id),
    onDone() {
      void announceShift(event._id);
      onDone();
    },
  });

  useEffect(() =>
    form.setOptions({
      initialValues,
      validate: ({ mode, assignedMembers }) => ({
        assignedMembers:
          mode === ReplacementFormMode.CREATE_ASSIGNATION &&
          !assignedMembers.length &&
          t('validationErrors.required'),
      }),
      async onSubmit() {
        const failure = await run();
        if (failure instanceof ChangedByOthersError) lookAgain();
        return failure;
      },
    }),
  );
  return { form, premiums };
}
