import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { whiteHeader } from './whiteHeader';

const Stack = createNativeStackNavigator();

interface Props {
  name: string;
  component: ComponentType;
}

/** A step between the login and the company: its header has a way back, which ends the session. */
export function LeavableStep(screen: Props) {
  const { t } = useTranslation();
  const { logout } = useSessionActions();
  const { run: leave, isRunning: isLeaving } = useWrite({ write: () => logout() });
  return (
    <>
      <Stack.Navigator screenOptions={whiteHeader(t('login:mfa.verifyCode.backToLogin'), leave)}>
        <Stack.Screen {...screen} />
      </Stack.Navigator>
      {isLeaving && <LoadingOverlay />}
    </>
  );
}
