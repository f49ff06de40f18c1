import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Spinner } from '@/ui/display/Spinner';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { ActionBar } from '../card/ActionBar';
import type { EventActionItem } from '../card/arrangeActions';
import { EventActionButtons } from '../card/EventActionButtons';

interface Props {
  event: ScheduleEventWithRelations;
  actions: readonly EventActionItem[];
  hasPermissionToEdit: boolean;
  /** Keeps the place of the buttons: they would cover what somebody is about to press. */
  isLoading: boolean;
}

/** The answer that a shift waits for, always within reach of the thumb. */
export function EventDetailBar({ event, actions, hasPermissionToEdit, isLoading }: Props) {
  const close = useCloseScreen();
  if (!isLoading && !actions.length) return null;
  return (
    <ActionBar>
      {isLoading ? (
        <Spinner />
      ) : (
        <EventActionButtons
          event={event}
          actions={actions}
          hasPermissionToEdit={hasPermissionToEdit}
          onSuccess={(code) => {
            if (code === EventActionCode.ANSWER_YES_AS_MANAGER) close();
          }}
        />
      )}
    </ActionBar>
  );
}
