import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '@/model/organisation/Group';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { eventsService, mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { DialogsContext } from '@/http/DialogsContext';
import { eventQuery } from './eventQuery';
import { useEvent } from './useEvent';

const listKey = keyOf(eventEndpoints.getByStats);
const answer = (note: string) =>
  mapWholeEvents(
    deserialize(GetEventResponse, {
      events: [{ _id: 'other' }, { _id: 'shift', memberId: 'ana', note }],
      members: [{ _id: 'ana', fName: 'Ana', lName: 'Roy' }],
    }),
  );
const whole = { events: answer('whole').slice(1) };

const get = jest.spyOn(eventsService, 'get');
const seen = jest.spyOn(eventsService, 'seen').mockResolvedValue(undefined);
const currentGroup = deserialize(Group, { _id: 'g' });
const alert = jest.fn();
const onError = jest.fn();

notifyManager.setScheduler(queueMicrotask);

const wrapper = ({ children }: PropsWithChildren) => (
  <SessionContext value={{ currentGroup }}>
    <DialogsContext value={{ alert, confirm: alert, prompt: alert }}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </DialogsContext>
  </SessionContext>
);
const open = () => renderHook(() => useEvent({ eventId: 'shift', onError }), { wrapper }).result;

beforeEach(() => jest.clearAllMocks());
afterEach(() => queryClient.clear());

it('shows what the latest list knows until the shift itself comes', async () => {
  queryClient.setQueryData([...listKey, 'old'], answer('old'), { updatedAt: 1 });
  queryClient.setQueryData([...listKey, 'new'], answer('listed'), { updatedAt: 2 });
  let send: (events: typeof whole) => void = () => undefined;
  get.mockReturnValueOnce(new Promise((resolve) => (send = resolve)));
  const shift = open();
  expect(shift.current).toMatchObject({ isLoadingEvent: true, event: { note: 'listed' } });
  expect(shift.current.event?.member?.fullName).toBe('Ana Roy');
  expect(seen).not.toHaveBeenCalled();

  await act(async () => send(whole));
  expect(shift.current).toMatchObject({ isLoadingEvent: false, event: { note: 'whole' } });
  expect(seen).toHaveBeenCalledWith(['shift']);
});

it('is asked for and reported as seen once, also when another screen about it opens', async () => {
  get.mockResolvedValueOnce(whole);
  const detail = open();
  await waitFor(() => expect(detail.current.event?.note).toBe('whole'));
  expect(open().current.event?.note).toBe('whole');
  expect(get).toHaveBeenCalledTimes(1);
  expect(seen).toHaveBeenCalledTimes(1);
});

const lost = new HttpError('');
const gone = new HttpError('', 404, { message: 'Deleted' });

it.each([
  ['it cannot be had', undefined, lost, true],
  ['a list knows of it', 'listed', lost, false],
  ['a list still knows of it, but it is gone', 'listed', gone, true],
  ['it cannot be had anew', 'loaded', lost, false],
  ['it is deleted meanwhile', 'loaded', gone, true],
])('when %s', async (_, known, failure, closes) => {
  if (known === 'listed') queryClient.setQueryData(listKey, answer('listed'));
  if (known === 'loaded')
    queryClient.setQueryData(eventQuery('shift').queryKey, whole, { updatedAt: 1 });
  get.mockRejectedValueOnce(failure);
  const shift = open();
  await waitFor(() => expect(shift.current.error).toBe(failure));
  expect(!!shift.current.event).toBe(!!known);
  expect(alert).toHaveBeenCalledTimes(closes ? 1 : 0);
  expect(onError).toHaveBeenCalledTimes(closes ? 1 : 0);
});

it('comes by itself once the connection is back, as long as a list knows of it', async () => {
  jest.useFakeTimers();
  queryClient.setQueryData(listKey, answer('listed'));
  get.mockRejectedValueOnce(lost).mockResolvedValueOnce(whole);
  const shift = open();
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(shift.current).toMatchObject({ error: null, event: { note: 'whole' } });
  jest.useRealTimers();
});
