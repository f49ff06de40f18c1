import { DateTime } from 'luxon';
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { getTimeOfDay } from '@/model/time/wallClock';
import { ClockingField } from '@/ui/controls/ClockingField';
import { DatePicker } from '@/ui/controls/DatePicker';
import { useFormValue } from '@/ui/form/useForm';
import { TileRow } from '@/ui/layout/TileRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { EventForm } from '../values/EventManageFormValues';
import { FieldRow } from './FieldRow';
import { moveEnd, moveStart, moveToDay } from './moveTimes';
import { toPickedDay, toPickedTime } from './pickerDates';

interface Props {
  form: EventForm;
  onChange: (times: ReturnType<typeof moveEnd>) => void;
}

/** When the shift is, as clocks show it where it takes place. */
export function EventDateTimeFields({ form, onChange }: Props) {
  const { t } = useTranslation();
  const { formatDate, formatTime, formatDuration } = useLocalization();
  const [picking, setPicking] = useState<'day' | 'start' | 'end'>();
  const startsAt = useFormValue(form, 'startsAt');
  const endsAt = useFormValue(form, 'endsAt');
  const opened =
    picking === 'day'
      ? toPickedDay(startsAt)
      : toPickedTime(picking === 'end' && endsAt.isValid ? endsAt : startsAt);

  function pick(date: Date) {
    setPicking(undefined);
    // A shift longer than a day would become shorter.
    if (date.getTime() === opened.getTime()) return;
    const picked = DateTime.fromJSDate(date);
    const times = { startsAt, endsAt };
    if (picking === 'day') onChange(moveToDay(times, picked));
    else onChange((picking === 'start' ? moveStart : moveEnd)(times, getTimeOfDay(picked)));
  }
  return (
    <>
      <FieldRow form={form} name="startsAt" icon="custom/calendar">
        <ClockingField
          title={t('fields.date')}
          label={formatDate(startsAt, dateFormats.full)}
          onPress={() => setPicking('day')}
        />
      </FieldRow>
      <FieldRow form={form} name="endsAt" icon="material-community/timer-outline">
        <TileRow>
          <ClockingField
            title={t('fields.startTime')}
            label={formatTime(startsAt)}
            onPress={() => setPicking('start')}
          />
          <ClockingField
            title={t('fields.endTime')}
            label={endsAt.isValid ? formatTime(endsAt) : ''}
            onPress={() => setPicking('end')}
            endAdornment={
              endsAt.isValid && (
                <Text size={12} weight="medium" color={theme.colors.grey[600]}>
                  {formatDuration(endsAt.diff(startsAt), 'shortTime')}
                </Text>
              )
            }
          />
        </TileRow>
      </FieldRow>
      <DatePicker
        isVisible={!!picking}
        mode={picking === 'day' ? 'date' : 'time'}
        date={opened}
        onConfirm={pick}
        onCancel={() => setPicking(undefined)}
      />
    </>
  );
}
