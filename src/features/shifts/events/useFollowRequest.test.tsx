import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { eventQuery } from './eventQuery';
import { useFollowRequest } from './useFollowRequest';

it.each<[string, object, boolean, number, typeof AppState.currentState?]>([
  ['one that asks for members', { request: {} }, true, 3],
  ['one that nobody knows of yet', { request: {}, isDraft: true }, true, 1],
  ['one that asks for nothing', {}, true, 1],
  ['one below another screen', { request: {} }, false, 1],
  ['one in an app that nobody looks at', { request: {} }, true, 1, 'background'],
])('within two minutes a shift is read as often as it needs: %s', async (...row) => {
  const [, shift, isFocused, times, appState = 'active'] = row;
  jest.useFakeTimers();
  AppState.currentState = appState;
  const read = jest.fn(async () => shift);
  const navigation = {
    isFocused: () => isFocused,
    addListener: () => () => undefined,
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </NavigationContext>
  );
  const event = deserialize(ScheduleEvent, { _id: 'e', ...shift });
  const { unmount } = renderHook(
    () => {
      useRead({ queryKey: eventQuery('e').queryKey, queryFn: read });
      useFollowRequest(event);
    },
    { wrapper },
  );
  await act(() => jest.advanceTimersByTimeAsync(125_000));
  expect(read).toHaveBeenCalledTimes(times);
  unmount();
  queryClient.clear();
  jest.useRealTimers();
});
