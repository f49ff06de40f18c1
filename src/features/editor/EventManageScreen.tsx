/*
 * Loads the starting values of the form and shows the form once they are there, or NotLoaded until
 * then.
 */
import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Screen } from '@/ui/Screen';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { EventManageForm } from './EventManageForm';
import { useEventFormStart } from './useEventFormStart';

/** A new shift, or one to change. */
export function EventManageScreen({
  route: { params = {} },
}: ScreenProps<EventManageParams, EventManageModalRoute.Manage>) {
  // Whatever the hook returns besides data goes on to NotLoaded, so a new field in its result
  // becomes a prop there.
  const { data, ...read } = useEventFormStart(params);
  const close = useCloseSaved();
  return (
    <Screen>
      {data ? (
        <EventManageForm start={data} onSaved={close} />
      ) : (
        <NotLoaded {...read} leadsBack={!!params.eventId} />
      )}
    </Screen>
  );
}
