import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import type { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { Button } from '@/ui/Button';
import { ButtonRow } from '@/ui/ButtonRow';
import { DayTile } from '@/ui/controls/DayTile';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { FormField } from '@/ui/form/FormField';
import type { FormStore } from '@/ui/form/formStore';
import { KeyboardAwareScrollViewProvider } from '@/ui/form/KeyboardAwareScrollViewProvider';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { TileRow } from '@/ui/layout/TileRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCatchBack } from '@/ui/useCatchBack';
import { useIsLate } from '@/ui/useIsLate';
import { useLargeText } from '@/ui/useLargeText';
import { ApprovalNotice } from './ApprovalNotice';
import { AvailabilityManageConstraintsForm } from './AvailabilityManageConstraintsForm';
import {
  type AvailabilityManageFormValues,
  createValues,
  getEarliestEnd,
} from './AvailabilityManageFormValues';
import { AvailabilityManageRegularForm } from './AvailabilityManageRegularForm';
import { CycleTile } from './CycleTile';
import { resizeWeeks } from './editWeeks';
import { useSaveAvailability } from './useSaveAvailability';

const { grey, primary, white } = theme.colors;

const STEPS = [AvailabilityManageRegularForm, AvailabilityManageConstraintsForm];

/** So long "Save" waits where "Next" was: the second of two quick presses would send the form. */
const DOUBLE_PRESS = 500;

interface Props {
  /** What is changed, or what a new one is like; null when there is nothing yet. */
  availability: WeekDayAvailabilityWithRelations | null;
  /** The one that is changed. */
  availabilityId?: string;
  memberId: string;
  /** The member's, where a new one is entered. */
  teamIds?: string[];
  onDone: () => void;
}

/** First when somebody can usually work, then how much. */
export function AvailabilityManageForm({
  availability,
  availabilityId,
  memberId,
  teamIds,
  onDone,
}: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const readDay = useCompanyTime();
  const group = useCurrentGroup();
  const [today] = useState(() => readDay(Date.now()));
  const weekStart = group?.startOfWeekFromDateTime(today) ?? today;
  const [step, setStep] = useState(0);
  const isLast = step === STEPS.length - 1;
  const isReady = useIsLate(DOUBLE_PRESS, step) || !isLast;
  const side = !useLargeText() && styles.side;
  const start = { weekStart, readDay };
  const [seen] = useState(() => createValues({ ...start, availability, isNew: !availabilityId }));
  const { run, isRunning } = useSaveAvailability({
    memberId,
    availabilityId,
    seen,
    read: (record) => createValues({ ...start, availability: record, isNew: false }),
    onDone,
  });
  useCatchBack(step > 0 && !isRunning, () => setStep(step - 1));

  const form = useForm<AvailabilityManageFormValues>({
    initialValues: seen,
    validate(values) {
      const earliest = getEarliestEnd(values);
      return {
        toDate:
          values.toDate &&
          values.toDate.startOf('day') < earliest.startOf('day') &&
          t('validationErrors.minDate', { date: formatDate(earliest) }),
      };
    },
    onSubmit: run,
  });
  const Step = STEPS[step] ?? AvailabilityManageRegularForm;
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <ClosedByButtons />
      <KeyboardAwareScrollViewProvider
        key={step}
        isBusy={isRunning}
        contentContainerStyle={styles.page}
      >
        {!availabilityId && <ApprovalNotice memberId={memberId} teamIds={teamIds} />}
        <ValidityFields form={form} earliestStart={weekStart} />
        <Step form={form} />
      </KeyboardAwareScrollViewProvider>
      <ButtonRow style={styles.bar}>
        <View style={side}>
          {step > 0 && (
            <Button color="tonal" onPress={() => setStep(step - 1)}>
              {t('previous')}
            </Button>
          )}
        </View>
        <View style={styles.dots}>
          {STEPS.map((_, place) => (
            <View key={place} style={[styles.dot, place === step && styles.current]} />
          ))}
        </View>
        <View style={[side, !isReady && styles.unready]}>
          {isLast ? (
            <Button
              color="primary"
              loading={isRunning}
              onPress={() => isReady && void form.submitForm()}
            >
              {t('save')}
            </Button>
          ) : (
            <Button color="primary" onPress={() => setStep(step + 1)}>
              {t('next')}
            </Button>
          )}
        </View>
      </ButtonRow>
    </SafeAreaView>
  );
}

interface FieldsProps {
  form: FormStore<AvailabilityManageFormValues>;
  earliestStart: ReturnType<ReturnType<typeof useCompanyTime>>;
}

/** Its name, how many weeks repeat, and from when to when it counts. */
function ValidityFields({ form, earliestStart }: FieldsProps) {
  const { t } = useTranslation();
  const fromDate = useFormValue(form, 'fromDate');
  const toDate = useFormValue(form, 'toDate');
  const weeks = useFormValue(form, 'weeks');
  const endAfter = (count: number) => fromDate.plus({ weeks: count });
  return (
    <View style={styles.fields}>
      <FormField form={form} name="name">
        <TextField
          textAffix={t('availability:manage.titleField')}
          placeholder={t('availability:manage.titleFieldPlaceholder')}
          helperText={t('availability:manage.titleFieldHelper')}
        />
      </FormField>
      <Text role="heading" weight="bold" style={styles.heading}>
        {t('availability:manage.repeatField')}
      </Text>
      <TileRow>
        <CycleTile
          count={weeks.length}
          onChange={(count) =>
            form.setFieldValues({
              weeks: resizeWeeks(weeks, count),
              ...(toDate && { toDate: endAfter(count) }),
            })
          }
        />
        <DayTile
          title={t('availability:from')}
          day={fromDate}
          earliest={earliestStart}
          onPick={(day) => form.setFieldValue('fromDate', fromDate.set(day))}
        />
      </TileRow>
      <SwitchRow
        label={t('availability:manage.specifyEndDateField')}
        toolTip={t('availability:manage.specifyEndDateInfo')}
        value={!!toDate}
        onValueChange={(isOn) => form.setFieldValue('toDate', isOn ? endAfter(weeks.length) : null)}
      />
      {toDate && (
        <FormField form={form} name="toDate">
          <DayTile
            title={toCapFirstLetter(t('availability:to'))}
            day={toDate}
            earliest={getEarliestEnd({ fromDate, weeks })}
            onPick={(day) => form.setFieldValue('toDate', toDate.set(day))}
          />
        </FormField>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  page: { flexGrow: 1, gap: 12, paddingBottom: 24, backgroundColor: grey[100] },
  fields: { gap: 12, padding: 16, backgroundColor: white },
  heading: { marginTop: 4 },
  bar: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: grey[200],
  },
  side: { flex: 1 },
  unready: { pointerEvents: 'none' },
  dots: { flexDirection: 'row', alignSelf: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: grey[300] },
  current: { backgroundColor: primary[500] },
});
