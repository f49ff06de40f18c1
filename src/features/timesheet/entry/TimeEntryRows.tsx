import type { DateTime, Duration } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { WorkplaceRow } from '@/features/clocking/workplace/WorkplaceRows';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useBreakDurations } from '@/model/organisation/formatting/useDurations';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { endAt, moveToDay, startAt, type TimeSpan } from '@/model/time/timeSpan';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { DayTile } from '@/ui/controls/DayTile';
import { TimeTile } from '@/ui/controls/TimeTile';
import { FormField } from '@/ui/form/FormField';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** When somebody has worked, and what is not paid of it. */
export type TimeEntryValues = TimeSpan & { breakTime?: Duration };

/** The rows of a form about work that is done: its day, its times and its break. */
export function TimeEntryRows<Values extends TimeEntryValues>({
  form: whole,
}: {
  form: FormStore<Values>;
}) {
  // The other values of the form are none of the rows' business.
  const form = whole as unknown as FormStore<TimeEntryValues>;
  const { t } = useTranslation();
  const { formatDuration } = useLocalization();
  const { breakDurations } = useBreakDurations();
  const startsAt = useFormValue(form, 'startsAt') as DateTime;
  const endsAt = useFormValue(form, 'endsAt') as DateTime | undefined;
  const breakTime = useFormValue(form, 'breakTime') as Duration | undefined;

  const span = { startsAt, endsAt };
  const change = (next: TimeSpan) => {
    form.setFieldValue('startsAt', next.startsAt);
    form.setFieldValue('endsAt', next.endsAt);
  };
  return (
    <>
      <WorkplaceRow icon="custom/calendar">
        <DayTile
          title={t('timesheet:date')}
          day={startsAt}
          format={dateFormats.mediumWithWeekday}
          onPick={(day) => change(moveToDay(span, day))}
        />
      </WorkplaceRow>
      <WorkplaceRow icon="material-community/timer-outline">
        <FormField form={form} name="startsAt">
          <View style={styles.times}>
            <View style={styles.time}>
              <TimeTile
                title={t('timesheet:start')}
                time={startsAt}
                onPick={(minutes) => change(startAt(span, minutes))}
              />
            </View>
            <View style={styles.time}>
              <TimeTile
                title={t('timesheet:end')}
                time={endsAt}
                onPick={(minutes) => change(endAt(span, minutes))}
              />
            </View>
          </View>
          {endsAt && (
            <Text color={theme.colors.grey[700]} style={styles.length}>
              {`(${formatDuration(endsAt.diff(startsAt))})`}
            </Text>
          )}
        </FormField>
      </WorkplaceRow>
      <WorkplaceRow icon="material-community/clock-outline">
        <ChoiceTile
          title={t('timesheet:break')}
          label={breakTime && formatDuration(breakTime)}
          options={breakDurations}
          describe={(duration) => formatDuration(duration)}
          isMarked={(duration) => duration.toMillis() === breakTime?.toMillis()}
          onChoose={(duration) => form.setFieldValue('breakTime', duration)}
        />
      </WorkplaceRow>
    </>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  time: { flex: 1, minWidth: 110 },
  length: { marginTop: 4, textAlign: 'right' },
});
