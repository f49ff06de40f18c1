import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { eventQuery } from '@/features/shifts/events/eventQuery';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { eventsService, mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { useSwapRequest } from './useSwapRequest';

const answer = (shift: object) => ({
  events: mapWholeEvents(deserialize(GetEventResponse, { events: [{ _id: 'shift', ...shift }] })),
});

const dispatch = jest.fn();
const navigation = { dispatch, addListener: jest.fn(), isFocused: () => true };

const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext
    value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}
  >
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </NavigationContext>
);

it('asks anew about a shift that was read a moment before somebody wanted to swap it', async () => {
  jest.spyOn(eventsService, 'seen').mockResolvedValue(undefined);
  const get = jest.spyOn(eventsService, 'get');
  get.mockResolvedValue(answer({ request: { type: EventRequestType.Swap } }));
  queryClient.setQueryData(eventQuery('shift').queryKey, answer({}), { updatedAt: Date.now() - 1 });
  const { result } = renderHook(() => useSwapRequest('shift', () => true), { wrapper });
  await waitFor(() => expect(result.current.event?.request?.isSwap).toBe(true));
  expect(dispatch).not.toHaveBeenCalled();
  queryClient.clear();
});
