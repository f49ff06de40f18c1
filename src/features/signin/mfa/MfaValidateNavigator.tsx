import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { whiteHeader } from '../whiteHeader';
import { AuthMfaValidateView } from './AuthMfaValidateView';

const Stack = createNativeStackNavigator();

/** Its one screen has a header whose way back ends the session. */
export default function MfaValidateNavigator() {
  const { t } = useTranslation();
  const { logout } = useSessionActions();
  const { run: leave, isRunning: isLeaving } = useWrite({ write: () => logout() });
  return (
    <>
      <Stack.Navigator screenOptions={whiteHeader(t('login:mfa.verifyCode.backToLogin'), leave)}>
        <Stack.Screen name="AuthMfaValidateView" component={AuthMfaValidateView} />
      </Stack.Navigator>
      {isLeaving && <LoadingOverlay />}
    </>
  );
}
