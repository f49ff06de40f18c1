import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { HttpError } from './HttpError';
import { queryClient } from './queryClient';
import { useRead } from './useRead';
import { useWrite } from './useWrite';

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
  const { result, unmount } = renderHook(() => useWrite({ write, onDone }), { wrapper });
  act(() => {
    void result.current.run();
    void result.current.run();
  });
  if (isLeft) unmount();
  await act(async () => answer());
  expect(write).toHaveBeenCalledTimes(1);
  expect(onDone).toHaveBeenCalledTimes(times);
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
      save: useWrite({ write: async () => {}, invalidates: [['shifts']] }),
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

describe('a write that may have counted', () => {
  const lost = new HttpError('');

  it.each([
    ['no answer came', lost],
    ['a gateway said that it failed', new HttpError('Bad gateway', 502, {})],
  ])('has its queries asked anew when %s, and counts when it is found to', async (_, failure) => {
    const invalidate = jest.spyOn(queryClient, 'invalidateQueries');
    const write = jest.fn().mockRejectedValue(failure);
    const findAnswer = jest.fn(async (_time: string) => 'the shift');
    const onDone = jest.fn();
    const { result } = renderHook(
      () => useWrite({ write, invalidates: [['shifts']], findAnswer, onDone }),
      { wrapper },
    );
    await act(() => result.current.run('at six'));
    expect(invalidate).toHaveBeenCalledWith({ queryKey: ['shifts'] });
    expect(findAnswer).not.toHaveBeenCalled();

    await act(() => result.current.run('at six'));
    expect(write).toHaveBeenCalledTimes(1);
    expect(onDone).toHaveBeenCalledWith('the shift', 'at six');
  });

  it('is sent again when nothing came of it', async () => {
    const write = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue('the shift');
    const { result } = renderHook(() => useWrite({ write, findAnswer: async () => undefined }), {
      wrapper,
    });
    await act(() => result.current.run());
    await act(() => result.current.run());
    expect(write).toHaveBeenCalledTimes(2);
  });
});
