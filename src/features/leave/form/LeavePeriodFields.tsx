import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Checkbox } from '@/ui/controls/Checkbox';
import { DayTile } from '@/ui/controls/DayTile';
import { TimeTile } from '@/ui/controls/TimeTile';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { FormField } from '@/ui/form/FormField';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useNow';
import type { LeaveRequestFormValues } from './LeaveRequestFormValues';
import { endAt, endOn, startAt, startOn, turnEnd } from './leavePeriod';

/** From which day to which, and from what time to what time where not the whole day is taken. */
export function LeavePeriodFields({ form }: { form: FormStore<LeaveRequestFormValues> }) {
  const { t } = useTranslation();
  const today = useToday();
  const fromDate = useFormValue(form, 'fromDate');
  const toDate = useFormValue(form, 'toDate');
  const fromAllDay = useFormValue(form, 'fromAllDay');
  const toAllDay = useFormValue(form, 'toAllDay');
  const period = { fromDate, toDate, fromAllDay, toAllDay };
  return (
    <>
      <View style={styles.section}>
        <Text role="heading" weight="bold">
          {t('leaveRequests:create.leaveStart')}
        </Text>
        <View style={styles.row}>
          <View style={styles.day}>
            <DayTile
              title={t('leaveRequests:create.fromDate')}
              day={fromDate}
              onPick={(day) => form.setFieldValues(startOn(period, day))}
            />
          </View>
          {!fromAllDay && (
            <View style={styles.time}>
              <TimeTile
                title={t('leaveRequests:create.startTime')}
                time={fromDate}
                onPick={(minutes) => form.setFieldValues(startAt(period, minutes))}
              />
            </View>
          )}
        </View>
        <Checkbox
          variant="small"
          checked={!fromAllDay}
          onPress={() => form.setFieldValue('fromAllDay', !fromAllDay)}
        >
          {t('leaveRequests:create.specifyTime')}
        </Checkbox>
        {fromDate < today && (
          <AlertBanner>
            <Text>{t('leaveRequests:detail.fromDateWarning')}</Text>
          </AlertBanner>
        )}
      </View>
      <View style={styles.section}>
        <Text role="heading" weight="bold">
          {t('leaveRequests:create.leaveEnd')}
        </Text>
        <FormField form={form} name="toDate">
          <View style={styles.row}>
            <View style={styles.day}>
              <DayTile
                title={t('leaveRequests:create.toDate')}
                day={toDate}
                earliest={fromDate}
                onPick={(day) => form.setFieldValues(endOn(period, day))}
              />
            </View>
            {!toAllDay && (
              <View style={styles.time}>
                <TimeTile
                  title={t('leaveRequests:create.endTime')}
                  time={toDate}
                  onPick={(minutes) => form.setFieldValues(endAt(period, minutes))}
                />
              </View>
            )}
          </View>
        </FormField>
        <Checkbox
          variant="small"
          checked={!toAllDay}
          onPress={() => form.setFieldValues(turnEnd(period))}
        >
          {t('leaveRequests:create.specifyTime')}
        </Checkbox>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  day: { flexGrow: 3, flexBasis: 140 },
  time: { flexGrow: 2, flexBasis: 100 },
});
