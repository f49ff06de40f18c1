import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import { closeWith } from './HeaderBackButton';
import { useHeaderBarStyle } from './useHeaderBarStyle';

interface Props<Params> {
  navigation: { goBack: () => void };
  route: { params?: Params };
}

/** For a screen that stands alone above the tabs, under a bar from which it is closed. */
export function createModalNavigator<
  Params extends ParamListBase,
  Name extends keyof Params & string,
>(
  name: Name,
  component: ComponentType<ScreenProps<Params, Name>>,
  title?: TextKey,
  /** A clear bar leaves the title to the screen. */
  bar: 'dark' | 'white' | 'clear' = 'dark',
) {
  const Stack = createNativeStackNavigator<Params>();
  return function ModalNavigator({ navigation, route: { params } }: Props<Params[Name]>) {
    const { t } = useTranslation();
    const { headerBarStyle, headerBarStyleWhite, headerBarStyleClear } = useHeaderBarStyle();
    const bars = { dark: headerBarStyle, white: headerBarStyleWhite, clear: headerBarStyleClear };
    return (
      <>
        <StatusBar style={bar === 'dark' ? 'light' : 'dark'} />
        <Stack.Navigator screenOptions={bars[bar]}>
          <Stack.Screen
            name={name}
            component={component}
            initialParams={params}
            options={{
              ...(title && { title: t(title) }),
              headerLeft: closeWith(navigation.goBack),
            }}
          />
        </Stack.Navigator>
      </>
    );
  };
}
