/*
 * Makes a native stack and swaps its Navigator for one that adds the chosen bar, the shared screen
 * layout and a fitting status bar; the rest of the stack is passed on untouched. The styles come
 * from a hook, which is why they are looked up inside the component and not when the stack is
 * made.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import type { ComponentProps } from 'react';
import { screenLayout } from '../screenLayout';
import { useHeaderBarStyle } from './useHeaderBarStyle';

/** A stack above the tabs. A clear bar leaves the title to the screen. */
export function createModalStack<Params extends ParamListBase>(
  bar: 'dark' | 'white' | 'clear' = 'dark',
) {
  const { Navigator, ...stack } = createNativeStackNavigator<Params>();
  type Props = Pick<
    ComponentProps<typeof Navigator>,
    'children' | 'initialRouteName' | 'screenOptions'
  >;
  function ModalStack({ screenOptions, ...props }: Props) {
    const { headerBarStyle, headerBarStyleWhite, headerBarStyleClear } = useHeaderBarStyle();
    const bars = { dark: headerBarStyle, white: headerBarStyleWhite, clear: headerBarStyleClear };
    // The caller's options are spread after the bar's and so win one by one. They may also be a
    // function of the screen, which has to be called first: spreading a function would add
    // nothing.
    return (
      <>
        <StatusBar style={bar === 'dark' ? 'light' : 'dark'} />
        <Navigator
          {...props}
          screenLayout={screenLayout}
          screenOptions={(screen) => ({
            ...bars[bar],
            ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
          })}
        />
      </>
    );
  }
  return { ...stack, Navigator: ModalStack };
}
