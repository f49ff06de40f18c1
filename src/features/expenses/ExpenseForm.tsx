import { DateTime } from 'luxon';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useNameOf } from '@/model/organisation/useNameOf';
import { Validators } from '@/model/validation/Validators';
import type { ExpenseType } from '@/model/scheduling/expense/Expense';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { DayTile } from '@/ui/controls/DayTile';
import { FormField } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { NumericInput } from '@/ui/form/NumericInput';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormValue } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { Text } from '@/ui/Text';
import { ExpenseFilesField } from './ExpenseFilesField';
import type { ExpenseFormValues } from './useSaveExpense';

interface Props {
  initialValues: ExpenseFormValues;
  expenseTypes: readonly ExpenseType[];
  isBusy: boolean;
  onSubmit: (values: ExpenseFormValues, seen: ExpenseFormValues) => unknown;
  headerButton?: ReactNode;
  /** In place of the field to which files are added. */
  storedFiles?: ReactNode;
}

const schema = {
  type: [Validators.required],
  amount: [Validators.required, Validators.min(0.01)],
  date: [Validators.required, Validators.dateTime],
  description: [Validators.maxLength(500)],
};

/** What was spent, when and what for. */
export function ExpenseForm({
  initialValues,
  expenseTypes,
  isBusy,
  onSubmit,
  headerButton,
  storedFiles,
}: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { validatorsBuilder } = useForms();
  const form = useForm({
    initialValues,
    validate: (values) => validatorsBuilder.validate(values, schema),
    onSubmit,
  });
  const descriptionField = useRef<TextInput>(null);
  const type = useFormValue(form, 'type');
  const date = useFormValue(form, 'date');
  return (
    <FormScreen
      label={t('save')}
      isBusy={isBusy}
      onSubmit={() => void form.submitForm()}
      headerButton={headerButton}
    >
      <View style={styles.column}>
        <FormField form={form} name="type">
          <ChoiceTile
            hasArrow
            title={t('expenses:create.type')}
            label={type && nameOf(type)}
            options={expenseTypes}
            describe={nameOf}
            isMarked={({ _id }) => _id === type?._id}
            onChoose={(chosen) => form.setFieldValue('type', chosen)}
          />
        </FormField>
        <FormField form={form} name="date">
          <DayTile
            hasArrow
            title={t('expenses:create.date')}
            day={date}
            format={dateFormats.mediumWithWeekday}
            onPick={({ year, month, day }) =>
              form.setFieldValue('date', DateTime.utc(year, month, day))
            }
          />
        </FormField>
        <FormField form={form} name="amount">
          <NumericInput
            label={t('expenses:create.amount')}
            endAdornment={<Text>$</Text>}
            nextTextField={descriptionField}
          />
        </FormField>
        <FormField form={form} name="description">
          <TextField
            inputRef={descriptionField}
            multiline
            textAffix={t('expenses:create.description')}
            placeholder={t('common:add')}
          />
        </FormField>
        {storedFiles ?? <ExpenseFilesField form={form} />}
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
