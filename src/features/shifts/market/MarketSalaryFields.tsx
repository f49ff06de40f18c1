import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { RRule } from 'rrule';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { getEndOfSeries, readLastDay } from '@/model/time/recurrence/getLastDay';
import { Choice } from '@/ui/controls/Choice';
import { RadioOption } from '@/ui/controls/RadioOption';
import { useField } from '@/ui/form/FieldContext';
import { FormField } from '@/ui/form/FormField';
import type { FormStore } from '@/ui/form/formStore';
import { NumericInput } from '@/ui/form/NumericInput';
import { useFormValue } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import { DisplayMarketSalaryOptions, type MarketSalaryValues } from './marketSalary';

const { fixed, noDisplay, range } = DisplayMarketSalaryOptions;
const { grey } = theme.colors;

interface Props {
  form: FormStore<MarketSalaryValues>;
  /** Whether there is a description of the job, which only the web version shows. */
  isDescribed: boolean;
  /** Of the series; a single shift has no end of employment to show. */
  rule: RRule | null;
}

/** What candidates see on the job portal: the pay, and until when there is work. */
export function MarketSalaryFields({ form, isDescribed, rule }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const option = useFormValue(form, 'displayMarketSalaryOption');
  const end = rule && getEndOfSeries(rule);
  const choose = (next: DisplayMarketSalaryOptions) =>
    form.setFieldValue('displayMarketSalaryOption', next);
  return (
    <View style={styles.column}>
      <Title>{t('event:manageShift.publish.external.positionDescription')}</Title>
      <Text color={grey[700]}>
        {t(
          isDescribed
            ? 'event:manageShift.publish.external.positionDescriptionView'
            : 'event:manageShift.publish.external.positionDescriptionEdit',
        )}
      </Text>
      <Title>{t('event:manageShift.publish.external.marketSalary')}</Title>
      <WageRow
        label={t('event:manageShift.publish.external.marketFixedSalary')}
        isChosen={option === fixed}
        onChoose={() => choose(fixed)}
      >
        <FormField form={form} name="marketHourlyWages.fixed">
          <FixedWage editable={option === fixed} />
        </FormField>
      </WageRow>
      <WageRow
        label={t('event:manageShift.publish.external.marketRangeSalary')}
        isChosen={option === range}
        onChoose={() => choose(range)}
      >
        <FormField form={form} name="marketHourlyWages.range">
          <WageRange editable={option === range} />
        </FormField>
      </WageRow>
      <RadioOption value={noDisplay} checked={option === noDisplay} onPress={choose}>
        {t('event:manageShift.publish.external.optionHideMarketSalary')}
      </RadioOption>
      {rule && (
        <>
          <Title>{t('event:manageShift.publish.external.marketEndsAt')}</Title>
          <FormField form={form} name="showMarketEndsAt">
            <RadioOption value>
              {t('event:manageShift.publish.external.optionShowMarketEndsAt')}{' '}
              {end && <Text color={grey[700]}>({formatDate(readLastDay(end))})</Text>}
            </RadioOption>
            <RadioOption value={false}>
              {t('event:manageShift.publish.external.optionHideMarketEndsAt')}
            </RadioOption>
          </FormField>
        </>
      )}
    </View>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text role="heading" weight="bold" style={styles.title}>
    {children}
  </Text>
);

interface WageRowProps {
  label: string;
  isChosen: boolean;
  onChoose: () => void;
  children: ReactNode;
}

/** A press anywhere in the row chooses it; only then there is something to type. */
const WageRow = ({ label, isChosen, onChoose, children }: WageRowProps) => (
  <View style={styles.wage}>
    <Text>{`${label}:\u00a0`}</Text>
    <View style={styles.row}>
      <Choice
        kind="radio"
        status={isChosen ? 'checked' : 'unchecked'}
        boxSize={40}
        label={label}
        onPress={onChoose}
      />
      <Pressable accessible={false} tabIndex={-1} onPress={onChoose} style={styles.inputs}>
        <View style={!isChosen && styles.closed}>{children}</View>
      </Pressable>
    </View>
  </View>
);

function FixedWage({ editable }: { editable: boolean }) {
  const { t } = useTranslation();
  return (
    <NumericInput
      name={t('event:manageShift.publish.external.marketFixedSalary')}
      editable={editable}
      endAdornment={<PerHour />}
    />
  );
}

function WageRange({ editable }: { editable: boolean }) {
  const { t } = useTranslation();
  const { value = [], onChange } = useField<MarketSalaryValues['marketHourlyWages']['range']>();
  const [minimum = null, maximum = null] = value;
  const isLarge = useLargeText();
  return (
    <View style={isLarge ? styles.column : styles.row}>
      <View style={!isLarge && styles.inputs}>
        <NumericInput
          placeholder={t('placeholders.minimum')}
          value={minimum}
          onChange={(next) => onChange([next, maximum])}
          editable={editable}
          endAdornment={<PerHour />}
        />
      </View>
      {!isLarge && <Text>-</Text>}
      <View style={!isLarge && styles.inputs}>
        <NumericInput
          placeholder={t('placeholders.maximum')}
          value={maximum}
          onChange={(next) => onChange([minimum, next])}
          editable={editable}
          endAdornment={<PerHour />}
        />
      </View>
    </View>
  );
}

function PerHour() {
  const { t } = useTranslation();
  return (
    <Text size={12} color={grey[700]}>
      {t('formats.currency.hourlyWageSuffix')}
    </Text>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  title: { marginTop: 12 },
  wage: { gap: 4, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  inputs: { flex: 1 },
  closed: { pointerEvents: 'none' },
});
