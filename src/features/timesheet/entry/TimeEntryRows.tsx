/*
 * Shows the day, start, end and break of worked hours as tiles, and writes what is picked into the
 * form it is given. The form holds the values and the rows keep no copy in state of their own. A
 * picked day or time is combined with the current span by a function of timeSpan, and the
 * resulting pair goes back into the form. The break is a value apart, so picking times does not
 * write it.
 */
import { DateTime, type Duration } from 'luxon';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useBreakDurations } from '@/model/formatting/useDurations';
import { useLocalization } from '@/model/formatting/useLocalization';
import { lengthBetweenTimes } from '@/model/time/instants';
import { endAt, moveToDay, startAt, type TimeSpan } from '@/model/time/timeSpan';
import { LengthTile } from '@/ui/controls/LengthTile';
import { DayTile } from '@/ui/controls/DayTile';
import { TimeTile } from '@/ui/controls/TimeTile';
import { FieldRow } from '@/ui/form/FieldRow';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { FormRow } from '@/ui/layout/FormRow';
import { TileRow } from '@/ui/layout/TileRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** When somebody has worked, and what is not paid of it. */
export type TimeEntryValues = TimeSpan & { breakTime?: Duration };

/** The rows of a form about work that is done: its day, its times and its break. */
export function TimeEntryRows<Values extends TimeEntryValues>({
  form: whole,
}: {
  /**
   * Generic, so that a form with more values, such as notes, can be passed as well, as long as it
   * has the times and the break.
   */
  form: FormStore<Values>;
}) {
  // The other values of the form are none of the rows' business.
  const form = whole as unknown as FormStore<TimeEntryValues>;
  const { t } = useTranslation();
  const { formatDuration } = useLocalization();
  const { breakDurations } = useBreakDurations();
  const startsAt = useFormValue(form, 'startsAt') as DateTime;
  // Undefined while there is no end yet. The end tile then has the present moment to propose, in
  // the zone of the start, and the line with the length is left out.
  const endsAt = useFormValue(form, 'endsAt') as DateTime | undefined;
  const breakTime = useFormValue(form, 'breakTime') as Duration | undefined;

  const span = { startsAt, endsAt };
  // Writes both ends even if one was picked, because a new day or start can bring another end with
  // it. Setting just the picked one could leave an end that belongs to the old start.
  const change = (next: TimeSpan) => {
    form.setFieldValue('startsAt', next.startsAt);
    form.setFieldValue('endsAt', next.endsAt);
  };
  // The length in brackets is taken from start and end alone: 9:00 to 17:00 with a break of 30
  // minutes is measured as 8 hours, not 7.5.
  return (
    <>
      <FormRow icon="custom/calendar" iconMarginEnd>
        <DayTile
          title={t('timesheet:date')}
          day={startsAt}
          format={dateFormats.mediumWithWeekday}
          onPick={(day) => change(moveToDay(span, day))}
        />
      </FormRow>
      <FieldRow form={form} name="startsAt" icon="material-community/timer-outline">
        <TileRow>
          <TimeTile
            title={t('timesheet:start')}
            time={startsAt}
            onPick={(minutes) => change(startAt(span, minutes))}
          />
          <TimeTile
            title={t('timesheet:end')}
            time={endsAt}
            proposed={DateTime.local({ zone: startsAt.zone })}
            onPick={(minutes) => change(endAt(span, minutes))}
          />
        </TileRow>
      </FieldRow>
      {endsAt && (
        <Text color={theme.colors.grey[700]} style={styles.length}>
          {`(${formatDuration(lengthBetweenTimes(startsAt, endsAt))})`}
        </Text>
      )}
      <FormRow icon="material-community/clock-outline" iconMarginEnd>
        <LengthTile
          title={t('timesheet:break')}
          length={breakTime}
          options={breakDurations}
          onChoose={(length) => form.setFieldValue('breakTime', length)}
        />
      </FormRow>
    </>
  );
}

// Belongs to the row above.
const styles = StyleSheet.create({
  length: { marginTop: -8, marginBottom: 12, textAlign: 'right' },
});
