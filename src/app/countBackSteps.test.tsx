import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { countBackSteps } from './countBackSteps';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const Screen = () => null;

const Chat = () => (
  <Stack.Navigator>
    <Stack.Screen name="Rooms" component={Screen} />
    <Stack.Screen name="Room" component={Screen} />
  </Stack.Navigator>
);
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Dashboard" component={Screen} />
    <Tab.Screen name="Schedule" component={Screen} />
    <Tab.Screen name="Chat" component={Chat} />
  </Tab.Navigator>
);

const room = { name: 'Chat', state: { routes: [{ name: 'Rooms' }, { name: 'Room' }] } };
const shift = { name: 'Shift', state: { routes: [{ name: 'Detail' }, { name: 'Tasks' }] } };

it.each([
  ['the first screen', [{ name: 'Main' }], 0],
  ['another tab', [{ name: 'Main', state: { routes: [{ name: 'Schedule' }] } }], 1],
  ['a room', [{ name: 'Main', state: { routes: [room] } }], 2],
  ['a screen without a navigator', [{ name: 'Main', state: { routes: [room] } }, shift], 3],
])('counts as many steps from %s as can be taken', (_, routes, expected) => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Tabs} />
        <Stack.Screen name="Shift" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.resetRoot({ routes }));
  const counted = countBackSteps(navigation.getRootState());
  let taken = 0;
  for (; navigation.canGoBack(); taken++) act(() => navigation.goBack());
  expect([counted, taken]).toEqual([expected, expected]);
});
