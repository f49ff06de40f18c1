import { useState } from 'react';
import { EventCard } from '@/features/shifts/card/EventCard';
import { useEvent } from '@/features/shifts/events/useEvent';
import { useOpenedAt } from '@/http/useOpenedAt';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { FieldRow } from '@/ui/form/FieldRow';
import { FormScreen } from '@/ui/form/FormScreen';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { FormGroup } from '@/ui/layout/FormGroup';
import { FormRow } from '@/ui/layout/FormRow';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { TimeEntryRows } from './TimeEntryRows';
import { readTimeEntry, useChangeTimeEntry } from './useChangeTimeEntry';

type Props = ScreenProps<TimesheetParams, TimesheetRoute.EditTimeEntry>;

/** Corrects when somebody has worked. */
export default function EditTimeEntryScreen({ route, navigation }: Props) {
  const openedAt = useOpenedAt();
  const { event, answeredAt, ...read } = useEvent({ eventId: route.params.eventId, staleTime: 0 });
  // A list lacks the notes.
  if (!event || answeredAt < openedAt)
    return <NotLoaded error={read.error} refresh={read.refreshEvent} leadsBack />;
  return <EditTimeEntryForm event={event} navigation={navigation} />;
}

interface FormProps extends Pick<Props, 'navigation'> {
  event: ScheduleEventWithRelations;
}

function EditTimeEntryForm({ event, navigation }: FormProps) {
  const { t } = useTranslation();
  const { _id: eventId } = event;
  const [wasApproved] = useState(event.isClockingValidated);
  const { run, isRunning } = useChangeTimeEntry(eventId, wasApproved, useCloseSaved());
  const form = useForm({
    initialValues: readTimeEntry(event),
    validate: ({ startsAt, endsAt }) => ({
      startsAt:
        !!endsAt && startsAt >= endsAt && t('timesheet:create.timeEntryDurationGreaterThanZero'),
    }),
    onSubmit: run,
  });
  return (
    <FormScreen label={t('save')} isBusy={isRunning} onSubmit={form.submitForm}>
      <FormRow>
        <FormGroup>
          <EventCard
            event={event}
            onPress={() => navigation.navigate(MainNavigatorRoute.EventDetail, { eventId })}
          />
        </FormGroup>
      </FormRow>
      <TimeEntryRows form={form} />
      <FieldRow form={form} name="inNote" icon="material-community/note-outline">
        <TextField multiline textAffix={t('timesheet:editTimeEntryForm.inNote')} />
      </FieldRow>
      <FieldRow form={form} name="outNote" icon="material-community/note-outline">
        <TextField multiline textAffix={t('timesheet:editTimeEntryForm.outNote')} />
      </FieldRow>
    </FormScreen>
  );
}
