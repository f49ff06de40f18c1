import { DateTime, type Duration } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TimeTile } from '@/features/clocking/TimeTile';
import { WorkplaceRow } from '@/features/clocking/workplace/WorkplaceRows';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useBreakDurations } from '@/model/organisation/formatting/useDurations';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { ClockingField } from '@/ui/controls/ClockingField';
import { DatePicker } from '@/ui/controls/DatePicker';
import { FormField } from '@/ui/form/FormField';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { endAt, moveToDay, startAt, type WorkedSpan } from './workedSpan';

/** When somebody has worked, and what is not paid of it. */
export type TimeEntryValues = WorkedSpan & { breakTime?: Duration };

/** The rows of a form about work that is done: its day, its times and its break. */
export function TimeEntryRows<Values extends TimeEntryValues>({
  form: whole,
}: {
  form: FormStore<Values>;
}) {
  // The other values of the form are none of the rows' business.
  const form = whole as unknown as FormStore<TimeEntryValues>;
  const { t } = useTranslation();
  const { formatDate, formatDuration } = useLocalization();
  const { breakDurations } = useBreakDurations();
  const startsAt = useFormValue(form, 'startsAt') as DateTime;
  const endsAt = useFormValue(form, 'endsAt') as DateTime | undefined;
  const breakTime = useFormValue(form, 'breakTime') as Duration | undefined;
  const [isPickingDay, setIsPickingDay] = useState(false);

  const close = () => setIsPickingDay(false);
  const span = { startsAt, endsAt };
  const change = (next: WorkedSpan) => {
    form.setFieldValue('startsAt', next.startsAt);
    form.setFieldValue('endsAt', next.endsAt);
  };
  return (
    <>
      <WorkplaceRow icon="custom/calendar">
        <ClockingField
          title={t('timesheet:date')}
          label={formatDate(startsAt, dateFormats.mediumWithWeekday)}
          onPress={() => setIsPickingDay(true)}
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
      <DatePicker
        date={startsAt.toJSDate()}
        isVisible={isPickingDay}
        onConfirm={(date) => {
          close();
          change(moveToDay(span, DateTime.fromJSDate(date)));
        }}
        onCancel={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  time: { flex: 1, minWidth: 110 },
  length: { marginTop: 4, textAlign: 'right' },
});
