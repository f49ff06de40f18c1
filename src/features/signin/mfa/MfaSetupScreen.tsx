import { Image, StyleSheet } from 'react-native';
import { useAuthApi } from '@/core/api/AuthApi';
import { AppSessionState, useAppContext } from '@/core/session/AppContext';
import { useWrite } from '@/core/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { SignInScreen } from '../SignInScreen';

/** Proposes a second factor to somebody who has none. */
export default function MfaSetupScreen() {
  const { t } = useTranslation();
  const { ignoreMfa } = useAuthApi();
  const { setSessionState } = useAppContext();
  const goOn = () => setSessionState(AppSessionState.CONNECTED);
  // Nobody has to wait in front of the app because of a failure here.
  const { run: neverAgain, isRunning } = useWrite({ write: () => ignoreMfa(true).finally(goOn) });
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
      <Button color="tonal" disabled={isRunning} onPress={goOn}>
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
