import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { EventClockingWithPremiums } from '@/model/scheduling/clocking/EventClocking';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { minutesToMs } from '@/model/time/units';
import { clockingService } from '../clockingService';
import { useAdjustment } from './useAdjustment';

jest.mock('../clockingService', () => ({ clockingService: { normalize: jest.fn() } }));

notifyManager.setScheduler(queueMicrotask);
afterEach(() => queryClient.clear());

const startsAt = Date.parse('2025-06-10T12:00:00Z');
const shift = (clocking: object, premiums?: object[]) =>
  deserialize(ScheduleEvent, {
    premiums,
    _id: 'bar',
    startsAt,
    endsAt: startsAt + minutesToMs(8 * 60),
    clocking,
  });

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

it('keeps a corrected arrival, and follows whoever takes a break and leaves meanwhile', async () => {
  jest.mocked(clockingService.normalize).mockImplementation(async (_id, hours) =>
    deserialize(EventClockingWithPremiums, {
      in: { at: hours.startsAt },
      out: { at: hours.endsAt },
      breakDurationInM: hours.breakPeriodInM,
    }),
  );
  const arrival = { in: { at: startsAt } };
  const { result, rerender } = renderHook(useAdjustment, { wrapper, initialProps: shift(arrival) });
  await waitFor(() => expect(result.current.preview.data).toBeDefined());
  const inAt = result.current.hours.inAt.minus({ minutes: 10 });
  act(() => result.current.change({ inAt }));

  const out = { at: startsAt + minutesToMs(7 * 60) };
  rerender(shift({ ...arrival, out, breakDurationInM: 30 }));
  await waitFor(() => expect(result.current.preview.data?.breakDurationInM).toBe(30));
  const { hours } = result.current;
  expect([hours.inAt.toMillis(), hours.outAt?.toMillis()]).toEqual([inAt.toMillis(), out.at]);
});

it('corrects one of two premiums without an id, while the other goes by the new hours', async () => {
  jest.mocked(clockingService.normalize).mockImplementation(async (_id, { premiums, ...hours }) => {
    const paidAmount = ((hours.endsAt ?? 0) - (hours.startsAt ?? 0)) / minutesToMs(60);
    return deserialize(EventClockingWithPremiums, {
      in: { at: hours.startsAt },
      out: { at: hours.endsAt },
      premiums: premiums ?? [{ paidAmount }, { paidAmount }],
    });
  });
  const initialProps = shift(
    { in: { at: startsAt }, out: { at: startsAt + minutesToMs(8 * 60) } },
    [{ paidAmount: 30 }, { paidAmount: 40 }],
  );
  const { result } = renderHook(useAdjustment, { wrapper, initialProps });
  const paid = () => result.current.preview.data?.premiums?.map(({ paidAmount }) => paidAmount);
  await waitFor(() => expect(paid()).toEqual([30, 40]));
  act(() => result.current.changePremium('[null,null,null]', 12));
  await waitFor(() => expect(paid()).toEqual([12, 40]));
  act(() => result.current.change({ outAt: result.current.hours.outAt?.minus({ hours: 2 }) }));
  act(() => result.current.changePremium('[null,null,null] 1', 50));
  await waitFor(() => expect(paid()).toEqual([6, 50]));
});

it('has the punches and what was set for them again, once another arrival is set back', async () => {
  jest.mocked(clockingService.normalize).mockImplementation(async (_id, { premiums, ...hours }) =>
    deserialize(EventClockingWithPremiums, {
      in: { at: hours.startsAt },
      out: { at: hours.endsAt },
      premiums: premiums ?? [{ paidAmount: 20 }],
    }),
  );
  const punches = { in: { at: startsAt + 17_000 }, out: { at: startsAt + minutesToMs(60) } };
  const initialProps = shift(punches, [{ paidAmount: 33 }]);
  const { result } = renderHook(useAdjustment, { wrapper, initialProps });
  const paid = () => result.current.preview.data?.premiums?.[0]?.paidAmount;
  await waitFor(() => expect(paid()).toBe(33));
  const { hours } = result.current;
  const minute = hours.inAt.startOf('minute');
  act(() => result.current.change({ inAt: minute.plus({ minutes: 5 }) }));
  await waitFor(() => expect(paid()).toBe(20));
  act(() => result.current.change({ inAt: minute }));
  await waitFor(() => expect(paid()).toBe(33));
  expect(result.current.hours).toEqual(hours);
});
