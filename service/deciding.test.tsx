import { act, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { useDecideAvailability } from '@/features/availability/approval/useDecideAvailability';
import { readExpense, useChangeExpense } from '@/features/expenses/useSaveExpense';
import { useRenewal } from '@/features/home/renewal/useEventExpire';
import { useDecideLeave, useDeleteLeave } from '@/features/leave/detail/useDecideLeave';
import { aboutShift, decideOnShift } from '@/features/shifts/events/decideOnShift';
import { eventQuery } from '@/features/shifts/events/eventQuery';
import { swapService } from '@/features/swaps/propose/swapService';
import { usePostSwap } from '@/features/swaps/propose/usePostSwap';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { Client } from '@/http/Client';
import { deserialize } from '@/http/deserialize';
import { HttpError } from '@/http/HttpError';
import { queryClient } from '@/http/queryClient';
import { clearTokens } from '@/http/tokenStore';
import { useRead } from '@/http/useRead';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { Expense } from '@/model/scheduling/expense/Expense';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { decide } from '@/ui/form/decide';
import { availabilitiesOf } from './data/availabilities';
import { memberIdOf } from './data/bakery';
import { expensesOf } from './data/expenses';
import { leaveOf } from './data/leave';
import { shiftsOf } from './data/shifts/shifts';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { bakeryIn, openHook } from './openHook';

const mockShowError = jest.fn();
jest.mock('@/http/useShowError', () => ({ useShowError: () => mockShowError }));

afterEach(() => queryClient.clear());

// Otherwise whoever acts on a shift of a list would hear that others have changed it.
it.each(['olivia', 'marcus', 'liam'])(
  'lists tell %s as much of a shift as it says itself',
  async (who) => {
    openHook(() => {}, new World(), who);
    const now = DateTime.local();
    const period = [now.minus({ weeks: 2 }), now.plus({ weeks: 2 })] as const;
    const listed = await eventsService.getAll(...period, { includeDrafts: true });
    const loaded = await Promise.all(
      listed.map(async ({ _id }) =>
        (await eventsService.get(_id, true)).events.map((event) => aboutShift(event)),
      ),
    );
    expect(listed.length).toBeGreaterThan(20);
    expect(listed.map((event) => [aboutShift(event)])).toEqual(loaded);
  },
);

it('whoever sees less of a shift in a list decides on no more than that', async () => {
  openHook(() => {}, new World(), 'olivia');
  const now = DateTime.local();
  const events = await eventsService.getAll(now, now.plus({ weeks: 2 }), { includeDrafts: true });
  const listed = found(events.find(({ needsApproval }) => needsApproval));
  const [shift] = (await eventsService.get(listed._id, true)).events;
  Object.assign(listed, { approvalState: undefined, subLocationId: undefined });
  expect(aboutShift(found(shift), listed)).toEqual(aboutShift(listed));
});

const done = () => {};

/** A shift of Liam's, and the exchange that he asks for. */
async function openSwap(world: World) {
  const record = found(
    shiftsOf(bakeryIn(world)).find(
      ({ memberId, startsAt, request, isCancelled }) =>
        memberId === memberIdOf('liam') && startsAt > world.now() && !request && !isCancelled,
    ),
  );
  const [shown] = (await eventsService.get(record._id, true)).events;
  const offered = await swapService.getEventsToSwap(record._id, { q: '' });
  const asked = { reason: 'Concert', withEventIds: offered.slice(0, 1).map(({ _id }) => _id) };
  return { record, shown: found(shown), asked };
}

type Asking<Decision> = {
  ask: (decision: Decision) => void;
  dialog: { visible: boolean; confirmAction: (note: string) => Promise<void> };
};
type Button = {
  use: () => unknown;
  /** Opens the question that `press` confirms. */
  ask?: (current: () => never) => void;
  press: (current: () => never) => unknown;
  /** Others make something else of the record. */
  change: () => void;
};

/** Asks once, and then says yes at each press. */
const answer = <Decision,>(decision: Decision) => ({
  ask(current: () => Asking<Decision>) {
    if (!current().dialog.visible) current().ask(decision);
  },
  press: (current: () => Asking<Decision>) => current().dialog.confirmAction('ill'),
});

async function leave(world: World) {
  const record = found(leaveOf(bakeryIn(world)).requests[0]);
  const shown = await leaveRequestsService.get(record._id);
  return { shown, change: () => Object.assign(record, { hoursToWithdraw: 1 }) };
}

const decideLeave = (decision: `${LeaveRequestApprobation}`) => async (world: World) => {
  const { shown, change } = await leave(world);
  const use = () =>
    useDecideLeave({
      leaveRequest: shown,
      mayDecide: true,
      loadChoices: async () => [],
      isDue: false,
      setIsDue: async () => {},
      onDone: done,
    });
  return { use, ...answer(decision), change };
};

const decideAvailability = (decision: 'approve' | 'refuse' | 'delete') => async (world: World) => {
  const { weekly } = availabilitiesOf(bakeryIn(world));
  const record = found(weekly.find(({ approval }) => approval?.status === 'needs_approval'));
  const shown = deserialize(WeekDayAvailabilityWithRelations, structuredClone(record));
  return {
    use: () => useDecideAvailability(shown, () => true, done),
    ...answer(decision),
    change: () => Object.assign(record, { preferredMaxHoursPerWeek: 1 }),
  };
};

type Row = [what: string, who: string, open: (world: World) => Promise<Button>];

/** What can be decided on, and by whom. */
const buttons: Row[] = [
  ['a leave is approved', 'olivia', decideLeave('APPROVED')],
  ['a leave is declined', 'olivia', decideLeave('DECLINED')],
  [
    'a leave is taken back',
    'liam',
    async (world) => {
      const { shown, change } = await leave(world);
      return {
        use: () => useDeleteLeave(shown, done),
        press: (current: () => ReturnType<typeof useDeleteLeave>) => current().run(),
        change,
      };
    },
  ],
  ['an availability is approved', 'olivia', decideAvailability('approve')],
  ['an availability is refused', 'olivia', decideAvailability('refuse')],
  ['an availability is deleted', 'olivia', decideAvailability('delete')],
  [
    'an expense is taken back',
    'liam',
    async (world) => {
      const record = found(expensesOf(bakeryIn(world)).expenses[0]);
      const types = [{ _id: record.typeId, names: null }];
      const seen = readExpense(deserialize(Expense, structuredClone(record)), types);
      return {
        use: () => useChangeExpense(record._id, types, done, done),
        press: (current: () => ReturnType<typeof useChangeExpense>) => current().remove(seen),
        change: () => Object.assign(record, { amount: 1 }),
      };
    },
  ],
  [
    'a swap is asked for',
    'liam',
    async (world) => {
      const { record, shown, asked } = await openSwap(world);
      return {
        use: () => usePostSwap(shown, done),
        press: (current: () => ReturnType<typeof usePostSwap>) => current().postSwap(asked),
        change: () => Object.assign(record, { endsAt: record.endsAt + 1 }),
      };
    },
  ],
  ...(['renewEventExpire', 'renewAllEventExpire'] as const).map((name): Row => [
    `a series goes on by ${name}`,
    'olivia',
    async (world) => {
      const now = DateTime.fromMillis(world.now());
      const period = { fromDate: +now, toDate: +now.plus({ weeks: 1 }) };
      const events = await eventsService.getExpire(period);
      const [event] = events.map((one) => found(one));
      const { code, rrule } = found(event);
      const series = shiftsOf(bakeryIn(world)).filter((shift) => shift.code === code);
      return {
        use: () => useRenewal(done),
        press: (current: () => ReturnType<typeof useRenewal>) =>
          name === 'renewEventExpire'
            ? current()[name](found(event), found(event).startsAtDateTime.plus({ weeks: 3 }))
            : current()[name](events),
        change() {
          for (const shift of series) shift.rrule = rrule?.replace(/UNTIL=\d{4}/, 'UNTIL=2099');
        },
      };
    },
  ]),
];

describe.each(buttons)('%s', (_, who, open) => {
  const start = async () => {
    const world = new World();
    openHook(done, world, who).unmount();
    const { use, ask, press, change } = await open(world);
    const { result, line } = openHook(use, world, who);
    const send = jest.mocked(Client.prototype.send);
    send.mockClear();
    return {
      change,
      async press(is: typeof line.is = 'up') {
        line.is = is;
        act(() => ask?.(() => result.current as never));
        await act(async () => {
          await press(() => result.current as never);
        });
      },
      sent: () =>
        send.mock.calls
          .map(([{ method, path }]) => `${method} ${path}`)
          .filter((request) => !/^GET|\/(get|seen)$/.test(request)),
    };
  };

  it('once, though the first press was not answered', async () => {
    const { press, sent } = await start();
    await press('unheard');
    await press();
    expect(sent()).toHaveLength(1);
  });

  it('not before somebody has seen what others have made of it', async () => {
    const { press, change, sent } = await start();
    change();
    mockShowError.mockClear();
    await press();
    expect(sent()).toEqual([]);
    expect(mockShowError).toHaveBeenCalledWith(expect.any(ChangedByOthersError));
    // Where the screen still says the same, the service only tells it in two ways.
    await press();
    expect(sent()).toHaveLength(1);
  });
});

it('a leave is not approved with a note that nobody reads, after a colleague', async () => {
  const world = new World();
  openHook(done, world, 'olivia').unmount();
  const { use } = await decideLeave('APPROVED')(world);
  const { result } = openHook(use, world, 'olivia');
  Object.assign(found(leaveOf(bakeryIn(world)).requests[0]), {
    approbation: LeaveRequestApprobation.APPROVED,
    approvalUpdatedByMemberId: 'lafleur-andres',
  });
  mockShowError.mockClear();
  act(() => result.current.ask(LeaveRequestApprobation.APPROVED));
  await act(() => result.current.dialog.confirmAction('Bring the keys'));
  expect(mockShowError).toHaveBeenCalledWith(expect.any(ChangedByOthersError));
});

it.each([
  ['cannot ask', new HttpError(''), 0],
  ['is refused an answer', new HttpError('', 403, { message: 'No' }), 1],
])('while the screen %s, a second press sends this often: %#', async (_, failure, count) => {
  const queryFn = () => Promise.reject(failure);
  openHook(() => useRead({ queryKey: ['shown'], queryFn }), new World());
  await waitFor(() => expect(queryClient.getQueryState(['shown'])?.fetchFailureCount).toBe(1));
  const send = jest.fn(async () => {});
  const leaveRequest = { _id: 'leave', hours: 5 };
  const press = () =>
    decide({
      shown: leaveRequest,
      load: async () => ({ ...leaveRequest, hours: 120 }),
      read: ({ hours }) => hours,
      isDone: () => false,
      send,
    });
  await expect(press()).rejects.toThrow(ChangedByOthersError);
  void queryClient.invalidateQueries();
  await press().catch(done);
  expect(send).toHaveBeenCalledTimes(count);
});

it('leaves out what waited for an earlier action until somebody else had signed in', async () => {
  const world = new World();
  openHook(done, world, 'olivia').unmount();
  const event = (await openSwap(world)).shown;
  let end = done;
  const decide = (send: () => Promise<void>) =>
    decideOnShift({ event, isDone: () => false, send }, String).catch(done);
  const first = decide(() => new Promise((resolve) => (end = resolve)));
  await waitFor(() => expect(end).not.toBe(done));
  const second = jest.fn();
  const later = decide(second);
  await clearTokens().catch(done);
  end();
  await Promise.all([first, later]);
  expect(second).not.toHaveBeenCalled();
});

it('ends no series that a colleague has just let go on for ever', async () => {
  const world = new World();
  openHook(done, world, 'olivia').unmount();
  const now = DateTime.fromMillis(world.now());
  const events = await eventsService.getExpire({ fromDate: +now, toDate: +now.plus({ weeks: 1 }) });
  const event = found(events[0]);
  const { result } = openHook(() => useRenewal(done), world, 'olivia');
  for (const shift of shiftsOf(bakeryIn(world)).filter(({ code }) => code === event.code))
    shift.rrule = shift.rrule?.replace(/;UNTIL=\w+/, '');
  const renew = jest.spyOn(eventsService, 'renewExpire');
  await act(() => result.current.renewEventExpire(event, now.plus({ weeks: 3 })));
  expect(renew).not.toHaveBeenCalled();
});

it('asks for a swap of what others have just moved at the next press, though its screen has not heard yet', async () => {
  const world = new World();
  openHook(done, world).unmount();
  const { record, shown, asked } = await openSwap(world);
  const { result } = openHook(() => usePostSwap(shown, done), world);
  record.endsAt += 1;
  for (const isSent of [false, true]) {
    await act(() => result.current.postSwap(asked));
    expect(!!record.request).toBe(isSent);
  }
});

it('asks for a swap though an answer never comes that was on its way, as after another network', async () => {
  const world = new World();
  openHook(done, world).unmount();
  const { record, shown, asked } = await openSwap(world);
  const { queryKey } = eventQuery(record._id);
  void queryClient.fetchQuery({ queryKey, queryFn: () => new Promise(() => {}) }).catch(done);
  const { result } = openHook(() => usePostSwap(shown, done), world);
  await act(() => result.current.postSwap(asked));
  expect(record.request).toBeDefined();
});
