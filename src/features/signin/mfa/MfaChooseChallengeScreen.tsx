/*
 * Offers email and text message as channels for the codes, each only if the account has an address
 * or a number for it. A press runs setupMfa; the account that comes back goes into the session,
 * and then the session state moves to MFA_VALIDATE. Skipping sets CONNECTED without a write. While
 * a setup runs, the buttons of both channels and the one to skip are disabled.
 */
import { StyleSheet, View } from 'react-native';
import { ChallengeType } from '@/model/account/Account';
import { useAuthApi } from '@/model/account/AuthApi';
import { answeredWith } from '@/http/answeredWith';
import { AppSessionState, useAppContext } from '@/session/AppContext';
import { useSessionContext } from '@/model/account/SessionContext';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { getObfuscatedEmail, getObfuscatedPhoneNumber } from '@/model/formatting/maskContact';
import { Button } from '@/ui/Button';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { SignInScreen } from '../SignInScreen';
import { MfaPicture } from './MfaPicture';

/** Where the codes of the second factor shall go. */
export default function MfaChooseChallengeScreen() {
  const { t } = useTranslation();
  const { setupMfa } = useAuthApi();
  const { setSessionState } = useAppContext();
  const { currentAccount: account, updateSession } = useSessionContext();
  const { run: setUp, isRunning } = useWrite({
    mayRepeat: true,
    write: (challenge: ChallengeType) => answeredWith('_id', setupMfa({ challenge })),
    // The account is stored before the state changes, because AuthMfaValidateView reads its
    // challenge from the first MFA config of currentAccount: with an account that has no config
    // yet, it would fall back to email even after SMS was chosen. If the context has no
    // updateSession, the state changes all the same.
    onDone: (currentAccount) => {
      updateSession?.({ currentAccount });
      setSessionState(AppSessionState.MFA_VALIDATE);
    },
  });
  return (
    <SignInScreen
      picture={<MfaPicture of="lock" />}
      title={t('login:mfa.chooseChallenge.title')}
      subtitle={t('login:mfa.chooseChallenge.description')}
    >
      {!!account?.email && (
        <Challenge
          icon="material-community/email-outline"
          title={t('login:mfa.chooseChallenge.emailTitle')}
          description={t('login:mfa.chooseChallenge.emailDescription', {
            email: getObfuscatedEmail(account.email),
          })}
          action={t('login:mfa.chooseChallenge.setupEmail')}
          disabled={isRunning}
          onPress={() => setUp(ChallengeType.EMAIL)}
        />
      )}
      {!!account?.phoneE164 && (
        <Challenge
          icon="material-community/message-text-outline"
          title={t('login:mfa.chooseChallenge.phoneTitle')}
          description={t('login:mfa.chooseChallenge.phoneDescription', {
            phoneNumber: getObfuscatedPhoneNumber(account.phoneE164),
          })}
          action={t('login:mfa.chooseChallenge.setupPhone')}
          disabled={isRunning}
          onPress={() => setUp(ChallengeType.SMS)}
        />
      )}
      <Button
        variant="text"
        color="primary"
        disabled={isRunning}
        onPress={() => setSessionState(AppSessionState.CONNECTED)}
      >
        {t('login:mfa.chooseChallenge.skip')}
      </Button>
    </SignInScreen>
  );
}

interface ChallengeProps {
  icon: string;
  title: string;
  /**
   * Already holds the masked address or number; the full one is not passed down.
   */
  description: string;
  action: string;
  /**
   * Comes from the one write that both channels share, so a press on either locks both.
   */
  disabled: boolean;
  onPress: () => void;
}

/**
 * The label joins action and title because two rows may show the same action: "Set up" under
 * "Email" would be announced as "Set up: Email".
 */
const Challenge = ({ icon, title, description, action, disabled, onPress }: ChallengeProps) => (
  <View style={styles.challenge}>
    <Icon name={icon} size={24} color={theme.colors.black} />
    <View style={styles.texts}>
      <Text weight="bold" size={16}>
        {title}
      </Text>
      <Text>{description}</Text>
      <Button
        label={`${action}: ${title}`}
        variant="outlined"
        fullWidth={false}
        disabled={disabled}
        onPress={onPress}
      >
        {action}
      </Button>
    </View>
  </View>
);

/**
 * The texts take the width that the icon of 24 and the gap of 16 leave, so long descriptions wrap
 * beside the icon.
 */
const styles = StyleSheet.create({
  challenge: {
    flexDirection: 'row',
    gap: 16,
    paddingTop: 24,
    borderTopWidth: 1,
    borderTopColor: theme.colors.grey[300],
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 8 },
});
