import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { type CalendarDay, isSameDate } from '@/model/time/dates';
import { TimeFrame } from '@/model/time/TimeFrame';
import type { AvailabilityModalRoute, AvailabilityParams } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { Button } from '@/ui/Button';
import { DayPicker } from '@/ui/controls/DayPicker';
import { FormField } from '@/ui/form/FormField';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { ValueRow } from '@/ui/layout/ValueRow';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { ApprovalNotice } from './ApprovalNotice';
import { DateAvailabilityRow } from './DateAvailabilityRow';
import { PartHeading } from './PartHeading';
import { type NewExceptions, useCreateExceptions } from './useCreateExceptions';
import { useUsualFrame } from './useUsualFrame';

const { grey, white } = theme.colors;

type Props = ScreenProps<AvailabilityParams, AvailabilityModalRoute.Exception>;

/** On some days a member can work at other times than usual, or not at all. */
export default function AvailabilityExceptionView({ route: { params } }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const viewer = useCurrentMember();
  const memberId = params.forMemberId ?? viewer?._id ?? '';
  const usualFrame = useUsualFrame();
  const readTime = useCompanyTime();
  const [today] = useState(() => readTime(Date.now()).startOf('day'));
  const [isPicking, setIsPicking] = useState(false);
  const { run: create, isRunning } = useCreateExceptions(memberId, useCloseSaved());
  const form = useForm<NewExceptions>({
    initialValues: { dates: [], available: true, timeFrame: new TimeFrame(), note: '' },
    validate: (values) => ({ dates: !values.dates.length && t('validationErrors.required') }),
    onSubmit: create,
  });
  const dates = useFormValue(form, 'dates');
  const available = useFormValue(form, 'available');
  const timeFrame = useFormValue(form, 'timeFrame');

  const without = (day: CalendarDay) => dates.filter((date) => !isSameDate(date, day));
  const submit = () => void form.submitForm();
  return (
    <Screen scroll isBusy={isRunning} backgroundColor={grey[100]} style={styles.page}>
      <NavigationOptions navigationOptions={{ title: t('availability:addException.title') }} />
      <HeaderCheck
        label={t('save')}
        disabled={!dates.length}
        loading={isRunning}
        onPress={submit}
      />
      <ApprovalNotice memberId={memberId} teamIds={params.forMemberTeamIds} />
      <PartHeading icon="custom/calendar-today" title={t('availability:addException.sectionTitle')}>
        {t('availability:addException.sectionSubtitle')}
      </PartHeading>
      <View>
        {dates.map((date) => (
          <View key={date.toISODate()} style={styles.row}>
            <ValueRow
              title={t('fields.date')}
              value={formatDate(date, dateFormats.mediumWithWeekday)}
              end={
                <IconButton
                  icon="material-community/delete-outline"
                  label={`${t('shared:actions.delete')}: ${formatDate(date)}`}
                  onPress={() => form.setFieldValue('dates', without(date))}
                />
              }
            />
          </View>
        ))}
        <View style={styles.row}>
          <Button
            variant="text"
            color="primary"
            size="medium"
            icon="material-community/plus"
            onPress={() => setIsPicking(true)}
          >
            {t('availability:addException.addDate')}
          </Button>
        </View>
        <DayPicker
          isVisible={isPicking}
          day={today}
          earliest={today}
          onPick={(day) =>
            form.setFieldValue(
              'dates',
              [...without(day), today.set(day)].sort((a, b) => +a - +b),
            )
          }
          onClose={() => setIsPicking(false)}
        />
      </View>
      {dates.length > 0 && (
        <DateAvailabilityRow
          available={available}
          timeFrame={timeFrame}
          usualFrame={usualFrame}
          onToggleAvailability={(next) => form.setFieldValue('available', next)}
          onUpdateTimeFrame={(next) => form.setFieldValue('timeFrame', next)}
        />
      )}
      <View style={styles.note}>
        <FormField form={form} name="note">
          <TextField multiline textAffix={t('availability:notePlaceholder')} />
        </FormField>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  row: { borderTopWidth: 1, borderColor: grey[200], backgroundColor: white },
  note: { paddingHorizontal: 16 },
});
