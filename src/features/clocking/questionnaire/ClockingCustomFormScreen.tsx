import { useEvent } from '@/features/shifts/events/useEvent';
import type { OfCustomForm } from '@/routes/clocking';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { ClockingCustomForm } from './ClockingCustomForm';
import { useCustomForm } from './customFormService';

interface Props {
  route: { params: OfCustomForm };
}

/** Questions for the safety of all, before somebody starts to work. */
export default function ClockingCustomFormScreen({ route }: Props) {
  const { eventId, onFormSubmit } = route.params;
  const { event, error, refreshEvent } = useEvent({ eventId });
  const { customForm, read } = useCustomForm(event?.clocking?.in?.formId);
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          headerLeft: closeButton(() => onFormSubmit(false)),
        }}
      />
      {event && customForm ? (
        <ClockingCustomForm event={event} customForm={customForm} onClose={onFormSubmit} />
      ) : (
        <NotLoaded error={read.error ?? error} refresh={event ? read.refresh : refreshEvent} />
      )}
    </Screen>
  );
}
