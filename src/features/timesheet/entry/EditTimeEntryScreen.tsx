import { useState } from 'react';
import { findHours } from '@/features/clocking/findHours';
import { EventCard } from '@/features/shifts/card/EventCard';
import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { eventQuery } from '@/features/shifts/events/eventQuery';
import { useEvent } from '@/features/shifts/events/useEvent';
import { queryClient } from '@/http/queryClient';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { minutesToDuration, readInstant } from '@/model/time/instants';
import type { TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { useWrite } from '@/http/useWrite';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { FieldRow } from '@/ui/form/FieldRow';
import { FormScreen } from '@/ui/form/FormScreen';
import { mergeFields } from '@/ui/form/mergeFields';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { FormGroup } from '@/ui/layout/FormGroup';
import { FormRow } from '@/ui/layout/FormRow';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { timesheetService } from '../timesheetService';
import { type TimeEntryValues, TimeEntryRows } from './TimeEntryRows';

type Props = ScreenProps<TimesheetParams, TimesheetRoute.EditTimeEntry>;

type Values = TimeEntryValues & { preparationInM: number; inNote: string; outNote: string };

const toBody = ({ startsAt, endsAt, breakTime, preparationInM, inNote, outNote }: Values) => ({
  breakPeriodInM: breakTime?.as('minutes') ?? 0,
  extraPaidTimeInM: preparationInM,
  inAt: startsAt.toMillis(),
  outAt: endsAt?.toMillis(),
  inNote,
  outNote,
});

/** As the timesheet shows it, by the clock of the shift. */
function readEntry(event: ScheduleEvent): Values {
  const { inAt, outAt, breakInM, preparationInM } = findHours(event);
  return {
    startsAt: readInstant(inAt, event.timeZone),
    endsAt: outAt ? readInstant(outAt, event.timeZone) : undefined,
    breakTime: minutesToDuration(breakInM),
    preparationInM,
    inNote: event.clocking?.in?.note ?? '',
    outNote: event.clocking?.out?.note ?? '',
  };
}

/** Corrects when somebody has worked. */
export default function EditTimeEntryScreen({ route, navigation }: Props) {
  const { event, answeredAt, ...read } = useEvent({ eventId: route.params.eventId });
  // What a list knows of the shift may lack the notes, which would then be saved as none.
  if (!event || !answeredAt)
    return <NotLoaded error={read.error} refresh={read.refreshEvent} leadsBack />;
  return <EditTimeEntryForm event={event} navigation={navigation} />;
}

interface FormProps extends Pick<Props, 'navigation'> {
  event: ScheduleEventWithRelations;
}

function EditTimeEntryForm({ event, navigation }: FormProps) {
  const { t } = useTranslation();
  const { _id: eventId } = event;
  const [shown] = useState(event);
  const { run, isRunning } = useWrite({
    async write(values: Values) {
      const { events } = await queryClient.fetchQuery(eventQuery(eventId));
      const body = mergeFields({
        wanted: toBody(values),
        shown,
        now: events[0] ?? shown,
        read: (one) => toBody(readEntry(one)),
        inseparable: ['inAt', 'outAt'],
      });
      // Where others have corrected the same, that is what the person sees next.
      if (body) await timesheetService.update(eventId, body);
    },
    invalidates: keysOfEvent(eventId),
    onDone: useCloseSaved(),
  });
  const form = useForm({
    initialValues: readEntry(shown),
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
        <TextField textAffix={t('timesheet:editTimeEntryForm.inNote')} />
      </FieldRow>
      <FieldRow form={form} name="outNote" icon="material-community/note-outline">
        <TextField textAffix={t('timesheet:editTimeEntryForm.outNote')} />
      </FieldRow>
    </FormScreen>
  );
}
