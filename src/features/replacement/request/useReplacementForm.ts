import { useEffect, useState } from 'react';
import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { eventQuery } from '@/features/shifts/events/eventQuery';
import { queryClient } from '@/http/queryClient';
import { operation } from '@/http/service';
import { useTranslation } from '@/i18n/useTranslation';
import { useGroupId } from '@/model/organisation/useGroupId';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { replacementEndpoints } from '@/model/scheduling/invitation/endpoints';
import type { PermissionsSettings } from '@/session/company/settings';
import { useWrite } from '@/http/useWrite';
import { createFormStore } from '@/ui/form/formStore';
import {
  getUpdateReplacementApprovalRequest,
  getInitialFormValuesFromEvent,
  getPostReplacementRequest,
  isCarriedOut,
  ReplacementFormMode,
  type ReplacementFormValues,
} from './replacementRequests';
import { useReplacementApplicablePremiums } from './useReplacementApplicablePremiums';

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
  const groupId = useGroupId();
  const initialValues = getInitialFormValuesFromEvent(event, permissions);
  const [form] = useState(() =>
    createFormStore<ReplacementFormValues>({ initialValues, onSubmit: () => undefined }),
  );
  const { premiumOptions, settlePremiums } = useReplacementApplicablePremiums(form, event, canEdit);

  const { run } = useWrite({
    async write(): Promise<unknown> {
      await settlePremiums();
      const { values } = form.getState();
      return isNew
        ? postReplacement(event._id, getPostReplacementRequest(values))
        : eventsService.updateRequestApproval(
            event._id,
            getUpdateReplacementApprovalRequest(values, event),
          );
    },
    async findAnswer() {
      const { values } = form.getState();
      const { events } = await queryClient.fetchQuery(eventQuery(event._id));
      return events.find((now) => isCarriedOut(now, values, isNew));
    },
    invalidates: keysOfEvent(event._id, groupId),
    onDone,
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
      onSubmit: run,
    }),
  );
  return { form, premiumOptions };
}
