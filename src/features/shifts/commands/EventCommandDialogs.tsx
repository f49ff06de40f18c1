import { EditMarketEventSheet } from '../market/EditMarketEventSheet';
import { EventActionsDialog } from './EventActionsDialog';
import type { DialogStep, QuestionStep, StepAnswer } from './EventCommandStep';
import { IncompleteAddressDialog } from './IncompleteAddressDialog';
import { RecurrenceOptionsDialog } from './RecurrenceOptionsDialog';

/** The last step of each kind stays, so that its dialog can fade out. */
export type Steps = {
  confirmation?: QuestionStep;
  recurrence?: QuestionStep;
  editMarketEvent?: DialogStep;
  incompleteLocation?: DialogStep;
  /** The one that is shown. */
  open?: (QuestionStep | DialogStep)['type'];
};

interface Props {
  steps: Steps;
  /** The service is carrying out what was confirmed. */
  isBusy: boolean;
  /** `isChosen` tells that the person has picked one of several scopes. */
  onConfirm: (step: QuestionStep, answer: StepAnswer, isChosen?: boolean) => void;
  /** A dialog that sees to everything itself has done so. */
  onDone: () => void;
  onDismiss: () => void;
}

/** All that an action on a shift may ask. */
export default function EventCommandDialogs({
  steps: { open, confirmation, recurrence, editMarketEvent, incompleteLocation },
  isBusy,
  onConfirm,
  onDone,
  onDismiss,
}: Props) {
  return (
    <>
      {confirmation && (
        <EventActionsDialog
          visible={open === 'confirmation'}
          isBusy={isBusy}
          step={confirmation}
          confirmAction={(note) => onConfirm(confirmation, { note })}
          onDismiss={onDismiss}
        />
      )}
      {recurrence && (
        <RecurrenceOptionsDialog
          visible={open === 'recurrence'}
          isBusy={isBusy}
          event={recurrence.event}
          recurrenceOptions={scopeQuestion(recurrence)}
          warningMessages={recurrence.warningMessages}
          hasNote={recurrence.note}
          initialNote={recurrence.sentNote}
          onConfirm={(recurrenceRequest, note, isChosen) =>
            onConfirm(recurrence, { recurrenceRequest, note }, isChosen)
          }
          onDismiss={onDismiss}
        />
      )}
      {editMarketEvent && (
        <EditMarketEventSheet
          key={editMarketEvent.event._id}
          visible={open === 'editMarketEvent'}
          event={editMarketEvent.event}
          onConfirm={onDone}
          onDismiss={onDismiss}
        />
      )}
      <IncompleteAddressDialog
        isVisible={open === 'incompleteLocation'}
        needsLocation={!incompleteLocation?.event.locationId}
        onDismiss={onDismiss}
      />
    </>
  );
}

const scopeQuestion = ({ actionCode, event: { startsAt, endsAt, memberId } }: QuestionStep) => ({
  action: actionCode,
  payload: { startsAt, endsAt, memberIds: memberId ? [memberId] : [] },
});
