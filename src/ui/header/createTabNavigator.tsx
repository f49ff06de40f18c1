/*
 * Builds a component for a tab that holds a stack of one screen, with the dark bar and a
 * translated title.
 */
import { type ParamListBase, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import { useHeaderBarStyle } from './useHeaderBarStyle';

/** For a tab of one screen, under a dark bar with its title. */
export function createTabNavigator<
  Params extends ParamListBase,
  Name extends keyof Params & string,
>(name: Name, component: ComponentType<ScreenProps<Params, Name>>, title: TextKey) {
  // Outside the component, so that each render uses the same stack and the screen keeps its state.
  const Stack = createNativeStackNavigator<Params>();
  return function TabNavigator() {
    const { t } = useTranslation();
    const { headerBarStyle } = useHeaderBarStyle();
    // A tab can stay mounted after it is left. Only the focused one sets the status bar, so that
    // it does not override what the screen in front has chosen.
    return (
      <>
        {useIsFocused() && <StatusBar style="light" />}
        <Stack.Navigator screenOptions={headerBarStyle}>
          <Stack.Screen name={name} component={component} options={{ title: t(title) }} />
        </Stack.Navigator>
      </>
    );
  };
}
