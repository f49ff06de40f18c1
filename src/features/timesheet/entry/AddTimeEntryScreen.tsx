import { useState } from 'react';
import { checkWorkplace } from '@/features/clocking/workplace/checkWorkplace';
import { WorkplaceRows } from '@/features/clocking/workplace/WorkplaceRows';
import { useUsualWorkplace } from '@/features/clocking/workplace/workplaceLists';
import { useTranslation } from '@/i18n/useTranslation';
import { useBreakDurations } from '@/model/formatting/useDurations';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { getUsualTimes } from '@/session/company/getUsualTimes';
import type { ScheduleSettings } from '@/session/company/settings';
import { useScheduleSettings } from '@/session/company/useScheduleSettings';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { FieldRow } from '@/ui/form/FieldRow';
import { FormScreen } from '@/ui/form/FormScreen';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { TimeEntryRows } from './TimeEntryRows';
import { useCreateTimeEntry } from './useCreateTimeEntry';

interface Props {
  route: { params?: { fromDate?: number } };
}

interface FormProps {
  fromDate?: number;
  settings?: ScheduleSettings;
}

/**
 * Work of which the member tells afterwards. Usual hours that came later would change the start beside an end
 * that was corrected already.
 */
export default function AddTimeEntryScreen({ route }: Props) {
  const { data, isLoading } = useScheduleSettings();
  // Where they cannot be had, each return to the app tries again: the form stays open with what was typed.
  const [isOpen, setIsOpen] = useState(!isLoading);
  if (!isLoading && !isOpen) setIsOpen(true);
  return isOpen ? <TimeEntryForm {...route.params} settings={data} /> : <NotLoaded />;
}

function TimeEntryForm({ fromDate, settings = {} }: FormProps) {
  const { t } = useTranslation();
  const workplace = useUsualWorkplace();
  const { manager } = useUserPermissionSettings().timeEntryPermissionSettings;
  const [breakTime] = useBreakDurations().breakDurations;
  const readTime = useCompanyTime();
  const [usualTimes] = useState(() => getUsualTimes(readTime(fromDate ?? Date.now()), settings));
  const { run, isRunning } = useCreateTimeEntry(useCloseSaved());
  const form = useForm({
    initialValues: {
      ...workplace,
      ...usualTimes,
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
