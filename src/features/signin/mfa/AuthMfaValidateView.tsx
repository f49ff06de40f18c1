/*
 * Has a code sent when the view mounts, takes it in and hands it to validateMfa. The first entry
 * of the account's MFA configs picks the channel, and that same challenge goes into both kinds of
 * send and into the validation. The first send and the validation put their errors into one banner
 * state, which a press on the resend link clears. A successful send switches the subtitle from
 * where a code will go to where it went.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { ChallengeType } from '@/model/account/Account';
import { useAuthApi } from '@/model/account/AuthApi';
import { getErrorMessage } from '@/http/getErrorMessage';
import { useSessionContext } from '@/model/account/SessionContext';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { getObfuscatedEmail, getObfuscatedPhoneNumber } from '@/model/formatting/maskContact';
import { Validators } from '@/model/validation/Validators';
import { Button } from '@/ui/Button';
import { Checkbox } from '@/ui/controls/Checkbox';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { useForm, useFormState, useFormValue } from '@/ui/form/useForm';
import { Dialog } from '@/ui/overlay/Dialog';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { SignInScreen } from '../SignInScreen';
import { MfaPicture } from './MfaPicture';
import { VerificationCodeInput } from './VerificationCodeInput';

/**
 * Sets the number of boxes, the shortest code that passes validation and the length at which the
 * button unlocks, so that these three cannot drift apart.
 */
const CODE_LENGTH = 6;
/**
 * In milliseconds: how long the dialog about a resent code stays open unless it is dismissed
 * sooner.
 */
const PRAISE_TIME = 1500;

/** What there is to say before a code is on its way. */
const whereTo = {
  email: 'login:mfa.chooseChallenge.emailDescription',
  phone: 'login:mfa.chooseChallenge.phoneDescription',
} as const;

/** Sends a code to the person and asks for it. */
export function AuthMfaValidateView() {
  const { t } = useTranslation();
  const { sendMfaCode } = useAuthApi();
  const { validateMfa } = useSessionActions();
  const { currentAccount: account } = useSessionContext();
  const [refusal, setRefusal] = useState<string>();
  const [isSent, setIsSent] = useState(false);
  const [isSentAgain, setIsSentAgain] = useState(false);

  // Without an account or a first config the challenge is EMAIL. Any type other than EMAIL is
  // worded and pictured as a phone challenge below.
  const challenge = account?.mfa?.configs?.[0]?.type ?? ChallengeType.EMAIL;
  const isByEmail = challenge === ChallengeType.EMAIL;
  const email = getObfuscatedEmail(account?.email ?? '');
  const phoneNumber = getObfuscatedPhoneNumber(account?.phoneE164 ?? '');

  const showRefusal = (error: unknown) => setRefusal(getErrorMessage(error));
  // An effect event sees the challenge of the latest render, so the effect below can do without
  // dependencies. A failed send goes to showRefusal and leaves isSent as it was, so the subtitle
  // does not claim that a code went out.
  const sendFirst = useEffectEvent(() =>
    sendMfaCode({ challenge }).then(() => setIsSent(true), showRefusal),
  );
  // Tied to the mount alone: a challenge that changes later sends nothing by itself. The void
  // keeps the promise from being returned as if it were a cleanup function.
  useEffect(() => void sendFirst(), []);

  const { run: sendAgain, isRunning: isSending } = useWrite({
    mayRepeat: true,
    write: () => sendMfaCode({ challenge }),
    onDone: () => {
      // Needed here too, as the first send may have failed: without it the subtitle would still
      // announce a code to come after a successful resend.
      setIsSent(true);
      setIsSentAgain(true);
    },
  });
  useEffect(() => {
    if (!isSentAgain) return;
    // The cleanup drops this timer when the dialog is dismissed by hand or the view unmounts;
    // otherwise an old timer could close a dialog that was opened later.
    const timer = setTimeout(() => setIsSentAgain(false), PRAISE_TIME);
    return () => clearTimeout(timer);
  }, [isSentAgain]);

  const codeField = useRef<TextInput>(null);
  const isToCorrect = useRef(false);
  const form = useForm({
    initialValues: { code: '', rememberDevice: false },
    // minLength is asked only when required returns null or undefined, so at most one message
    // reaches the field: an empty code gets the one of required, while 123 gets as far as the
    // check for 6.
    validate: ({ code }) => ({
      code: Validators.required(code) ?? Validators.minLength(CODE_LENGTH)(code),
    }),
    onSubmit: (values) =>
      validateMfa({ challenge, ...values }).catch((error: unknown) => {
        // As the error is caught here, the promise that the form gets still resolves, and the
        // message shows in the banner instead of at the field.
        showRefusal(error);
        isToCorrect.current = true;
      }),
  });
  const { isSubmitting } = useFormState(form);
  // Nothing can be typed before the submit has ended.
  useEffect(() => {
    // The effect also runs on mount and when a submit starts. The flag lets it through only after
    // a refused code, and is reset at once so that the end of a later submit does not move the
    // focus again.
    if (isSubmitting || !isToCorrect.current) return;
    isToCorrect.current = false;
    codeField.current?.focus();
  }, [isSubmitting]);
  const code = useFormValue(form, 'code');
  return (
    <SignInScreen
      picture={<MfaPicture of={isByEmail ? 'email' : 'phone'} />}
      title={t('login:mfa.verifyCode.title')}
      subtitle={
        isByEmail
          ? t(isSent ? 'login:mfa.verifyCode.descriptionEmail' : whereTo.email, { email })
          : t(isSent ? 'login:mfa.verifyCode.descriptionPhone' : whereTo.phone, { phoneNumber })
      }
    >
      <AlertBanner severity={refusal ? 'error' : 'info'} variant="outlined">
        <Text role={refusal ? 'alert' : undefined}>
          {refusal ?? t('login:mfa.verifyCode.info')}
        </Text>
      </AlertBanner>
      <Form onSubmit={form.submitForm}>
        <FormField form={form} name="code">
          <VerificationCodeInput ref={codeField} valueLength={CODE_LENGTH} />
        </FormField>
        <FormField form={form} name="rememberDevice">
          <Checkbox style={styles.checkbox}>{t('login:mfa.verifyCode.rememberDevice')}</Checkbox>
        </FormField>
        <Button
          color="primary"
          loading={isSubmitting}
          disabled={code.length < CODE_LENGTH}
          onPress={form.submitForm}
        >
          {t('login:mfa.verifyCode.verify')}
        </Button>
      </Form>
      <Text style={styles.centred}>
        <RichText
          i18nKey={
            isByEmail
              ? 'login:mfa.verifyCode.resendCodeEmail'
              : 'login:mfa.verifyCode.resendCodePhone'
          }
          tags={{
            StyledLink: (
              <TextLink
                disabled={isSending}
                onPress={() => {
                  // Takes the old refusal away before the new send, so that it is not read as the
                  // answer to it.
                  setRefusal(undefined);
                  void sendAgain();
                }}
              />
            ),
          }}
        />
      </Text>
      <Dialog
        visible={isSentAgain}
        iconVariant="success"
        iconName="material-community/check"
        title={t('login:mfa.verifyCode.resendSuccess')}
        onDismiss={() => setIsSentAgain(false)}
      />
    </SignInScreen>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  // The square stands in line with the boxes above; the room to press it reaches further.
  checkbox: { marginStart: -13 },
});
