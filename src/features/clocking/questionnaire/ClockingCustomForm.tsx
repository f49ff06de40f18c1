import { StyleSheet, View } from 'react-native';
import { eventQuery } from '@/features/shifts/events/eventQuery';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import { Validators } from '@/model/validation/Validators';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { useDialogsContext } from '@/http/DialogsContext';
import { useWrite } from '@/http/useWrite';
import { RadioOption } from '@/ui/controls/RadioOption';
import { FormField } from '@/ui/form/FormField';
import { KeyboardAwareScrollViewProvider } from '@/ui/form/KeyboardAwareScrollViewProvider';
import { useForm, useFormState } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ConfirmButton } from '../ConfirmButton';
import { customFormAnswersService } from './customFormService';
import { type CustomForm, CustomFormType } from './endpoints';
import { type Answers, createAnswers, rateAnswers } from './rateAnswers';

const { grey } = theme.colors;

interface Props {
  event: ScheduleEvent;
  customForm: CustomForm;
  onClose: (hasPassed: boolean) => void;
}

export function ClockingCustomForm({ event, customForm, onClose }: Props) {
  const { t, i18n } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const nameOf = useNameOf();
  const { alert } = useDialogsContext();
  const { validatorsBuilder } = useForms();
  const { codes, headers, questions } = customForm;

  const { run: send } = useWrite({
    mayRepeat: true,
    write: (answers: Answers) =>
      customFormAnswersService.postForm(
        event._id,
        CustomFormType.IN_FORM,
        rateAnswers(customForm, answers),
      ),
    invalidates: [eventQuery(event._id).queryKey],
    onDone: ({ valid }) => {
      if (valid) return onClose(true);
      const formName = nameOf(customForm);
      alert(() => onClose(false), {
        variant: 'error',
        title: t('clocking:customForm.securityFormFailed'),
        message: [
          t('clocking:customForm.securityFormFailedPart1', { formName }),
          t('clocking:customForm.securityFormFailedPart2'),
        ].join('\n'),
      });
    },
  });
  const rules = Object.fromEntries(
    questions.filter(({ mandatory }) => mandatory).map(({ _id }) => [_id, [Validators.required]]),
  );
  const form = useForm({
    initialValues: { answers: createAnswers(customForm) },
    validate: (values) => validatorsBuilder.validate(values, { answers: rules }),
    onSubmit: ({ answers }) => send(answers),
  });
  const { isSubmitting } = useFormState(form);
  const introduction = headers?.[i18n.language];
  return (
    <>
      <NavigationOptions
        navigationOptions={{
          title: codes ? getLocalizedValue(codes) : t('event:detail.clockingForm'),
        }}
      />
      <KeyboardAwareScrollViewProvider isBusy={isSubmitting} contentContainerStyle={styles.page}>
        {!!introduction && (
          <Text size={16} color={grey[700]}>
            {introduction}
          </Text>
        )}
        {questions.map(({ _id, texts, metaAnswers }) => (
          <View key={_id} role="radiogroup" aria-label={getLocalizedValue(texts)}>
            <Text size={18} weight="semiBold" color={grey[900]} style={styles.question}>
              {getLocalizedValue(texts)}
            </Text>
            <FormField form={form} name={`answers.${_id}`}>
              {metaAnswers.map((choice) => (
                <RadioOption key={choice._id} value={choice._id} disabled={isSubmitting}>
                  <Text size={16}>{getLocalizedValue(choice.texts)}</Text>
                </RadioOption>
              ))}
            </FormField>
          </View>
        ))}
        <ConfirmButton loading={isSubmitting} onPress={form.submitForm} />
      </KeyboardAwareScrollViewProvider>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 28, padding: 16 },
  question: { marginBottom: 8 },
});
