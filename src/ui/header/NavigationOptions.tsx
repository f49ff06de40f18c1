import { useLayoutEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

interface Props {
  navigationOptions: NativeStackNavigationOptions;
}

/** Sets the options of the screen that it stands in. */
export function NavigationOptions({ navigationOptions }: Props) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(navigationOptions), [navigation, navigationOptions]);
  return null;
}
