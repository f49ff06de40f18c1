import { useLayoutEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';

interface Props {
  navigationOptions: StackNavigationOptions;
}

/** Sets the options of the screen that it stands in. */
export function NavigationOptions({ navigationOptions }: Props) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(navigationOptions), [navigation, navigationOptions]);
  return null;
}
