import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { addBackStep } from '@/platform/backButton';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { whiteHeader } from './whiteHeader';

const Stack = createNativeStackNavigator();

interface Props {
  name: string;
  component: ComponentType;
}

/** A step between the login and the company: the way back, also the device's, ends the session. */
export function LeavableStep(screen: Props) {
  const { t } = useTranslation();
  const { logout } = useSessionActions();
  const { run: leave, isRunning: isLeaving } = useWrite({ mayRepeat: true, write: () => logout() });
  const goBack = useEffectEvent(() => void leave());
  useEffect(() => addBackStep(() => goBack()), []);
  return (
    <>
      <Stack.Navigator screenOptions={whiteHeader(t('login:mfa.verifyCode.backToLogin'), leave)}>
        <Stack.Screen {...screen} />
      </Stack.Navigator>
      {isLeaving && <LoadingOverlay />}
    </>
  );
}
