/*
 * Lets a query answer null to a component that reads a field of it, then presses Reload and
 * expects the second answer. The text outside the boundary must still be there at the end.
 */
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { queryClient } from '@/http/queryClient';
import { startI18n } from '@/i18n/i18n';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/platform/crashReports', () => ({ reportCrash: jest.fn() }));
// The client is the app's shared one, so its cache would outlive the test.
afterEach(() => queryClient.clear());

it('survives an answer that a screen cannot draw, and asks again', async () => {
  await startI18n('en');
  // React logs errors that a boundary catches; this keeps them out of the output.
  jest.spyOn(console, 'error').mockImplementation();
  const ask = jest.fn().mockResolvedValueOnce(null).mockResolvedValue({ name: 'Bakery' });
  const Company = () => {
    const { data } = useQuery<{ name: string }>({ queryKey: ['company'], queryFn: ask });
    // Null passes this check, so data.name throws while rendering, as the test needs.
    return data !== undefined && <Text>{data.name}</Text>;
  };
  render(
    <QueryClientProvider client={queryClient}>
      <Text>Tabs</Text>
      <ErrorBoundary>
        <Company />
      </ErrorBoundary>
    </QueryClientProvider>,
  );
  fireEvent.press(await screen.findByText('Reload'));
  expect(await screen.findByText('Bakery')).toBeTruthy();
  expect(screen.getByText('Tabs')).toBeTruthy();
});
