import { Image, StyleSheet } from 'react-native';
import { AppSessionState, useAppContext } from '@/core/session/AppContext';
import { useSessionActions } from '@/core/session/useSessionActions';
import { useWrite } from '@/core/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { SignInScreen } from '../SignInScreen';

/** Proposes a second factor to somebody who has none. */
export default function MfaSetupScreen() {
  const { t } = useTranslation();
  const { ignoreMfa } = useSessionActions();
  const { setSessionState } = useAppContext();
  const { run: neverAgain, isRunning } = useWrite({ write: ignoreMfa });
  return (
    <SignInScreen
      picture={
        <Image
          source={require('@/../assets/images/mfa-lock.jpg')}
          alt=""
          style={{ width: 121, height: 138 }}
        />
      }
      title={t('login:mfa.setup.title')}
      subtitle={t('login:mfa.setup.description')}
    >
      <Button
        color="primary"
        disabled={isRunning}
        onPress={() => setSessionState(AppSessionState.MFA_CHOOSE_CHALLENGE)}
      >
        {t('login:mfa.setup.activateMfa')}
      </Button>
      <Button
        color="tonal"
        disabled={isRunning}
        onPress={() => setSessionState(AppSessionState.CONNECTED)}
      >
        {t('login:mfa.setup.remindMeLater')}
      </Button>
      <Button variant="text" color="primary" loading={isRunning} onPress={neverAgain}>
        {t('login:mfa.setup.neverAgain')}
      </Button>
      <Text size={12} color={theme.colors.grey[700]} style={styles.note}>
        {t('login:mfa.setup.info')}
      </Text>
    </SignInScreen>
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'center' } });
