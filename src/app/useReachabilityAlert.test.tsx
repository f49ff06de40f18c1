import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { DialogsContext } from '@/session/DialogsContext';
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

it.each([
  ['each time the network goes', [online, offline, returning, online, offline], 2],
  ['not for a start without one', [offline, returning, online], 0],
  ['not for a network that leads nowhere', [online, withoutService], 0],
])('alerts %s', (_, states, times) => {
  const alert = jest.fn();
  const dialogs = { alert, confirm: jest.fn(), prompt: jest.fn() };
  const wrapper = ({ children }: PropsWithChildren) => (
    <DialogsContext value={dialogs}>{children}</DialogsContext>
  );
  renderHook(() => useReachabilityAlert(), { wrapper });
  for (const state of states) act(() => report(state));
  expect(alert).toHaveBeenCalledTimes(times);
});
