import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { type NotificationsParams, NotificationsScreenRoute } from '@/routes/home';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { NotificationsListScreen } from './NotificationsListScreen';

const Stack = createNativeStackNavigator<NotificationsParams>();

/** The tab of the notifications. */
export default function NotificationsStack() {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      {useIsFocused() && <StatusBar style="light" />}
      <Stack.Navigator screenOptions={headerBarStyle}>
        <Stack.Screen
          name={NotificationsScreenRoute.List}
          component={NotificationsListScreen}
          options={{ title: t('notifications:title') }}
        />
      </Stack.Navigator>
    </>
  );
}
