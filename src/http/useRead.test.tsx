import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { HttpError } from './HttpError';
import { queryClient } from './queryClient';
import { useFailure } from './useFailure';
import { joinPages, useRead, useReadPages } from './useRead';

/** A screen that can be covered and uncovered. */
function createScreen() {
  const listeners = new Set<[name: string, run: () => void]>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (name: string, run: () => void) => {
      const listener: [string, () => void] = [name, run];
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  const set = (value: boolean) =>
    act(async () => {
      isFocused = value;
      for (const [name, run] of listeners) if (name === (value ? 'focus' : 'blur')) run();
    });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <NavigationContext value={navigation}>{children}</NavigationContext>
    </QueryClientProvider>
  );
  return { wrapper, cover: () => set(false), uncover: () => set(true) };
}

afterEach(() => queryClient.clear());

const failure = new HttpError('Out of order', 500);

it('says why nothing comes from the first failure on, and asks at once when told to', async () => {
  const queryFn = jest.fn(async () => 'rows').mockRejectedValueOnce(failure);
  const { result } = renderHook(() => useRead({ queryKey: ['rows'], queryFn }), createScreen());
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.error).toBe(failure));
  expect(result.current.isLoading).toBe(false);

  await act(() => result.current.refresh());
  await waitFor(() => expect(result.current).toMatchObject({ data: 'rows', error: null }));
  expect(queryFn).toHaveBeenCalledTimes(2);
});

it.each([
  ['alerts nobody while it tries again', new HttpError('Out of order', 500), 0],
  ['alerts once when it gives up', new HttpError('Gone', 404, {}), 1],
])('%s', async (_, error, alerts) => {
  const onFailure = jest.fn();
  const useAlerted = () => {
    const read = useRead({ queryKey: ['rows'], queryFn: () => Promise.reject(error) });
    useFailure(read, onFailure);
    return read;
  };
  const { result } = renderHook(useAlerted, createScreen());
  await waitFor(() => expect(result.current.error).toBe(error));
  expect(onFailure).toHaveBeenCalledTimes(alerts);
});

it('ends a refresh that fails, and keeps what it had', async () => {
  const queryFn = jest.fn(async () => 'rows');
  const { result } = renderHook(() => useRead({ queryKey: ['rows'], queryFn }), createScreen());
  await waitFor(() => expect(result.current.data).toBe('rows'));
  queryFn.mockRejectedValue(failure);
  await act(() => result.current.refresh());
  await waitFor(() => expect(result.current.error).toBe(failure));
  expect(result.current.data).toBe('rows');
});

it('tries by itself until the connection is back, where a refusal would be final', async () => {
  jest.useFakeTimers();
  const queryFn = jest.fn(async () => 'old');
  const options = { queryKey: ['rows'], queryFn, retry: false };
  const { result } = renderHook(() => useRead(options), createScreen());
  await waitFor(() => expect(result.current.data).toBe('old'));
  queryFn.mockResolvedValue('new').mockRejectedValueOnce(new HttpError('', 502, {}));
  await act(() => result.current.refresh());
  expect(result.current.data).toBe('old');
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(result.current).toMatchObject({ data: 'new', error: null });

  queryFn.mockRejectedValue(new HttpError('No', 403, {}));
  await act(() => result.current.refresh());
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(queryFn).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});

it.each([
  ['also what lies beneath another one', false, 2],
  ['but not what only matters in front', true, 1],
])('asks anew on each return to the screen, %s', async (_, whileFocused, whileCovered) => {
  const queryFn = jest.fn(async () => 'rows');
  const screen = createScreen();
  const { result } = renderHook(
    () => useRead({ queryKey: ['rows'], queryFn, whileFocused }),
    screen,
  );
  await waitFor(() => expect(result.current.data).toBe('rows'));
  await screen.cover();
  await act(() => queryClient.invalidateQueries());
  expect(queryFn).toHaveBeenCalledTimes(whileCovered);
  await screen.uncover();
  expect(queryFn).toHaveBeenCalledTimes(whileCovered + 1);
});

it('tries at once on a return, whatever failed meanwhile', async () => {
  const queryFn = jest.fn(async () => 'rows').mockRejectedValueOnce(failure);
  const screen = createScreen();
  const options = { queryKey: ['rows'], queryFn, whileFocused: true, retryDelay: 2000 };
  const { result } = renderHook(() => useRead(options), screen);
  await waitFor(() => expect(result.current.error).toBe(failure));
  await screen.cover();
  await screen.uncover();
  await waitFor(() => expect(result.current.data).toBe('rows'));
});

it.each([
  ['goes on once for whoever reaches the end while the pages are asked anew', false, 3],
  ['asks no further after a logout', true, 2],
])('%s', async (_, isLeft, times) => {
  const answers: (() => void)[] = [];
  const queryFn = jest.fn(
    ({ pageParam }: { pageParam: number }) =>
      new Promise<number>((resolve) => answers.push(() => resolve(pageParam))),
  );
  const { result } = renderHook(
    () =>
      useReadPages({
        queryKey: ['rows'],
        queryFn,
        initialPageParam: 0,
        getNextPageParam: (page) => page + 1,
      }),
    createScreen(),
  );
  const answer = async (count: number) => {
    await waitFor(() => expect(queryFn).toHaveBeenCalledTimes(count));
    answers.at(-1)?.();
  };
  await answer(1);
  await waitFor(() => expect(result.current.data).toEqual([0]));
  void result.current.refresh();
  await waitFor(() => expect(result.current.isLoadingMore).toBe(true));
  // Some lists tell it with each movement, some only once.
  result.current.loadMore();
  result.current.loadMore();
  if (isLeft) queryClient.clear();
  for (let count = 2; count <= times; count++) await answer(count);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(queryFn).toHaveBeenCalledTimes(times);
});

it('lists a row once that others have pushed on to the next page, as it is by now', () => {
  const [first, pushed, latest, last] = [{ _id: '1' }, { _id: '2' }, { _id: '2' }, { _id: '3' }];
  const rows = joinPages([
    [first, pushed],
    [latest, last],
  ]);
  expect(rows).toEqual([first, latest, last]);
  expect(rows?.[1]).toBe(latest);
});
