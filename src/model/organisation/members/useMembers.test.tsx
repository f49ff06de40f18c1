/*
 * Runs the real hooks, cache and HTTP client against a faked transport, so that a test covers the
 * whole way from the request to the joined member. The wrapper supplies the contexts that the
 * hooks read. Since the cache is the app's own `queryClient`, it has to be emptied after each
 * test.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { ApiContext, HttpClientContext } from '@/http/ApiContext';
import { deserialize } from '@/http/deserialize';
import { HttpClient } from '@/http/HttpClient';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '../Group';
import { useMembers, useMutateMembers } from './useMembers';

const httpClient = new HttpClient();
/**
 * Faked at the lowest step, so the address and body asserted below are those that the client
 * really built.
 */
const request = jest.spyOn(httpClient.transport, 'request');
/**
 * Its id ends up in the address, as /v1/groups/g/members/get.
 */
const currentGroup = deserialize(Group, { _id: 'g' });

// Else the cache tells its news after act() has ended.
notifyManager.setScheduler(queueMicrotask);

const wrapper = ({ children }: PropsWithChildren) => (
  <ApiContext value={{ apiUrl: 'https://api', basicToken: '' }}>
    <HttpClientContext value={{ httpClient }}>
      <SessionContext value={{ currentGroup }}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </SessionContext>
    </HttpClientContext>
  </ApiContext>
);

// Forgets answers and calls alike, so that `toHaveBeenCalledTimes` counts from zero in each test.
beforeEach(() => request.mockReset());
afterEach(() => queryClient.clear());

it('joins the members of a list and asks for it again when it is refreshed', async () => {
  request.mockResolvedValue({
    data: [{ _id: 'm', fName: 'Ana', lName: 'Roy', teamIds: ['t'] }],
    total: 7,
    included: { teams: [{ _id: 't', names: { en: 'Bar' } }] },
  });
  const { result } = renderHook(
    () => ({ list: useMembers(undefined, { withRelations: true }), ...useMutateMembers() }),
    { wrapper },
  );
  // Before the answer the list is empty and not undefined, so screens can draw it at once.
  expect(result.current.list).toMatchObject({ members: [], total: 0, isLoading: true });

  await waitFor(() => expect(result.current.list.total).toBe(7));
  expect(result.current.list.members[0]?.fullName).toBe('Ana Roy');
  expect(result.current.list.members[0]?.teams[0]?.getLocalizedName('en')).toBe('Bar');
  expect(request).toHaveBeenCalledWith(
    expect.objectContaining({
      url: '/v1/groups/g/members/get',
      data: { take: 1000, skip: 0, includeRelationships: true },
    }),
  );

  // `refresh` comes from the other hook and knows nothing of this list's request; the second call
  // shows that the shared key reached it.
  await act(() => result.current.refresh());
  expect(request).toHaveBeenCalledTimes(2);
});

it('tells every failed refresh and keeps the members', async () => {
  const onError = jest.fn();
  request.mockResolvedValueOnce({ data: [{ _id: 'm' }], total: 1 });
  const { result } = renderHook(() => useMembers(undefined, { onError }), { wrapper });
  await waitFor(() => expect(result.current.total).toBe(1));

  // Two failures in a row, as the second must be told as well, although the query is in the failed
  // state already.
  for (const failures of [1, 2]) {
    request.mockRejectedValueOnce(new HttpError('Gone', 404, {}));
    await act(() => result.current.reload());
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(failures));
  }
  // The member of the first answer outlives both failures.
  expect(result.current.members).toHaveLength(1);
});
