/*
 * Mounts a real stack of two screens with the app's dark bar and walks through it by presses, to
 * see when the bar offers a way back and whether that button leaves the screen.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startI18n } from '@/i18n/i18n';
import { NavigationOptions } from './NavigationOptions';
import { useHeaderBarStyle } from './useHeaderBarStyle';

type Routes = { First: undefined; Second: undefined };
const Stack = createNativeStackNavigator<Routes>();

function First() {
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  return (
    <Text role="button" onPress={() => navigation.push('Second')}>
      Open
    </Text>
  );
}
/**
 * Shows nothing of its own, so finding 'Details' proves that the options have reached the header.
 */
const Second = () => <NavigationOptions navigationOptions={{ title: 'Details' }} />;

function Navigator() {
  const { headerBarStyle } = useHeaderBarStyle();
  // Without an animation the checks right after a press need not wait for a transition to end.
  return (
    <Stack.Navigator screenOptions={{ ...headerBarStyle, animation: 'none' }}>
      <Stack.Screen name="First" component={First} />
      <Stack.Screen name="Second" component={Second} />
    </Stack.Navigator>
  );
}

// The button is found by its translated label, so the English texts must be there before the first
// render.
beforeAll(() => startI18n('en'));

it('goes back from every screen but the first', () => {
  render(
    <NavigationContainer>
      <Navigator />
    </NavigationContainer>,
  );
  // On the first screen canGoBack is false, and headerLeft returns undefined instead of a button.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  fireEvent.press(screen.getByText('Open'));
  expect(screen.getByText('Details')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.queryByText('Details')).toBeNull();
});
