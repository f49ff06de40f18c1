/*
 * Runs useCloseScreen inside real stack and tab navigators and compares the routes before and
 * after. A test describes the routes as text, which `open` turns into navigation state; each
 * mounted Screen then files its closing functions in `closings`, where the test picks them up by
 * route name. After calling them, `shown` writes the state back as text for the comparison. The
 * order matters: functions fetched before another `open` belong to the earlier screens.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { StayingOpen } from './form/StayingOpen';
import { useCloseScreen } from './useCloseScreen';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();

type Closing = { screen: () => void; stack: () => void; leave: () => void };
/**
 * Outlives the screens and is not emptied between tests, so a name is up to date only if the
 * latest `open` mounted it. Two routes of one name would overwrite each other.
 */
const closings: Record<string, Closing> = {};

function Screen({ route: { name } }: { route: { name: string } }) {
  const screen = useCloseScreen();
  const stack = useCloseScreen('stack');
  const leave = useCloseScreen('screen', true);
  // Without dependencies this runs after each render, so the entry holds the functions of the
  // latest one.
  useEffect(() => {
    closings[name] = { screen, stack, leave };
  });
  return name === 'Sending' && <StayingOpen />;
}
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Screen} />
    <Tab.Screen name="Settings" component={Screen} />
  </Tab.Navigator>
);
const Modal = () => (
  <Stack.Navigator>
    <Stack.Screen name="Form" component={Screen} />
    <Stack.Screen name="Choice" component={Screen} />
    <Stack.Screen name="Map" component={Screen} />
    <Stack.Screen name="Sending" component={Screen} />
  </Stack.Navigator>
);

type Place = { name: string; state?: { routes: Place[] } };
/**
 * Calls itself for nested routes: Modal with Form and Choice inside becomes "Modal(Form Choice)",
 * and a route without state is just its name.
 */
const write = ({ name, state }: Place): string =>
  state ? `${name}(${state.routes.map(write).join(' ')})` : name;

/** Opens "Tabs Modal(Form Choice)". */
const open = (screens: string) =>
  act(() =>
    navigation.resetRoot({
      routes: screens.split(/ (?![^(]*\))/).map((text) => {
        // The blanks within brackets are still there: "Modal(Form Choice)" splits into Modal,
        // Form, Choice and an empty text after the bracket, which the filter drops.
        const [name = '', ...inner] = text.split(/[( )]/).filter(Boolean);
        // Without a state the nested navigator sets up its own, which is how a plain "Tabs" comes
        // to have both tabs.
        return {
          name,
          state: inner.length ? { routes: inner.map((one) => ({ name: one })) } : undefined,
        };
      }),
    }),
  );
const shown = () =>
  navigation
    .getRootState()
    ?.routes.map((route) => write(route as Place))
    .join(' ');

beforeEach(() => {
  render(
    <NavigationContainer ref={navigation} onUnhandledAction={() => undefined}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={Tabs} />
        <Stack.Screen name="Modal" component={Modal} />
        <Stack.Screen name="Shift" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

const tabs = 'Tabs(Home Settings)';

// The last row asks from the second tab: its navigator is no stack, so nothing closes.
it.each<[before: string, name: string, what: keyof Closing, after: string]>([
  ['Tabs Modal(Form Choice)', 'Choice', 'screen', `${tabs} Modal(Form)`],
  ['Tabs Modal(Form Choice Map)', 'Choice', 'screen', `${tabs} Modal(Form Map)`],
  ['Tabs Modal(Form Choice)', 'Form', 'screen', tabs],
  ['Tabs Modal(Form) Shift', 'Form', 'screen', `${tabs} Shift`],
  ['Tabs Modal(Form Choice) Shift', 'Choice', 'stack', `${tabs} Shift`],
  ['Tabs Shift Modal(Form)', 'Shift', 'screen', `${tabs} Modal(Form)`],
  ['Tabs(Settings)', 'Settings', 'screen', tabs],
])('in %s, %s closes its %s and leaves %s, however often it asks', (...row) => {
  const [before, name, what, after] = row;
  open(before);
  const close = closings[name]?.[what];
  // Each call has its own `act`, so the second one asks when the screen is already gone.
  act(() => close?.());
  act(() => close?.());
  expect(shown()).toBe(after);
});

it.each(['screen', 'stack'] as const)('closes nothing once its %s is gone', (what) => {
  open('Tabs Modal(Form Choice)');
  // Taken before the same routes are opened again: those get new keys, so the old functions no
  // longer find their own.
  const close = [closings.Form?.[what], closings.Choice?.[what]];
  open('Tabs Modal(Form Choice)');
  for (const one of close) act(() => one?.());
  expect(shown()).toBe(`${tabs} Modal(Form Choice)`);
});

it('goes back from no form that is being sent, but closes it when it is done', () => {
  open('Tabs Modal(Form Sending)');
  const { leave, screen } = closings.Sending ?? {};
  act(() => navigation.goBack());
  // `leave` sends its pop without the DONE mark, so it is held up just like `goBack`; `screen`
  // sends the mark and gets through.
  act(() => leave?.());
  expect(shown()).toBe(`${tabs} Modal(Form Sending)`);
  act(() => screen?.());
  expect(shown()).toBe(`${tabs} Modal(Form)`);
});

it('keeps nobody in a form who waits for an answer in vain', () => {
  // Must come before `open`, so that timers started on mount are fake ones.
  jest.useFakeTimers();
  open('Tabs Modal(Form Sending)');
  act(() => jest.advanceTimersByTime(10_000));
  act(() => navigation.goBack());
  expect(shown()).toBe(`${tabs} Modal(Form)`);
  jest.useRealTimers();
});
