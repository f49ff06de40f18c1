import { DateTime } from 'luxon';
import { useState } from 'react';
import { checkWorkplace } from '@/features/clocking/workplace/checkWorkplace';
import { WorkplaceRows } from '@/features/clocking/workplace/WorkplaceRows';
import { useUsualWorkplace } from '@/features/clocking/workplace/workplaceLists';
import { useTranslation } from '@/i18n/useTranslation';
import { useBreakDurations } from '@/model/formatting/useDurations';
import { roundToFifteenMinutes } from '@/model/time/dates';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { FieldRow } from '@/ui/form/FieldRow';
import { FormScreen } from '@/ui/form/FormScreen';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { TimeEntryRows } from './TimeEntryRows';
import { useCreateTimeEntry } from './useCreateTimeEntry';

interface Props {
  route: { params?: { fromDate?: number } };
}

/** Work of which the member tells afterwards. */
export default function AddTimeEntryScreen({ route }: Props) {
  const { t } = useTranslation();
  const workplace = useUsualWorkplace();
  const { manager } = useUserPermissionSettings().timeEntryPermissionSettings;
  const [breakTime] = useBreakDurations().breakDurations;
  const [startsAt] = useState(() => {
    const { fromDate } = route.params ?? {};
    const from = fromDate === undefined ? DateTime.local() : DateTime.fromMillis(fromDate);
    return roundToFifteenMinutes(from).startOf('minute');
  });
  const { run, isRunning } = useCreateTimeEntry(useCloseScreen());
  const form = useForm({
    initialValues: {
      ...workplace,
      startsAt,
      endsAt: startsAt.plus({ hours: 1 }),
      breakTime,
      note: '',
    },
    validate: (values) => ({
      ...checkWorkplace(values),
      startsAt:
        values.startsAt >= values.endsAt && t('timesheet:create.timeEntryDurationGreaterThanZero'),
    }),
    onSubmit: run,
  });
  return (
    <FormScreen label={t('save')} isBusy={isRunning} onSubmit={form.submitForm}>
      <WorkplaceRows
        form={form}
        setting={manager.canCreate ? undefined : 'emplCanCreateTimeEntry'}
      />
      <TimeEntryRows form={form} />
      <FieldRow form={form} name="note" icon="material-community/note-outline">
        <TextField
          multiline
          textAffix={`${t('note')} (${t('optional').toLowerCase()})`}
          placeholder={t('timesheet:addMessage')}
        />
      </FieldRow>
    </FormScreen>
  );
}
