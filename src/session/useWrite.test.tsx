import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { queryClient } from '@/http/queryClient';
import { useWrite } from './useWrite';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

it.each([
  ['once for two quick presses', false, 1],
  ['not from a screen that was left meanwhile', true, 0],
])('goes on %s', async (_, isLeft, times) => {
  const onDone = jest.fn();
  let answer = () => {};
  const write = () => new Promise<void>((resolve) => (answer = resolve));
  const { result, unmount } = renderHook(() => useWrite({ write, onDone }), { wrapper });
  act(() => {
    void result.current.run();
    void result.current.run();
  });
  if (isLeft) unmount();
  await act(async () => answer());
  expect(onDone).toHaveBeenCalledTimes(times);
});
