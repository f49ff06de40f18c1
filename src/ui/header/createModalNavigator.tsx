/*
 * Builds a component that holds a stack of one screen with a close button, and hands the params of
 * the outer route on to that screen as its initial ones.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import { createModalStack } from './createModalStack';
import { closeButton } from './HeaderBackButton';

/** For a screen that stands alone above the tabs, under a bar from which it is closed. */
export function createModalNavigator<
  Params extends ParamListBase,
  Name extends keyof Params & string,
>(
  name: Name,
  component: ComponentType<ScreenProps<Params, Name>>,
  title?: TextKey,
  bar?: Parameters<typeof createModalStack>[0],
) {
  // Made once for each call, so call the function outside of components: a stack made during a
  // render would be a new component type each time, and React would mount its screen afresh.
  const Stack = createModalStack<Params>(bar);
  return function ModalNavigator({ route: { params } }: { route: { params?: Params[Name] } }) {
    const { t } = useTranslation();
    // Without a title the key is left out, and the empty title from the bar's style stays.
    return (
      <Stack.Navigator>
        <Stack.Screen
          name={name}
          component={component}
          initialParams={params}
          options={{ ...(title && { title: t(title) }), headerLeft: closeButton() }}
        />
      </Stack.Navigator>
    );
  };
}
