/*
 * Gives the event list a native stack of its own, and with it a header in the shared bar style.
 * The parameters of the outer route are handed on unchanged as the initial parameters of the
 * single inner screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { type DashboardEventListParams, DashboardEventListNavigatorRoute } from '@/routes/home';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { DashboardEventListScreen } from './DashboardEventListScreen';

/**
 * Made once, outside the component: a navigator created during rendering would be a new component
 * each time and lose its state.
 */
const Stack = createNativeStackNavigator<DashboardEventListParams>();

export default function DashboardEventListNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.DashboardEventList>) {
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenOptions={headerBarStyle}>
        <Stack.Screen
          name={DashboardEventListNavigatorRoute.List}
          component={DashboardEventListScreen}
          initialParams={params}
          options={{
            // `goBack` belongs to the outer navigator, so the button leaves this whole stack.
            headerLeft: ({ tintColor }) => (
              <HeaderBackButton tintColor={tintColor} onPress={navigation.goBack} />
            ),
          }}
        />
      </Stack.Navigator>
    </>
  );
}
