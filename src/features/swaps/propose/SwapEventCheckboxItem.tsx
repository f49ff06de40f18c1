import { StyleSheet } from 'react-native';
import { EventCard } from '@/features/shifts/card/EventCard';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Choice } from '@/ui/controls/Choice';
import type { FormStore } from '@/ui/form/formStore';
import { useSelected } from '@/ui/form/useForm';
import { toggleId } from '@/ui/selection/selectedIds';

/** What a swap is asked with: the ids are those of the shifts that the member would work instead. */
export type SwapValues = { reason: string; withEventIds: string[] };

interface Props {
  event: ScheduleEventWithRelations;
  form: FormStore<SwapValues>;
}

/** A colleague's shift. A press anywhere on it ticks it. */
export function SwapEventCheckboxItem({ event, form }: Props) {
  const isTicked = useSelected(form, ({ values }) => values.withEventIds.includes(event._id));
  return (
    <Choice
      kind="checkbox"
      status={isTicked ? 'checked' : 'unchecked'}
      onPress={() =>
        form.setFieldValue('withEventIds', toggleId(form.getState().values.withEventIds, event._id))
      }
      style={styles.row}
    >
      <EventCard event={event} style={styles.card} />
    </Choice>
  );
}

const styles = StyleSheet.create({
  row: { paddingStart: 4, paddingEnd: 16 },
  card: { flex: 1 },
});
