import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Dialog } from '@/ui/overlay/Dialog';
import { type ChosenScope, ScopeChoice } from './ScopeChoice';
import { useEventActionOptions } from './useEventActionOptions';
import { type ScopeQuestion, useRecurrenceOptions } from './useRecurrenceOptions';

interface Props {
  event: ScheduleEventWithRelations;
  visible: boolean;
  recurrenceOptions: ScopeQuestion;
  warningMessages?: string[];
  hasNote?: boolean;
  initialNote?: string;
  isBusy?: boolean;
  /** `isChosen` tells that there were several scopes. */
  onConfirm: (recurrenceRequest: RecurrenceRequest, note: string, isChosen: boolean) => void;
  onDismiss: () => void;
}

/** Asks how far an action on a shift of a series reaches. */
export function RecurrenceOptionsDialog({
  event,
  visible,
  recurrenceOptions: question,
  warningMessages,
  onConfirm,
  ...rest
}: Props) {
  const { t } = useTranslation();
  const { look } = useEventActionOptions(event, question.action);
  const { options, error, read } = useRecurrenceOptions(event._id, question, visible);
  const [chosen, setChosen] = useState<ChosenScope>();
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setChosen(undefined);
  }
  // A later answer may offer something else under the same words.
  const option =
    options?.length === 1 ? options[0] : options?.find((one) => one === chosen?.option);
  const request = option && !option.disabled ? option.request : undefined;
  const toDate = chosen?.until?.toMillis();
  return (
    <Dialog
      {...look}
      {...rest}
      visible={visible}
      title={t('actionsheet.confirm_title')}
      warningMessages={warningMessages}
      primaryActionText={t('yes')}
      primaryActionDisabled={!request}
      secondaryButtonText={t('no')}
      confirmAction={(note) =>
        request && onConfirm({ ...request, ...(toDate && { toDate }) }, note, !!chosen)
      }
    >
      {options ? (
        <ScopeChoice
          event={event}
          action={question.action}
          options={options}
          error={error}
          warnings={warningMessages?.length ?? 0}
          chosen={chosen}
          onChoose={setChosen}
        />
      ) : (
        <NotLoaded {...read} />
      )}
    </Dialog>
  );
}
