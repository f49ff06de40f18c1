import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppNetworkingProvider } from '@/http/AppNetworkingProvider';
import { httpClient } from '@/http/httpClients';
import { queryClient } from '@/http/queryClient';
import { AppConfigProvider, useAppConfigContext } from '@/startup/AppConfigContext';
import { DEFAULT_CONFIG } from '@/startup/config';
import DeviceInfoScreen from './DeviceInfoScreen';

const mockLogout = jest.fn();
jest.mock('@/session/useSessionActions', () => ({
  useSessionActions: () => ({ logout: mockLogout }),
}));
jest.mock('@/platform/position', () => ({
  readPositionAccess: async () => ({ isGranted: true, accuracy: 'Coarse' }),
}));

const ChatAddress = () => <Text>{useAppConfigContext().apiChatUrl}</Text>;

afterEach(() => queryClient.clear());

it('logs out of the test service before it goes over to production', async () => {
  DEFAULT_CONFIG.prodApiUrl = 'https://production';
  DEFAULT_CONFIG.prodApiChatUrl = 'https://chat.production';
  const { defaults } = httpClient.transport;
  const addresses = [defaults.baseURL];
  mockLogout.mockImplementation(async () => addresses.push(defaults.baseURL));
  render(
    <AppConfigProvider>
      <AppNetworkingProvider>
        <NavigationContainer>
          <DeviceInfoScreen />
          <ChatAddress />
        </NavigationContainer>
      </AppNetworkingProvider>
    </AppConfigProvider>,
  );
  expect(await screen.findByText('Coarse')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByText('Switch environnement')));
  expect([...addresses, defaults.baseURL]).toEqual([
    DEFAULT_CONFIG.apiUrl,
    DEFAULT_CONFIG.apiUrl,
    'https://production',
  ]);
  expect(screen.getByText('https://chat.production')).toBeTruthy();
  expect(screen.queryByText('Switch environnement')).toBeNull();
});
