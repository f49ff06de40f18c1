import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { HttpError } from './HttpError';
import { queryClient } from './queryClient';
import { clearTokens } from './tokenStore';
import { useRead } from './useRead';
import { endOfWrites, useWrite } from './useWrite';

const mockShowError = jest.fn();
jest.mock('./useShowError', () => ({ useShowError: () => mockShowError }));

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterEach(() => queryClient.clear());

it.each([
  ['once for two quick presses', false, 1],
  ['not from a screen that was left meanwhile', true, 0],
])('goes on %s', async (_, isLeft, times) => {
  const onDone = jest.fn();
  let answer = () => {};
  const write = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const { result, unmount } = renderHook(() => useWrite({ mayRepeat: true, write, onDone }), {
    wrapper,
  });
  act(() => {
    void result.current.run();
    void result.current.run();
  });
  if (isLeft) unmount();
  await act(async () => answer());
  expect(write).toHaveBeenCalledTimes(1);
  expect(onDone).toHaveBeenCalledTimes(times);
});

it.each([
  ['tells why the service has ended their session', new HttpError('', 401, {}), 1],
  ['after a logout, keeps from whoever comes next that a line was lost', undefined, 0],
])('%s', async (_, refusal, times) => {
  mockShowError.mockClear();
  let fail = (_error: HttpError) => {};
  const write = () => new Promise<void>((_resolve, reject) => (fail = reject));
  const { result, unmount } = renderHook(() => useWrite({ mayRepeat: true, write }), { wrapper });
  act(() => void result.current.run());
  await clearTokens(refusal).catch(() => {});
  unmount();
  await act(async () => fail(new HttpError('')));
  expect(mockShowError.mock.calls).toEqual(Array(times).fill([refusal]));
});

it('tells of a failure for which a library gives no reason', async () => {
  mockShowError.mockClear();
  const write = () => Promise.reject(null);
  const { result } = renderHook(() => useWrite({ mayRepeat: true, write }), { wrapper });
  await act(() => result.current.run());
  expect(mockShowError).toHaveBeenCalledTimes(1);
});

it('has a list asked anew, once, whose answer was on its way while two things were saved', async () => {
  const answers: ((rows: string) => void)[] = [];
  const list = {
    queryKey: ['shifts'],
    queryFn: () => new Promise<string>((resolve) => answers.push(resolve)),
    staleTime: Infinity,
  };
  const { result } = renderHook(
    () => ({
      list: useRead(list),
      save: useWrite({ mayRepeat: true, write: async () => {}, invalidates: [['shifts']] }),
    }),
    { wrapper },
  );
  await act(() => result.current.save.run());
  await act(() => result.current.save.run());
  await act(async () => answers.shift()?.('before'));
  await waitFor(() => expect(answers).toHaveLength(1));
  await act(async () => answers.shift()?.('after'));
  await waitFor(() => expect(result.current.list.data).toBe('after'));
});

it('has what it may have changed asked anew after a failure, and what a success would leave of it', async () => {
  const invalidate = jest.spyOn(queryClient, 'invalidateQueries');
  const write = jest.fn().mockRejectedValueOnce(new HttpError('')).mockResolvedValue('done');
  const onDone = jest.fn();
  const [lists, record] = [['shifts'], ['shift', 'e']];
  const { result } = renderHook(
    () =>
      useWrite({
        mayRepeat: true,
        write,
        invalidates: [lists],
        invalidatesOnFailure: [record, lists],
        onDone,
      }),
    { wrapper },
  );
  const asked = () => invalidate.mock.calls.map(([filters]) => filters?.queryKey);
  await act(() => result.current.run('at six'));
  expect(asked()).toEqual([record, lists]);
  expect(onDone).not.toHaveBeenCalled();
  await act(() => result.current.run('at six'));
  expect(asked()).toEqual([record, lists, lists]);
  expect(onDone).toHaveBeenCalledWith('done', 'at six');
});

it('lets what comes next wait for all that was started before, but not for itself', async () => {
  let answer = () => {};
  const write = () => new Promise<void>((resolve) => (answer = resolve));
  const steps: string[] = [];
  const { result } = renderHook(
    () => ({
      save: useWrite({ mayRepeat: true, write, onDone: () => steps.push('saved') }),
      leave: useWrite({ mayRepeat: true, write: endOfWrites, onDone: () => steps.push('left') }),
    }),
    { wrapper },
  );
  await act(async () => {
    void result.current.save.run();
    void result.current.leave.run();
  });
  expect(steps).toEqual([]);
  await act(async () => answer());
  expect(steps).toEqual(['saved', 'left']);
});
