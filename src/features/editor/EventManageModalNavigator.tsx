import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';
import { EventManageScreen } from './EventManageScreen';

const Stack = createNativeStackNavigator<EventManageParams>();

/** The form of a shift, and above it what its fields open. */
export default function EventManageModalNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.EventManage>) {
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={EventManageModalRoute.Manage}
          component={EventManageScreen}
          initialParams={'eventId' in params ? params : undefined}
          options={{
            title: '',
            headerLeft: ({ tintColor }) => (
              <HeaderBackButton tintColor={tintColor} onPress={navigation.goBack} />
            ),
          }}
        />
      </Stack.Navigator>
    </>
  );
}
