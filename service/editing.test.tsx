import { act, waitFor } from '@testing-library/react-native';
import { Duration } from 'luxon';
import { useChangeEvent } from '@/features/editor/save/useChangeEvent';
import { useCreateEvents } from '@/features/editor/save/useCreateEvents';
import { useEventForm } from '@/features/editor/useEventForm';
import { useEventFormStart } from '@/features/editor/useEventFormStart';
import { getCreateRequest } from '@/features/editor/values/eventFormRequests';
import type { EventManageFormValues } from '@/features/editor/values/EventManageFormValues';
import type { Warning } from '@/features/shifts/commands/findWarning';
import { Client } from '@/http/Client';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { Member } from '@/model/organisation/Member';
import { eventActionEndpoints } from '@/model/scheduling/event/endpoints';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import { createFormStore } from '@/ui/form/formStore';
import { memberIdOf } from './data/bakery';
import { sundayPremium } from './data/shifts/bakeryRoster';
import type { Shift } from './data/shifts/Shift';
import { shiftsOf } from './data/shifts/shifts';
import { DAY, HOUR } from './frame/durations';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { bakeryIn, type Line, openHook } from './openHook';

const mockShow = jest.fn();
jest.mock('@/features/shifts/events/useShowCreated', () => ({ useShowCreated: () => mockShow }));
const mockAsk = jest.fn<void, [Warning, () => void]>();
jest.mock('@/features/shifts/commands/useWarningQuestion', () => ({
  useWarningQuestion: () => mockAsk,
}));

afterEach(() => {
  queryClient.clear();
  mockShow.mockClear();
  mockAsk.mockClear();
});

type Values = EventManageFormValues & { scope?: RecurrenceRequest };

/** What the form of a shift starts with, or that of a new one. */
async function read(world: World, eventId?: string) {
  const { result, unmount } = openHook(() => useEventFormStart({ eventId }), world, 'olivia');
  await waitFor(() => expect(result.current.data).toBeDefined());
  unmount();
  return found(result.current.data);
}

/** The form of a shift that fits, as a manager has it open. */
async function open(isMeant: (shift: Shift) => unknown, changes: Partial<Shift> = {}) {
  const world = new World();
  const shifts = () => shiftsOf(bakeryIn(world));
  const shift = Object.assign(found(shifts().find(isMeant)), changes);
  const start = await read(world, shift._id);
  const onDone = jest.fn();
  const { result, line } = openHook(() => useChangeEvent(start, onDone), world, 'olivia');
  const initialValues: Values = start.values;
  const onSubmit = (values: Values) => result.current.run(values);
  const form = createFormStore({ initialValues, onSubmit });
  return {
    world,
    shift,
    shifts,
    form,
    onDone,
    async press(values: Partial<Values> = {}, is: Line = 'up') {
      line.is = is;
      form.setFieldValues(values);
      await act(form.submitForm);
    },
  };
}

const isOpen = ({ request, memberId, rrule }: Shift) => request && !memberId && !rrule;
const person = (name: string) => deserialize(Member, { _id: memberIdOf(name) });

it('gives a shift to nobody who has not been told to which day it has moved', async () => {
  const { shift, form, press, onDone } = await open(isOpen);
  shift.startsAt += 1;
  await press({ assignedMembers: [person('noah')], note: 'Aprons' });
  expect([shift.memberId, onDone.mock.calls]).toEqual([undefined, []]);
  expect(form.getState().values.startsAt.toMillis()).toBe(shift.startsAt);
  await press();
  expect(shift).toMatchObject({ memberId: memberIdOf('noah'), note: 'Aprons' });
});

it('takes a shift from nobody who has begun to work on it, unless that was said', async () => {
  const now = Date.now();
  const { shift, press } = await open(
    ({ memberId, isCancelled }) => memberId === memberIdOf('liam') && !isCancelled,
    { startsAt: now - HOUR, endsAt: now + HOUR, clocking: {} },
  );
  shift.clocking = { in: { at: shift.startsAt } };
  await press({ assignedMembers: [person('noah')] });
  expect(shift.memberId).toBe(memberIdOf('liam'));
  await press({ assignedMembers: [person('noah')] });
  expect(shift.memberId).toBe(memberIdOf('noah'));
});

it('has no break once that was set to nothing, though the answer was lost', async () => {
  const { shift, press, onDone } = await open((one) => isOpen(one) && one.settings?.breakPeriodInM);
  await press({ breakTime: Duration.fromObject({ minutes: 0 }) }, 'unheard');
  await press();
  expect(shift.settings?.breakPeriodInM).toBe(0);
  expect(onDone).toHaveBeenCalledTimes(1);
});

it('leaves a shift to whoever has taken it while its note was written', async () => {
  const { shift, press, onDone } = await open(isOpen);
  Object.assign(shift, { memberId: memberIdOf('emma'), request: undefined });
  await press({ note: 'Aprons' });
  expect(shift).toMatchObject({ memberId: memberIdOf('emma'), note: 'Aprons' });
  expect(onDone).toHaveBeenCalledTimes(1);
});

it('keeps what others have set, value by value', async () => {
  const { shift, press } = await open(isOpen);
  shift.settings = { ...shift.settings, subsMinRating: 4, extraPaidTimeInM: 10 };
  await press({ breakPeriodStartInM: 60 });
  expect(shift.settings).toMatchObject({
    subsMinRating: 4,
    extraPaidTimeInM: 10,
    breakPeriodStartInM: 60,
  });
});

it('pays a premium that was ticked, also at the hours that others have set meanwhile', async () => {
  const { shift, press } = await open(isOpen);
  shift.endsAt += HOUR;
  await press({ decidedPremiums: { [sundayPremium._id]: true } });
  expect(shift.premiums).toMatchObject([{ _id: sundayPremium._id }]);
});

it('invites whom either has added, and nobody whom either has taken away', async () => {
  const { shift, press } = await open(isOpen, {
    request: { type: EventRequestType.OpenShift, openShiftCount: 1, extraMemberIds: ['a', 'b'] },
  });
  found(shift.request).extraMemberIds = ['b', 'c'];
  await press({ extraMemberIds: ['a', 'd'] });
  expect(shift.request?.extraMemberIds).toEqual(['c', 'd']);
});

it('gives one of three shifts away once, though the answer was lost', async () => {
  const { shift, shifts, press, onDone } = await open(isOpen);
  found(shift.request).openShiftCount = 3;
  const count = shifts().length;
  await press({ assignedMembers: [person('noah')], numberOfEmployees: 3 }, 'unheard');
  await press();
  if (!onDone.mock.calls.length) await press();
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(shift.memberId).toBe(memberIdOf('noah'));
  expect(shifts()).toHaveLength(count + 1);
});

/** Marcus has one that is cancelled, and stays as it is. */
const ofSeries = ({ rrule, startsAt, memberId }: Shift) =>
  rrule && startsAt > Date.now() + DAY && memberId !== memberIdOf('marcus');

it('changes the rest of a series, too, though no press about it has arrived', async () => {
  const { shift, shifts, press } = await open(ofSeries);
  await press({ note: 'Aprons', scope: {} }, 'unheard');
  await press({ scope: { andTheFollowing: true } }, 'unsent');
  await press();
  const rest = shifts().filter(
    ({ code, startsAt }) => code === shift.code && startsAt > shift.startsAt,
  );
  expect(rest.length).toBeGreaterThan(1);
  expect(rest.filter(({ note }) => note !== 'Aprons')).toEqual([]);
});

it('leaves the others of a series what is their own', async () => {
  const { shift, shifts, press } = await open(ofSeries);
  const [one, two, three] = shifts().filter(
    ({ code, startsAt }) => code === shift.code && startsAt > shift.startsAt,
  );
  const own = { note: 'Gloves', isDraft: true, premiums: [sundayPremium] };
  Object.assign(found(one), own, { memberId: memberIdOf('noah') });
  Object.assign(found(two), { memberId: undefined, request: { openShiftCount: 3 } });
  await press({ internalNote: 'Aprons', scope: { andTheFollowing: true } });
  expect(one).toMatchObject({ ...own, memberId: memberIdOf('noah'), internalNote: 'Aprons' });
  expect(two).toMatchObject({ request: { openShiftCount: 3 }, internalNote: 'Aprons' });
  await press({ assignedMembers: [person('emma')], scope: { andTheFollowing: true } });
  expect([one, two, three].map((other) => other?.memberId)).toEqual(
    ['emma', 'emma', 'emma'].map(memberIdOf),
  );
});

it('changes a series once, though an answer was lost', async () => {
  const { press, onDone } = await open(ofSeries);
  const sent = () =>
    jest
      .mocked(Client.prototype.send)
      .mock.calls.filter(([endpoint]) => endpoint === eventActionEndpoints.update).length;
  const before = sent();
  await press({ note: 'Aprons', scope: { andTheFollowing: true } }, 'unheard');
  await press();
  expect(sent() - before).toBe(1);
  expect(onDone).toHaveBeenCalledTimes(1);
});

it.each<
  [what: string, presses: [note: string, line: Line][], expected: string[], isShown: boolean]
>([
  [
    'shown, though its form says something else by now',
    [
      ['a', 'unheard'],
      ['b', 'up'],
    ],
    ['a', 'a'],
    true,
  ],
  [
    'there once',
    [
      ['a', 'unheard'],
      ['a', 'up'],
    ],
    ['a', 'a'],
    false,
  ],
  [
    'as it was corrected before it arrived',
    [
      ['a', 'unsent'],
      ['b', 'up'],
    ],
    ['a', 'b'],
    false,
  ],
])('a new shift beside an equal one is %s', async (_, presses, expected, isShown) => {
  const { world, shifts, form } = await open(isOpen);
  const values = { ...form.getState().values, assignedMembers: [person('noah')] };
  const { result, line } = openHook(() => useCreateEvents(() => {}), world, 'olivia');
  const press = (note: string) => result.current.run(getCreateRequest({ ...values, note }, []));
  for (const [note, is] of [['a', 'up'] as const, ...presses]) {
    line.is = is;
    await act(() => press(note));
  }
  const notes = shifts().map(({ note = '' }) => note);
  expect(notes.filter((note) => note === 'a' || note === 'b')).toEqual(expected);
  expect(mockShow).toHaveBeenCalledTimes(isShown ? 1 : 0);
});

it.each<[what: string, first: Line, isBooked: boolean, isAsked: boolean]>([
  ['whom a colleague has given another one', 'down', true, true],
  ['whom a colleague has given another one while the first press was lost', 'unsent', true, true],
  ['who has it already by a press without an answer', 'unheard', false, false],
])('gives a new shift to somebody %s', async (_, first, isBooked, isAsked) => {
  const world = new World();
  const start = await read(world);
  const onDone = jest.fn();
  const { result, line } = openHook(() => useEventForm(start, onDone), world, 'olivia');
  const { form } = result.current;
  const startsAt = form.getState().values.startsAt.plus({ days: 20 }).startOf('day');
  const noah = person('noah');
  const times = { startsAt: startsAt.toMillis(), endsAt: startsAt.plus({ hours: 3 }).toMillis() };
  const own = () =>
    shiftsOf(bakeryIn(world)).filter(
      (shift) => shift.memberId === noah._id && shift.startsAt === times.startsAt,
    );
  const place = { teamId: 'team-old-port', skillId: 'barista', locationId: 'old-port' };
  const endsAt = startsAt.plus({ hours: 3 });
  act(() => form.setFieldValues({ ...place, startsAt, endsAt, assignedMembers: [noah] }));
  const press = async (is: Line) => {
    line.is = is;
    await act(form.submitForm);
  };
  await press(first);
  if (isBooked)
    Object.assign(found(shiftsOf(bakeryIn(world)).find(isOpen)), times, { memberId: noah._id });
  await press('up');
  expect(mockAsk).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  expect(own()).toHaveLength(1);
  if (isAsked) {
    // Whoever has said no is asked again.
    await press('up');
    await act(async () => mockAsk.mock.lastCall?.[1]());
    expect(mockAsk).toHaveBeenCalledTimes(2);
    expect(own()).toHaveLength(2);
  }
  expect(onDone).toHaveBeenCalledTimes(1);
});

it('leaves what others have settled for the place to which they have moved the shift', async () => {
  const world = new World();
  const shift = found(
    shiftsOf(bakeryIn(world)).find(({ marketRequest, request }) => marketRequest && request),
  );
  const start = await read(world, shift._id);
  const { result } = openHook(() => useEventForm(start, () => {}), world, 'olivia');
  const { form } = result.current;
  Object.assign(shift, { teamId: 'team-old-port', locationId: 'old-port' });
  Object.assign(found(shift.settings), { invitationRuleId: 'rule-all' });
  const { marketRequest, settings, endsAt } = shift;
  act(() => form.setFieldValue('endsAt', form.getState().values.endsAt.plus({ hours: 1 })));
  await act(form.submitForm);
  expect(shift.endsAt).toBe(endsAt);
  await act(form.submitForm);
  expect(shift).toMatchObject({ endsAt: endsAt + HOUR, marketRequest, settings });
});
