/*
 * Runs the hook with a real `HttpClient` whose transport is mocked, so that keys, cache and the
 * treatment of empty answers are tested together. The mock refuses the location "closed", gives an
 * address for "bar" and an empty text for the rest.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ApiContext, HttpClientContext } from '@/http/ApiContext';
import { HttpClient } from '@/http/HttpClient';
import { queryClient } from '@/http/queryClient';
import { SessionContext } from '@/model/account/SessionContext';
import type { Group } from '../Group';
import { useLocationsLogos } from './useLocationsLogos';

// React Query announces its results in a microtask here, not by its usual timer.
notifyManager.setScheduler(queueMicrotask);
// The client is shared by the module, so answers left in its cache would reach a later test.
afterEach(() => queryClient.clear());

it('asks for each logo once, and shows those that it can get', async () => {
  const httpClient = new HttpClient();
  const request = jest.spyOn(httpClient.transport, 'request').mockImplementation(async (config) => {
    if (config.url?.includes('/closed/')) throw new Error('Refused');
    return config.url?.includes('/bar/') ? 'https://pictures/bar' : '';
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApiContext value={{ apiUrl: 'https://api', basicToken: '' }}>
      <HttpClientContext value={{ httpClient }}>
        <SessionContext value={{ currentGroup: { _id: 'g' } as Group }}>
          <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
        </SessionContext>
      </HttpClientContext>
    </ApiContext>
  );
  const { result, rerender } = renderHook(useLocationsLogos, {
    wrapper,
    initialProps: ['bar', 'closed'],
  });
  const bar = 'https://pictures/bar';
  // "closed" is absent, not null: a refused request leaves no data, and null is kept for an answer
  // without a logo.
  await waitFor(() => expect(result.current.locationsLogos).toEqual({ bar }));
  rerender(['bar', 'office']);
  await waitFor(() => expect(result.current.locationsLogos).toEqual({ bar, office: null }));
  rerender(['office', 'bar']);
  // There is no waiting here, because both answers are already in the cache.
  expect(result.current.locationsLogos).toEqual({ bar, office: null });
  // One request each for "bar", "closed" and "office"; neither keeping "bar" nor the new order
  // adds another.
  expect(request).toHaveBeenCalledTimes(3);
});
