import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { DialogsContext } from '@/http/DialogsContext';
import type { Reachability } from '@/platform/reachability';
import { useReachabilityAlert } from './useReachabilityAlert';

let report: (state: Reachability) => void;
jest.mock('@/platform/reachability', () => ({
  onReachabilityChange: (listener: typeof report) => {
    report = listener;
    return () => undefined;
  },
}));

const online = { isConnected: true, isInternetReachable: true };
const withoutService = { isConnected: true, isInternetReachable: false };
const offline = { isConnected: false, isInternetReachable: false };
/** What the system says first when the network comes back. */
const returning = { isConnected: false, isInternetReachable: null };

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

it.each([
  ['each time the network goes', [online, offline, returning, online, offline], 2],
  ['not for a start without one', [offline, returning, online], 0],
  ['not for a network that leads nowhere', [online, withoutService], 0],
])('alerts %s', (_, states, times) => {
  renderHook(() => useReachabilityAlert(), { wrapper });
  for (const state of states) act(() => report(state));
  expect(alert).toHaveBeenCalledTimes(times);
});

it('takes the alert back when the network does', () => {
  renderHook(() => useReachabilityAlert(), { wrapper });
  for (const state of [online, offline, returning]) act(() => report(state));
  expect(close).not.toHaveBeenCalled();
  act(() => report(online));
  expect(close).toHaveBeenCalledTimes(1);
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
  act(() => report(offline));
  expect(failing).toHaveBeenCalledTimes(1);
  await act(async () => report(online));
  expect(failing).toHaveBeenCalledTimes(2);
  expect(known).toHaveBeenCalledTimes(1);
});
