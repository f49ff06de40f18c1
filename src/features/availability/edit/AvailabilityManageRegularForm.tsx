import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { FormField } from '@/ui/form/FormField';
import type { FormStore } from '@/ui/form/formStore';
import { TextField } from '@/ui/form/TextField';
import { useFormValue } from '@/ui/form/useForm';
import { WeeksList } from '../weeks/WeeksList';
import { AvailabilityDayRow } from './AvailabilityDayRow';
import type { AvailabilityManageFormValues } from './AvailabilityManageFormValues';
import { replaceDays } from './editWeeks';
import { PartHeading } from './PartHeading';
import { useUsualFrame } from './useUsualFrame';

interface Props {
  form: FormStore<AvailabilityManageFormValues>;
}

/** The usual weeks, day by day. */
export function AvailabilityManageRegularForm({ form }: Props) {
  const { t } = useTranslation();
  const usualFrame = useUsualFrame();
  const weeks = useFormValue(form, 'weeks');
  return (
    <>
      <PartHeading icon="custom/event-repeat" title={t('availability:regularAvailability')}>
        {t('availability:manage.steps.regularAvailabilityDesc', { count: weeks.length })}
      </PartHeading>
      <View>
        <WeeksList
          weeks={weeks}
          renderDay={(day, weekIndex) => (
            <AvailabilityDayRow
              dayAvailability={day}
              usualFrame={usualFrame}
              onChange={(days) =>
                form.setFieldValue(
                  'weeks',
                  replaceDays(form.getState().values.weeks, weekIndex, days),
                )
              }
            />
          )}
        />
      </View>
      <View style={styles.fields}>
        <FormField form={form} name="allowReplacementsOutsideAvailabilities">
          <SwitchRow label={t('availability:allowReplacementsOutsideAvailabilities')} />
        </FormField>
        <FormField form={form} name="note">
          <TextField multiline textAffix={t('availability:notePlaceholder')} />
        </FormField>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12, paddingHorizontal: 16 } });
