/*
 * Puts three answers to the person: go on to the choice of a channel, move to CONNECTED for now,
 * or decline through ignoreMfa. The first two only set the session state and are disabled while
 * the third is being written, so that neither can move the session on in the middle of it.
 */
import { AppSessionState, useAppContext } from '@/session/AppContext';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { SignInScreen } from '../SignInScreen';
import { SmallPrint } from '../SmallPrint';
import { MfaPicture } from './MfaPicture';

/** Proposes a second factor to somebody who has none. */
export default function MfaSetupScreen() {
  const { t } = useTranslation();
  const { ignoreMfa } = useSessionActions();
  const { setSessionState } = useAppContext();
  // There is no onDone: unlike the other two answers, this one sets no session state here.
  const { run: neverAgain, isRunning } = useWrite({ mayRepeat: true, write: ignoreMfa });
  return (
    <SignInScreen
      picture={<MfaPicture of="lock" />}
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
      <SmallPrint>{t('login:mfa.setup.info')}</SmallPrint>
    </SignInScreen>
  );
}
