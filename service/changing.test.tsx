import { act, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { createValues } from '@/features/availability/edit/AvailabilityManageFormValues';
import { useSaveAvailability } from '@/features/availability/edit/useSaveAvailability';
import { useAdjustment } from '@/features/clocking/adjust/useAdjustment';
import { useSaveAdjustment } from '@/features/clocking/adjust/useSaveAdjustment';
import { useChangeEvent } from '@/features/editor/save/useChangeEvent';
import { useEventFormStart } from '@/features/editor/useEventFormStart';
import { readExpense, useChangeExpense } from '@/features/expenses/useSaveExpense';
import { readPeriod } from '@/features/leave/form/leavePeriod';
import { readLeave } from '@/features/leave/form/LeaveRequestFormValues';
import { useSaveLeave } from '@/features/leave/form/useSaveLeave';
import { readRoom, useSaveRoom } from '@/features/messaging/manage/useSaveRoom';
import { useEditInPlace } from '@/features/people/fields/useEditInPlace';
import { useChangeNote } from '@/features/people/file/useSaveNote';
import { addressLines } from '@/features/people/profile/info/EditAddressDialog';
import { useChangeTeams } from '@/features/settings/roles/useChangeRole';
import { useEvent } from '@/features/shifts/events/useEvent';
import { useTaskNote } from '@/features/shifts/tasks/useEventTasks';
import { useTaskCompletion } from '@/features/shifts/tasks/useTaskCompletion';
import { readTimeEntry, useChangeTimeEntry } from '@/features/timesheet/entry/useChangeTimeEntry';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { Member } from '@/model/organisation/Member';
import type { MemberChanges, MemberInfoChanges } from '@/model/organisation/members/endpoints';
import { MemberInfo } from '@/model/organisation/members/MemberInfo';
import { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { WeekDayAvailabilityWithRelations } from '@/model/scheduling/availability/WeekDayAvailability';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import { Expense } from '@/model/scheduling/expense/Expense';
import { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import type { TaskEntry } from '@/model/scheduling/task/Task';
import { readInstant } from '@/model/time/instants';
import { createFormStore } from '@/ui/form/formStore';
import { availabilitiesOf } from './data/availabilities';
import { memberIdOf } from './data/bakery';
import { roomsFor } from './data/conversations';
import { expensesOf } from './data/expenses';
import { leaveOf } from './data/leave';
import { memberFilesOf } from './data/memberFiles';
import type { Shift } from './data/shifts/Shift';
import { shiftsOf } from './data/shifts/shifts';
import { taskEntryIdOf } from './data/tasks';
import { DAY } from './frame/durations';
import { Viewer } from './data/Viewer';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { bakeryIn, type Line, openHook } from './openHook';

afterEach(() => queryClient.clear());

const done = () => {};

/** A value as the form calls it, and where it is stored; what others make of it, and the person. */
type Field = { name: string; record: object; as: string; theirs: unknown; mine: unknown };
type Form = {
  line: { is: Line };
  fields: [Field, Field];
  type: (values: object) => void;
  /** Waits for what the form works out. */
  settle?: () => Promise<void>;
  save: () => Promise<unknown>;
};

/** A hook behind a form, with the form itself. */
function fill<Values extends object>(
  initialValues: Values,
  {
    result,
    line,
  }: ReturnType<typeof openHook<{ run: (values: Values, seen: Values) => Promise<unknown> }>>,
) {
  const onSubmit = (values: Values, seen: Values) => result.current.run(values, seen);
  const form = createFormStore({ initialValues, onSubmit });
  return { line, type: form.setFieldValues, save: form.submitForm };
}

/** The form that corrects the hours of a shift, once it shows what they pay. */
async function openCorrection(world: World, isMeant: (shift: Shift) => unknown) {
  const shift = found(shiftsOf(bakeryIn(world)).find(isMeant));
  const read = openHook(() => useEvent({ eventId: shift._id }), world, 'olivia');
  await waitFor(() => expect(read.result.current.answeredAt).toBeTruthy());
  read.unmount();
  const { result, line } = openHook(
    () => {
      const event = found(useEvent({ eventId: shift._id }).event);
      const adjustment = useAdjustment(event);
      return { event, adjustment, ...useSaveAdjustment(event, adjustment, done) };
    },
    world,
    'olivia',
  );
  const settle = () => waitFor(() => expect(result.current.adjustment.preview.data).toBeDefined());
  await settle();
  return { shift, result, line, settle };
}

const forms: Record<string, (world: World) => Form | Promise<Form>> = {
  expense(world) {
    const record = found(expensesOf(bakeryIn(world)).expenses[0]);
    const types = [{ _id: record.typeId, names: null }];
    const seen = readExpense(deserialize(Expense, record), types);
    const use = () => useChangeExpense(record._id, types, done, done).save;
    return {
      ...fill(seen, openHook(use, world)),
      fields: [
        { name: 'amount', record, as: 'amount', theirs: 5, mine: 7 },
        { name: 'description', record, as: 'note', theirs: 'Milk', mine: 'Oat milk' },
      ],
    };
  },

  leave(world) {
    const record = found(leaveOf(bakeryIn(world)).requests[0]);
    const leaveRequest = deserialize(LeaveRequest, record);
    const { memberId } = leaveRequest;
    const seen = readLeave(leaveRequest, 'America/Toronto');
    const use = () =>
      useSaveLeave({
        memberId,
        leaveRequest,
        prepare: async ({ reason, managerId, typeId = '', ...picked }) => ({
          memberId,
          typeId,
          assignedManagerId: managerId,
          ...readPeriod(picked),
          requestReason: reason,
        }),
        onDone: done,
      });
    const [theirs, mine] = [memberIdOf('olivia'), memberIdOf('samira')];
    return {
      ...fill(seen, openHook(use, world)),
      fields: [
        { name: 'managerId', record, as: 'assignedManagerId', theirs, mine },
        { name: 'reason', record, as: 'requestReason', theirs: 'Rest', mine: 'Hanami' },
      ],
    };
  },

  'weekly availability'(world) {
    const { weekly } = availabilitiesOf(bakeryIn(world));
    const record = found(weekly.find(({ _id }) => _id === 'weekly-liam-summer'));
    const { _id: availabilityId, memberId } = record;
    const read = (availability: WeekDayAvailabilityWithRelations) =>
      createValues({
        availability,
        isNew: false,
        weekStart: DateTime.local(),
        readDay: (ms) => readInstant(ms, 'America/Toronto'),
      });
    const seen = read(deserialize(WeekDayAvailabilityWithRelations, record));
    const use = () => useSaveAvailability({ memberId, availabilityId, seen, read, onDone: done });
    const limit = (name: string) => ({ name, record, as: name, theirs: 3, mine: 4 });
    return {
      ...fill(seen, openHook(use, world)),
      fields: [limit('preferredMaxWeekDays'), limit('preferredMaxShiftsPerDay')],
    };
  },

  'time entry'(world) {
    const shift = found(
      shiftsOf(bakeryIn(world)).find(
        ({ memberId, clocking }) =>
          memberId === memberIdOf('liam') && clocking?.out?.at && !clocking.locked,
      ),
    );
    const seen = readTimeEntry(deserialize(ScheduleEvent, shift));
    const clocking = {
      get record() {
        return found(shift.clocking);
      },
    };
    const out = {
      get record() {
        return found(shift.clocking?.out);
      },
    };
    return {
      ...fill(
        seen,
        openHook(() => useChangeTimeEntry(shift._id, true, done), world),
      ),
      fields: [
        Object.assign(clocking, {
          name: 'preparationInM',
          as: 'extraPaidTimeInM',
          theirs: 5,
          mine: 7,
        }),
        Object.assign(out, { name: 'outNote', as: 'note', theirs: 'Full moon', mine: 'Late bus' }),
      ],
    };
  },

  room(world) {
    const { company } = bakeryIn(world);
    const member = found(company.members.find(({ _id }) => _id === memberIdOf('samira')));
    const rooms = roomsFor(new Viewer({ world, company, member, language: 'en' }), false);
    const record = found(rooms.find(({ _id }) => _id === 'room-old-port'));
    // She stays in it without its team.
    record.memberIds = [member._id];
    const room = deserialize(ChatRoom, record);
    const use = () => useSaveRoom(room, { onCreated: done, onChanged: done });
    const mine = ['team-old-port', 'team-bakery'];
    return {
      ...fill(readRoom(room), openHook(use, world, 'samira')),
      fields: [
        { name: 'customName', record, as: 'customName', theirs: 'Bar', mine: 'Café' },
        { name: 'teamIds', record, as: 'teamIds', theirs: [], mine },
      ],
    };
  },

  async shift(world) {
    const shift = found(
      shiftsOf(bakeryIn(world)).find(
        ({ request, memberId, rrule }) => request && !memberId && !rrule,
      ),
    );
    const { result, unmount } = openHook(
      () => useEventFormStart({ eventId: shift._id }),
      world,
      'olivia',
    );
    await waitFor(() => expect(result.current.data).toBeDefined());
    unmount();
    const start = found(result.current.data);
    const settings = {
      get record() {
        return found(shift.settings);
      },
    };
    const rule = 'invitationRuleId';
    return {
      ...fill(
        start.values,
        openHook(() => useChangeEvent(start, done), world, 'olivia'),
      ),
      fields: [
        Object.assign(settings, { name: rule, as: rule, theirs: 'rule-phases', mine: 'rule-all' }),
        { name: 'note', record: shift, as: 'note', theirs: 'Aprons', mine: 'Gloves' },
      ],
    };
  },

  async 'correction of hours'(world) {
    const shifts = shiftsOf(bakeryIn(world));
    const worked = found(shifts.find(({ clocking }) => clocking?.out?.at && !clocking.locked));
    // On some days nobody has clocked the shift that has them.
    worked.premiums = shifts.find(({ premiums }) => premiums?.some(({ _id }) => !_id))?.premiums;
    const { shift, result, line, settle } = await openCorrection(world, (one) => one === worked);
    const premiums = keyPremiums(shift.premiums).slice(-2);
    return {
      line,
      fields: premiums.map(([name]) => ({
        name,
        get record() {
          return found(keyPremiums(shift.premiums).find(([key]) => key === name))[1];
        },
        as: 'paidAmount',
        theirs: 5,
        mine: 7,
      })) as unknown as Form['fields'],
      type(values) {
        for (const [key, amount] of Object.entries(values))
          act(() => result.current.adjustment.changePremium(key, amount as number));
      },
      settle,
      save: () => result.current.save(),
    };
  },
};

describe.each(Object.entries(forms))('%s that two people change', (_, open) => {
  const start = async () => {
    const { fields, type, settle, save, line } = await open(new World());
    return {
      fields,
      read: () => fields.map(({ record, as }) => (record as Record<string, unknown>)[as]),
      change: ({ record, as, theirs }: Field) => Object.assign(record, { [as]: theirs }),
      async press(values: Record<string, unknown> = {}, is: Line = 'up') {
        line.is = is;
        type(values);
        await settle?.();
        await act(async () => {
          await save();
        });
      },
    };
  };

  it('has what both have done', async () => {
    const {
      fields: [x, y],
      read,
      change,
      press,
    } = await start();
    change(y);
    await press({ [x.name]: x.mine });
    // Where values belong together, only after a look at what is now.
    await press();
    expect(read()).toEqual([x.mine, y.theirs]);
  });

  it('has what both have done, though the first press was not answered', async () => {
    const {
      fields: [x, y],
      read,
      change,
      press,
    } = await start();
    change(y);
    await press({ [x.name]: x.mine }, 'unheard');
    await press();
    await press();
    expect(read()).toEqual([x.mine, y.theirs]);
  });

  it('loses nothing unseen', async () => {
    const {
      fields: [x, y],
      read,
      change,
      press,
    } = await start();
    change(x);
    await press({ [x.name]: x.mine, [y.name]: y.mine });
    expect(read()[0]).toBe(x.theirs);
    await press();
    expect(read()).toEqual([x.theirs, y.mine]);
  });

  it('keeps the words of both', async () => {
    const {
      fields: [, y],
      read,
      change,
      press,
    } = await start();
    change(y);
    await press({ [y.name]: y.mine });
    await press();
    const isText = typeof y.mine === 'string';
    expect(read()[1]).toEqual(isText ? [y.theirs, y.mine].join('\n\n') : y.theirs);
  });

  it('is as the one wants it who has seen what the other did', async () => {
    const {
      fields: [x],
      read,
      change,
      press,
    } = await start();
    change(x);
    await press({ [x.name]: x.mine });
    await press({ [x.name]: x.mine });
    expect(read()[0]).toBe(x.mine);
  });

  it('is as the last press says, though the first was not answered', async () => {
    const {
      fields: [x],
      read,
      press,
    } = await start();
    await press({ [x.name]: x.theirs }, 'unheard');
    await press({ [x.name]: x.mine });
    expect(read()[0]).toBe(x.mine);
  });
});

it('leaves a request with whom a colleague has given it to', async () => {
  const world = new World();
  const { type, save, fields } = await found(forms.leave)(world);
  const record = fields[0].record as LeaveRequest;
  record.memberId = memberIdOf('emma');
  type({ reason: 'Hanami' });
  await act(async () => {
    await save();
  });
  expect(record.memberId).toBe(memberIdOf('emma'));
});

it('hands in anew what was typed of an availability that a manager has approved meanwhile', async () => {
  const world = new World();
  const { weekly } = availabilitiesOf(bakeryIn(world));
  const record = found(weekly.find(({ _id }) => _id === 'weekly-liam-summer'));
  const { type, save } = await found(forms['weekly availability'])(world);
  const press = () =>
    act(async () => {
      await save();
    });
  const names = () => weekly.map(({ name }) => name);
  const before = names();
  record.approval = { status: ApprovalStatus.APPROVED, updatedAt: world.now() };
  type({ name: 'No mornings' });
  await press();
  expect(names()).toEqual(before);
  await press();
  expect(names()).toEqual([...before, 'No mornings']);
});

it('pays what is shown while hours are corrected', async () => {
  const { result, settle } = await openCorrection(
    new World(),
    ({ premiums, endsAt }) =>
      premiums?.length && endsAt < Date.now() && endsAt > Date.now() - 7 * DAY,
  );
  const amounts = (premiums?: EventPremium[]) => premiums?.map(({ paidAmount }) => paidAmount);
  const before = amounts(result.current.event.premiums);
  act(() => result.current.adjustment.change({ extraPaidTime: 60 }));
  await settle();
  const shown = amounts(result.current.adjustment.preview.data?.premiums);
  expect(shown).not.toEqual(before);
  await act(async () => {
    await result.current.save();
  });
  await waitFor(() => expect(amounts(result.current.event.premiums)).toEqual(shown));
});

it('corrects no hours unasked that a colleague has approved, though the shift has come anew since', async () => {
  const { shift, result, settle } = await openCorrection(
    new World(),
    ({ clocking, endsAt }) =>
      clocking?.status === EventClockingStatus.TO_VALIDATE &&
      clocking.out?.at &&
      endsAt < Date.now(),
  );
  act(() => result.current.adjustment.change({ extraPaidTime: 60 }));
  found(shift.clocking).status = EventClockingStatus.VALIDATED;
  await act(() => queryClient.invalidateQueries());
  await settle();
  const save = () =>
    act(async () => {
      await result.current.save();
    });
  await save();
  expect(shift.clocking?.extraPaidTimeInM).not.toBe(60);
  await save();
  expect(shift.clocking?.extraPaidTimeInM).toBe(60);
});

it('changes no hours that a manager has approved since they were opened', async () => {
  const world = new World();
  const shift = found(
    shiftsOf(bakeryIn(world)).find(
      ({ memberId, clocking }) =>
        memberId === memberIdOf('liam') &&
        clocking?.status === EventClockingStatus.TO_VALIDATE &&
        clocking.out?.at,
    ),
  );
  const seen = readTimeEntry(deserialize(ScheduleEvent, shift));
  const { result } = openHook(() => useChangeTimeEntry(shift._id, false, done), world);
  const { clocking } = shift;
  found(clocking).status = EventClockingStatus.VALIDATED;
  const endsAt = seen.endsAt?.plus({ hours: 1 });
  await act(() => result.current.run({ ...seen, endsAt }, seen));
  expect(shift.clocking).toBe(clocking);
});

it('leaves a role that others have taken, though it was to hold in one more team', async () => {
  const world = new World();
  const { members } = bakeryIn(world).company;
  const member = found(members.find(({ _id }) => _id === memberIdOf('genevieve')));
  const shown = deserialize(Member, member);
  const { result } = openHook(() => useChangeTeams(shown, 'managedTeamIds', done), world, 'olivia');
  const press = () => act(() => result.current.run({ teamIds: ['team-bakery', 'team-station'] }));
  member.managedTeamIds = [];
  await press();
  expect(member.managedTeamIds).toEqual([]);
  // Whoever has seen that may give it anew.
  await press();
  expect(member.managedTeamIds).toEqual(['team-bakery', 'team-station']);
});

/** The first task of a shift, and what is seen of it. */
function openTask(world: World) {
  const shift = found(
    shiftsOf(bakeryIn(world)).find(({ tasks, memberId }) => tasks?.length && memberId),
  );
  const record = found(shift.tasks?.[0]);
  const entry = { ...record, _id: taskEntryIdOf(shift, record), eventId: shift._id } as TaskEntry;
  return { record, entry, seen: { note: record.note ?? '' } };
}

/** Notes, each with its record and the hook behind what is written. */
const notes: Record<string, (world: World) => [record: { note?: string }, form: Form]> = {
  member(world) {
    const record = found(memberFilesOf(bakeryIn(world))(memberIdOf('liam')).notes[0]);
    const seen = deserialize(MemberNote, structuredClone(record));
    const use = () => useChangeNote(memberIdOf('liam'), seen, done);
    return [record, fill({ note: seen.note }, openHook(use, world, 'olivia')) as unknown as Form];
  },
  task(world) {
    const { record, entry, seen } = openTask(world);
    const use = () => useTaskNote(entry, seen.note, done);
    return [record, fill(seen, openHook(use, world, 'olivia')) as unknown as Form];
  },
  'task that is ticked off'(world) {
    const { record, entry, seen } = openTask(world);
    const use = () => useTaskCompletion(entry, done);
    const form = fill({ ...seen, completed: true }, openHook(use, world, 'olivia'));
    return [record, form as unknown as Form];
  },
};

it.each(Object.entries(notes))('keeps the words of both in a note about a %s', async (_, open) => {
  const [record, { line, type, save }] = open(new World());
  const press = () =>
    act(async () => {
      await save();
    });
  type({ note: 'Mine' });
  // A dead line is said, too: it keeps nobody waiting.
  line.is = 'down';
  await press();
  line.is = 'up';
  record.note = 'Theirs';
  await press();
  expect(record.note).toBe('Theirs');
  line.is = 'unheard';
  await press();
  line.is = 'up';
  await press();
  expect(record.note).toBe('Theirs\n\nMine');
});

it('says nothing twice where a colleague went on from a note whose answer was lost', async () => {
  const [record, { line, type, save }] = found(notes.member)(new World());
  const press = () =>
    act(async () => {
      await save();
    });
  type({ note: 'Mine' });
  line.is = 'unheard';
  await press();
  line.is = 'up';
  record.note = 'Mine, and theirs';
  await press();
  await press();
  expect(record.note).toBe('Mine, and theirs');
});

it('shows in a profile what a colleague has just made of a value, before it is changed again', async () => {
  const world = new World();
  const record = found(
    bakeryIn(world).company.members.find(({ _id }) => _id === memberIdOf('liam')),
  );
  const { result } = openHook(
    () => {
      const { getById } = useMembersApi();
      const load = () => getById(record._id);
      const { data } = useRead({ queryKey: ['liam'], queryFn: load });
      const update = (changes: MemberChanges) => memberService.update(record._id, changes);
      return useEditInPlace({ record: data, queryKey: ['liam'], name: 'code', load, update });
    },
    world,
    'olivia',
  );
  const settle = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));
  for (const expected of ['theirs', 'mine']) {
    await settle();
    act(() => result.current.open());
    record.code = 'theirs';
    await act(async () => {
      await result.current.dialog.onEditValue('mine');
    });
    expect(record.code).toBe(expected);
    expect(result.current.dialog.visible).toBe(false);
  }
});

it('keeps what was typed of an address of which a colleague has changed another line', async () => {
  const world = new World();
  const id = memberIdOf('liam');
  const { info } = memberFilesOf(bakeryIn(world))(id);
  const record = deserialize(MemberInfo, structuredClone(info));
  const { result } = openHook(
    () =>
      useEditInPlace({
        record,
        queryKey: ['info'],
        name: 'homeAddress',
        lines: addressLines,
        load: () => memberService.getInfo(id),
        update: (changes: MemberInfoChanges) => memberService.updateInfo(id, changes),
      }),
    world,
    'olivia',
  );
  act(() => result.current.open());
  const initialValues = found(info.homeAddress);
  const form = createFormStore({
    initialValues,
    onSubmit: (value) => result.current.dialog.onEditValue(value),
  });
  info.homeAddress = { ...initialValues, line2: 'App. 5' };
  form.setFieldValue('line1', '60 rue Saint-Zotique Est');
  const both = { ...info.homeAddress, line1: '60 rue Saint-Zotique Est' };
  await act(() => form.submitForm());
  expect(result.current.dialog.visible).toBe(true);
  expect(form.getState().values).toEqual(both);
  await act(() => form.submitForm());
  expect(result.current.dialog.visible).toBe(false);
  expect(info.homeAddress).toEqual(both);
});

it('shows beside what both have changed what others have changed alone', async () => {
  const world = new World();
  const record = found(expensesOf(bakeryIn(world)).expenses[0]);
  const types = [{ _id: record.typeId, names: null }];
  const seen = readExpense(deserialize(Expense, record), types);
  const use = () => useChangeExpense(record._id, types, done, done).save;
  const { result } = openHook(use, world);
  const form = createFormStore({ initialValues: seen, onSubmit: result.current.run });
  Object.assign(record, { amount: 5, note: 'Milk' });
  form.setFieldValue('amount', 7);
  await act(() => form.submitForm());
  expect(form.getState().values).toMatchObject({ amount: 5, description: 'Milk' });
});

it('takes back what others have changed since the form opened, once it has shown that', async () => {
  const world = new World();
  const record = found(expensesOf(bakeryIn(world)).expenses[0]);
  const types = [{ _id: record.typeId, names: null }];
  const read = () => readExpense(deserialize(Expense, record), types);
  const before = read();
  const { result } = openHook(() => useChangeExpense(record._id, types, done, done).save, world);
  const onSubmit = result.current.run;
  const form = createFormStore({ initialValues: before, onSubmit });
  record.amount = 5;
  form.setOptions({ initialValues: read(), onSubmit });
  form.setFieldValue('amount', before.amount);
  await act(() => form.submitForm());
  expect(record.amount).toBe(before.amount);
});
