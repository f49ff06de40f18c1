import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppContext, AppSessionState, useAppContext } from '@/session/AppContext';
import { storage } from '@/startup/storage';
import type { DeepLink } from '@/platform/DeepLink';
import { openOutside } from '@/platform/openOutside';
import { useDeeplinks } from './useDeeplinks';

let press: (link: DeepLink) => void;
jest.mock('@/platform/deepLinks', () => ({
  onDeepLink: (listener: typeof press) => {
    press = listener;
    return () => undefined;
  },
}));
jest.mock('@/platform/openOutside', () => ({ openOutside: jest.fn() }));
jest.mock('@/startup/storage', () => ({ storage: { getString: jest.fn() } }));

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const mounted = jest.fn();
const Screen = () => null;
function Chat() {
  useEffect(() => mounted(), []);
  return null;
}

function Tabs({ hasChat }: { hasChat: boolean }) {
  return (
    <Tab.Navigator>
      <Tab.Screen name="Dashboard" component={Screen} />
      <Tab.Screen name="Schedule" component={Screen} />
      {hasChat && <Tab.Screen name="Chat" component={Chat} />}
    </Tab.Navigator>
  );
}

function Company({ hasChat }: { hasChat: boolean }) {
  const { followLink } = useDeeplinks(navigation);
  return (
    <NavigationContainer
      key={useAppContext().sessionState}
      ref={navigation}
      onReady={followLink}
      onStateChange={followLink}
    >
      <Stack.Navigator>
        <Stack.Screen name="Main">{() => <Tabs hasChat={hasChat} />}</Stack.Screen>
        <Stack.Screen name="EventDetailModal" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const app = (sessionState: AppSessionState, hasChat = false) => (
  <AppContext value={{ sessionState, setSessionState: jest.fn(), setBigDataError: jest.fn() }}>
    <Company hasChat={hasChat} />
  </AppContext>
);

const { CONNECTED, NOT_AUTHENTICATED } = AppSessionState;
const shift = { destination: 'EVENT_DETAIL', objectId: 'e', groupId: 'bakery' };
const follow = (link: DeepLink) => act(async () => press(link));
const screens = () => navigation.getRootState()?.routes.map(({ name }) => name);
const openTab = () => {
  const { routes = [], index = 0 } = navigation.getRootState()?.routes[0]?.state ?? {};
  return routes[index]?.name;
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(storage.getString).mockReturnValue('bakery');
});

it('opens a shift above the first tab, and keeps the chat', async () => {
  render(app(CONNECTED, true));
  act(() => navigation.navigate('Chat'));
  await follow(shift);
  expect(screens()).toEqual(['Main', 'EventDetailModal']);
  expect(openTab()).toBe('Dashboard');
  act(() => navigation.goBack());
  act(() => navigation.navigate('Chat'));
  expect(mounted).toHaveBeenCalledTimes(1);
});

it.each([{ groupId: 'hotel' }, { groupId: undefined }])(
  'ignores a link of %j while another company is open',
  async (other) => {
    render(app(CONNECTED));
    await follow({ ...shift, ...other });
    expect(screens()).toEqual(['Main']);
  },
);

it('opens a link once its company is open', async () => {
  const { rerender } = render(app(NOT_AUTHENTICATED));
  await follow(shift);
  expect(screens()).toEqual(['Main']);
  await act(async () => rerender(app(CONNECTED)));
  expect(screens()).toEqual(['Main', 'EventDetailModal']);
});

it('opens the chat as soon as the company has one', async () => {
  const { rerender } = render(app(CONNECTED));
  await follow({ destination: 'CHAT', groupId: 'bakery' });
  expect(openTab()).toBe('Dashboard');
  await act(async () => rerender(app(CONNECTED, true)));
  expect(openTab()).toBe('Chat');
});

it('opens only web addresses outside the app', async () => {
  render(app(CONNECTED));
  for (const external_url of ['javascript:alert(1)', 'tel:911', 'https://x.org'])
    await follow({ external_url });
  expect(jest.mocked(openOutside).mock.calls).toEqual([['https://x.org']]);
});
