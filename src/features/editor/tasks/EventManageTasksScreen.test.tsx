import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { httpClient } from '@/http/httpClients';
import { queryClient } from '@/http/queryClient';
import { startI18n } from '@/i18n/i18n';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { EventManageTasksScreen } from './EventManageTasksScreen';

const { Manage, Tasks } = EventManageModalRoute;
const Stack = createNativeStackNavigator<EventManageParams>();
const navigation = createNavigationContainerRef<ParamListBase>();

jest.mock('@/http/tokenStore', () => ({
  ...jest.requireActual('@/http/tokenStore'),
  currentGroupId: async () => 'g',
}));

const tasks = ['Count the milk', 'Rinse the machine', 'Warm the milk'].map((en) => ({
  _id: en,
  names: { en },
}));
const request = jest
  .spyOn(httpClient.transport, 'request')
  .mockImplementation(async ({ params }) => {
    const found = tasks.filter(({ _id }) => _id.includes((params as { q: string }).q));
    return { tasks: found, total: found.length };
  });

// A busy machine takes its time between a letter and the list that follows it.
beforeAll(() => configure({ asyncUtilTimeout: 10_000 }));
beforeAll(() => startI18n('en'));
afterEach(() => queryClient.clear());

it('hands over the ticked tasks that the search shows, once the check mark is pressed', async () => {
  const onSelectedTasksChange = jest.fn();
  const params = { selectedTaskIds: ['Rinse the machine'], onSelectedTasksChange };
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name={Manage}>{() => null}</Stack.Screen>
          <Stack.Screen name={Tasks}>
            {(props) => <EventManageTasksScreen {...props} route={{ ...props.route, params }} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  act(() => navigation.navigate(Tasks));
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Warm the milk' }));
  expect(screen.getByRole('checkbox', { name: 'Rinse the machine' })).toBeChecked();

  fireEvent.changeText(screen.getByRole('searchbox'), 'sugar');
  await screen.findByText('No tasks defined');
  expect(screen.getByRole('button', { name: 'Select' })).toBeDisabled();
  fireEvent.changeText(screen.getByRole('searchbox'), 'milk');
  expect(await screen.findByRole('checkbox', { name: 'Warm the milk' })).toBeChecked();
  expect(request.mock.lastCall?.[0].params).toEqual({ q: 'milk', skip: 0, take: 50 });

  fireEvent.press(screen.getByRole('button', { name: 'Select' }));
  expect(onSelectedTasksChange).toHaveBeenCalledWith([expect.objectContaining(tasks[2])]);
  expect(navigation.getCurrentRoute()?.name).toBe(Manage);
});
