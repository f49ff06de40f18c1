/*
 * Collects an announcement in two steps that share one form, and sends it from the second. Both
 * pages stay mounted and one is hidden by style, so going back and forth loses nothing typed. The
 * header button leads through advance to the form's submit, which validates for the current step
 * and then either opens the recipients or creates. Once it is created, the detail screen takes
 * over.
 */
import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { Validators } from '@/model/validation/Validators';
import type { ScreenProps } from '@/routes/main';
import { type AnnouncementParams, AnnouncementRoute } from '@/routes/messaging';
import { AttachmentsField } from '@/ui/files/AttachmentsField';
import { useIsPicking } from '@/ui/files/pickingFile';
import { Spinner } from '@/ui/display/Spinner';
import { FormField } from '@/ui/form/FormField';
import { KeyboardAwareScrollViewProvider } from '@/ui/form/KeyboardAwareScrollViewProvider';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormValue, useSelected } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { useSayCreated } from '@/ui/form/useSayCreated';
import { getAt } from '@/ui/form/formPaths';
import { ClosedByButtons } from '@/ui/header/ClosedByButtons';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { TSLSelector } from '@/ui/selection/TSLSelector';
import { NOBODY } from '@/ui/selection/tslEntities';
import { Text } from '@/ui/Text';
import { useCatchBack } from '@/ui/useCatchBack';
import { useIsLate } from '@/ui/useIsLate';
import { AnnouncementPollField } from './AnnouncementPollField';
import { StepIndicator } from './StepIndicator';
import { type AnnouncementValues, useCreateAnnouncement } from './useCreateAnnouncement';
import { useManagedTeams } from './useManagedTeams';

type Props = ScreenProps<AnnouncementParams, AnnouncementRoute.Create>;

const TEXT = 0;
const RECIPIENTS = 1;

/** So long "Create" waits where "Next" was: the second of two quick presses would send it. */
const DOUBLE_PRESS = 500;

/** First what is announced, then to whom. */
export function AnnouncementCreateScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const { validatorsBuilder } = useForms();
  // Without a current group this is false, as if the member list were shown.
  const hideMemberList = !!useCurrentGroup()?.hideMemberList;
  const { managedTeams } = useManagedTeams();
  const messageField = useRef<TextInput>(null);
  const [step, setStep] = useState(TEXT);
  /** Until "Create" is pressed nobody has missed the recipients. */
  const [wasSent, setWasSent] = useState(false);
  // The hook stands before the || so that it runs on every render, as hooks must. After "Next", a
  // press 200 ms later does nothing, while one after 600 ms counts. The first step needs no wait.
  const canAdvance = useIsLate(DOUBLE_PRESS, step) || step === TEXT;

  // The step indicator calls this directly, without validation, so the recipients can be opened
  // while the title is still empty; advance deals with that. The text fields stay mounted when
  // hidden, hence the keyboard is dismissed by hand.
  function open(next: number) {
    Keyboard.dismiss();
    setStep(next);
  }

  const sayCreated = useSayCreated();
  // Replacing takes the finished form off the stack, so going back from the detail does not lead
  // to it. Pushing leaves the form underneath, with what was typed.
  const { run: create, isRunning } = useCreateAnnouncement((created) => {
    const params = { announcementId: created._id };
    // Behind one that says something else, what was typed stays.
    if (created.isFormer)
      sayCreated(created.createdAtDateTime, () =>
        navigation.push(AnnouncementRoute.Detail, params),
      );
    else navigation.replace(AnnouncementRoute.Detail, params);
  });
  // On the second step, back means the first step and not leaving the form. The catch is off while
  // the announcement is being sent.
  useCatchBack(step === RECIPIENTS && !isRunning, () => open(TEXT));
  // useIsPicking has to come first: behind isRunning it would be skipped in some renders, which
  // breaks the order of hooks.
  const isBusy = useIsPicking() || isRunning;
  // With hideMemberList both poll options start as false, and the editor disables their
  // checkboxes, so they cannot be switched on.
  const form = useForm<AnnouncementValues>({
    initialValues: {
      title: '',
      message: '',
      files: [],
      pollOptions: { canSeeAnswers: !hideMemberList, canSeeAnswerMembers: !hideMemberList },
      pollValues: [],
      tsl: undefined,
    },
    // Trimming serves the check alone: a title of three spaces counts as missing, but the values
    // handed to create keep their spaces. Recipients are required on the second step only,
    // otherwise "Next" would fail over a field that is not on the page yet.
    validate: ({ title, message, tsl }) =>
      validatorsBuilder.validate(
        { title: title.trim(), message: message.trim(), tsl },
        {
          title: [Validators.required],
          message: [Validators.required],
          tsl: [step === RECIPIENTS ? Validators.required : Validators.nullValidator],
        },
      ),
    onSubmit: (values) => (step === RECIPIENTS ? create(values) : open(RECIPIENTS)),
  });
  // A new file is appended to the form's state as it is at that moment, not to this rendered list,
  // so two files that arrive between renders are both kept. Deleting goes by uri and removes all
  // entries that share it.
  const files = useFormValue(form, 'files');
  const pollOptions = useFormValue(form, 'pollOptions');
  const pollValues = useFormValue(form, 'pollValues');
  // A selection whose lists are all empty is stored as undefined, which lets the required check
  // see it as missing. The selector gets NOBODY in that case.
  const tsl = useFormValue(form, 'tsl');
  const recipientsError = useSelected(form, ({ errors }) => getAt(errors, 'tsl'));

  // Title and message are read from the form's state because this component does not subscribe to
  // them. If one is blank, the first step opens and the submit still goes on, so that validation
  // marks the field there.
  function advance() {
    const { title, message } = form.getState().values;
    // What is missing there would not show here.
    if (!title.trim() || !message.trim()) setStep(TEXT);
    // "Next" sets this to false and "Create" to true. Someone who pressed "Create" too early, went
    // back and came again by "Next" therefore sees no error until the next "Create".
    setWasSent(step === RECIPIENTS);
    void form.submitForm();
  }
  return (
    <Screen>
      <ClosedByButtons />
      <NavigationOptions
        navigationOptions={{
          // While a file is picked or the announcement is sent, the spinner stands in for the
          // button, so nothing can be submitted from here. During the short wait after a step, the
          // style stops touches and the check in onPress also stops presses by key.
          headerRight: ({ tintColor }) =>
            isBusy ? (
              <Spinner color={tintColor} aria-label={t('common:create')} style={styles.sending} />
            ) : (
              <Pressable
                role="button"
                // A disabled button would lose the focus between the steps.
                onPress={() => canAdvance && advance()}
                style={({ pressed }) => [
                  styles.advance,
                  pressed && styles.pressed,
                  !canAdvance && styles.unready,
                ]}
              >
                <Text weight="semiBold" size={16} color={tintColor} maxFontSizeMultiplier={1.3}>
                  {t(step === RECIPIENTS ? 'common:create' : 'common:next')}
                </Text>
              </Pressable>
            ),
        }}
      />
      <StepIndicator
        steps={[t('announcement:create.step_first'), t('announcement:create.step_second')]}
        selectedStep={step}
        onSelectStep={open}
      />
      <View style={step === TEXT ? styles.page : styles.hidden}>
        <KeyboardAwareScrollViewProvider isBusy={isRunning} contentContainerStyle={styles.fields}>
          <FormField form={form} name="title">
            <TextField textAffix={t('announcement:create.title')} nextTextField={messageField} />
          </FormField>
          <FormField form={form} name="message">
            <TextField
              inputRef={messageField}
              textAffix={t('announcement:create.message')}
              multiline
            />
          </FormField>
          <AttachmentsField
            placeholder={t('announcement:create.files')}
            selectedFiles={files}
            onSelectFile={(file) =>
              form.setFieldValue('files', [...form.getState().values.files, file])
            }
            onDeleteFile={({ uri }) =>
              form.setFieldValue(
                'files',
                files.filter((file) => file.uri !== uri),
              )
            }
          />
          <AnnouncementPollField
            pollOptions={pollOptions}
            pollValues={pollValues}
            onPollOptionsChange={(options) => form.setFieldValue('pollOptions', options)}
            onPollValuesChange={(values) => form.setFieldValue('pollValues', values)}
            hideMembersSetting={hideMemberList}
          />
        </KeyboardAwareScrollViewProvider>
      </View>
      <View style={step === RECIPIENTS ? styles.page : styles.hidden}>
        <TSLSelector
          selection={tsl ?? NOBODY}
          teams={managedTeams}
          error={wasSent && typeof recipientsError === 'string' ? recipientsError : undefined}
          onChangeSelection={(selection) =>
            form.setFieldValue(
              'tsl',
              Object.values(selection).some((ids) => ids.length) ? selection : undefined,
            )
          }
        />
      </View>
    </Screen>
  );
}

/**
 * The hidden page uses display none rather than being left out, since unmounting would lose the
 * state its fields hold themselves, such as the chosen poll mode.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  fields: { gap: 16, padding: 16 },
  advance: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  pressed: { opacity: 0.6 },
  unready: { pointerEvents: 'none' },
  sending: { paddingHorizontal: 24 },
});
