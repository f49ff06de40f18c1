import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { DialogsContext } from '@/http/DialogsContext';
import { useReachabilityAlert } from './useReachabilityAlert';

let report: (isConnected: boolean | null) => void;
jest.mock('@/platform/reachability', () => ({
  onReachabilityChange: (listener: typeof report) => {
    report = listener;
    return () => undefined;
  },
}));
AppState.currentState = 'active';

const close = jest.fn();
const alert = jest.fn(() => close);
const dialogs = { alert, confirm: jest.fn(), prompt: jest.fn() };
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <DialogsContext value={dialogs}>{children}</DialogsContext>
  </QueryClientProvider>
);
beforeEach(() => jest.clearAllMocks());
afterEach(() => queryClient.clear());

/** What the phone reports, and the seconds in between. */
it.each([
  ['each time the network goes', [true, false, 5, false, true, false, 5], 2],
  ['not for a start without one', [false, 5, false, true], 0],
  ['not before a phone that wakes up has found its network', [true, false, 4, true, 5], 0],
])('alerts %s', (_, reports, times) => {
  jest.useFakeTimers();
  renderHook(() => useReachabilityAlert(), { wrapper });
  for (const one of reports)
    act(() => (typeof one === 'number' ? jest.advanceTimersByTime(one * 1000) : report(one)));
  expect(alert).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});

it('takes the alert back when the network does', () => {
  jest.useFakeTimers();
  renderHook(() => useReachabilityAlert(), { wrapper });
  for (const isConnected of [true, false, false]) act(() => report(isConnected));
  act(() => jest.advanceTimersByTime(5000));
  expect(close).not.toHaveBeenCalled();
  act(() => report(true));
  expect(close).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('asks at once for what failed when the network is back, and for nothing else', async () => {
  const failing = jest.fn(async () => 'rows').mockRejectedValueOnce(new HttpError(''));
  const known = jest.fn(async () => 'names');
  const useAll = () => {
    useReachabilityAlert();
    useRead({ queryKey: ['known'], queryFn: known });
    return useRead({ queryKey: ['failing'], queryFn: failing });
  };
  const { result } = renderHook(useAll, { wrapper });
  await waitFor(() => expect(result.current.error).toBeTruthy());
  act(() => report(false));
  expect(failing).toHaveBeenCalledTimes(1);
  await act(async () => report(true));
  expect(failing).toHaveBeenCalledTimes(2);
  expect(known).toHaveBeenCalledTimes(1);
});
