import { act } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { announcementService } from '@/features/announcements/announcementService';
import { useCreateAnnouncement } from '@/features/announcements/create/useCreateAnnouncement';
import { createValues } from '@/features/availability/edit/AvailabilityManageFormValues';
import { useCreateExceptions } from '@/features/availability/edit/useCreateExceptions';
import { useSaveAvailability } from '@/features/availability/edit/useSaveAvailability';
import { useAddFile } from '@/features/candidates/kept/useAddFile';
import { useAddNote } from '@/features/candidates/kept/useAddNote';
import { useCreateFromPunch } from '@/features/clocking/fromPunch/useCreateFromPunch';
import { useCreateExpense } from '@/features/expenses/useSaveExpense';
import { readPeriod } from '@/features/leave/form/leavePeriod';
import { useSaveLeave } from '@/features/leave/form/useSaveLeave';
import { chatService } from '@/features/messaging/chatService';
import { readRoom, useSaveRoom } from '@/features/messaging/manage/useSaveRoom';
import { useCreateNote } from '@/features/people/file/useSaveNote';
import { useCreateTimeEntry } from '@/features/timesheet/entry/useCreateTimeEntry';
import { queryClient } from '@/http/queryClient';
import { clearTokens } from '@/http/tokenStore';
import { memberService } from '@/model/organisation/members/memberService';
import { readInstant } from '@/model/time/instants';
import { TimeFrame } from '@/model/time/TimeFrame';
import { NOBODY } from '@/ui/selection/tslEntities';
import { memberIdOf } from './data/bakery';
import { availabilitiesOf } from './data/availabilities';
import { candidatesOf } from './data/candidates';
import { expensesOf } from './data/expenses';
import { leaveOf } from './data/leave';
import { memberFilesOf } from './data/memberFiles';
import { shiftsOf } from './data/shifts/shifts';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { bakeryIn, type Line, openHook } from './openHook';

// The phone's own parts hold no file that could be read here.
jest.mock('@/platform/appendFile', () => jest.requireActual('@/platform/appendFile.web'));

afterEach(() => queryClient.clear());

const memberId = memberIdOf('liam');
const day = DateTime.fromISO('2027-07-09', { zone: 'America/Toronto' });
let isDone = false;
const done = () => {
  isDone = true;
};

const start = {
  isNew: true,
  weekStart: day,
  readDay: (ms: number) => readInstant(ms, day.zoneName),
};
const week = createValues({ ...start, availability: null });
const candidateIn = (world: World) =>
  found(candidatesOf(bakeryIn(world)).find(({ _id }) => _id === 'candidate-3'));
const place = { skillId: 'cashier', teamId: 'team-old-port', locationId: 'old-port' };

type Form = { run: (value: never) => Promise<unknown> };

const useLeave = (ofId: string) =>
  useSaveLeave({
    memberId: ofId,
    prepare: async ({ reason, typeId = '', ...picked }) => ({
      memberId: ofId,
      typeId,
      ...readPeriod(picked),
      requestReason: reason,
    }),
    onDone: done,
  });
const sayLeave = (reason: string) => ({
  typeId: 'vacation',
  fromDate: day,
  toDate: day.endOf('day'),
  fromAllDay: true,
  toAllDay: true,
  reason,
});

/**
 * What can be created: the hook behind its form, what the form says, and the texts of those that are there.
 * `isFinal`: nobody changes it or takes it back, so that it is shown as it is.
 */
const forms: [
  what: string,
  use: () => Form,
  say: (text: string) => object | string,
  list: List,
  more?: { person?: string; isFinal?: true },
][] = [
  [
    'expense',
    () => useCreateExpense(done),
    (description) => ({
      type: { _id: 'supplies', names: null },
      date: day,
      amount: 5,
      description,
      files: [],
    }),
    (world) => expensesOf(bakeryIn(world)).expenses.map(({ note }) => note),
  ],
  [
    'leave',
    () => useLeave(memberId),
    sayLeave,
    (world) => leaveOf(bakeryIn(world)).requests.map(({ requestReason }) => requestReason),
  ],
  [
    'exception',
    () => useCreateExceptions(memberId, done),
    (note) => ({ dates: [day], available: false, timeFrame: new TimeFrame(0, 1440), note }),
    (world) => availabilitiesOf(bakeryIn(world)).exceptions.map(({ note }) => note),
  ],
  [
    'weekly availability',
    () =>
      useSaveAvailability({
        memberId,
        seen: week,
        read: (availability) => createValues({ ...start, availability, isNew: false }),
        onDone: done,
      }),
    (name) => ({ ...week, name }),
    (world) => availabilitiesOf(bakeryIn(world)).weekly.map(({ name }) => name),
  ],
  [
    'time entry',
    () => useCreateTimeEntry(done),
    (text) => ({
      ...place,
      startsAt: day,
      endsAt: day.plus({ hours: text === 'a' ? 1 : 2 }),
      note: '',
    }),
    (world) =>
      shiftsOf(bakeryIn(world))
        .filter(({ startsAt }) => startsAt === day.toMillis())
        .map(({ clocking }) =>
          clocking?.out?.at === day.plus({ hours: 1 }).toMillis() ? 'a' : 'b',
        ),
  ],
  [
    'room',
    () => useSaveRoom(undefined, { onCreated: done, onChanged: done }),
    (customName) => ({ ...readRoom(), customName, memberIds: [memberIdOf('olivia')] }),
    async () => (await chatService.getAllChatRooms('en')).map(({ customName }) => customName),
  ],
  [
    'announcement',
    () => useCreateAnnouncement(done),
    (text) => ({
      title: text,
      message: text,
      files: [],
      pollOptions: { canSeeAnswers: true, canSeeAnswerMembers: true },
      pollValues: [],
      tsl: { ...NOBODY, selectedMemberIds: [memberId] },
    }),
    async () => (await announcementService.getAll()).map(({ customName }) => customName),
    { person: 'olivia', isFinal: true },
  ],
  [
    'note about a member',
    () => useCreateNote(memberId, done),
    (note) => ({ note }),
    (world) => memberFilesOf(bakeryIn(world))(memberId).notes.map(({ note }) => note),
    { person: 'olivia' },
  ],
  [
    'note about a candidate',
    () => useAddNote('candidate-3', done),
    (text) => text,
    (world) => candidateIn(world).managerNotes.map(({ note }) => note),
    { person: 'olivia' },
  ],
  [
    'unplanned shift',
    () => useCreateFromPunch(done),
    (text) => ({ ...place, skillId: text === 'a' ? 'cashier' : 'barista', note: '' }),
    (world) =>
      shiftsOf(bakeryIn(world))
        .filter(({ endsAt, fromPunch }) => fromPunch && endsAt > world.now())
        .map(({ skillId }) => (skillId === 'cashier' ? 'a' : 'b')),
    { isFinal: true },
  ],
];
type Texts = (string | undefined)[];
type List = (world: World) => Texts | Promise<Texts>;

/** What becomes of each press, after another form has created "a". */
const cases: [what: string, presses: [text: string, line: Line][], expected: string[]][] = [
  [
    'no line',
    [
      ['a', 'down'],
      ['a', 'up'],
    ],
    ['a', 'a'],
  ],
  [
    'a press that never arrived',
    [
      ['a', 'unsent'],
      ['a', 'up'],
    ],
    ['a', 'a'],
  ],
  [
    'a press that counted',
    [
      ['a', 'unheard'],
      ['a', 'up'],
    ],
    ['a', 'a'],
  ],
  [
    'no line, and a correction',
    [
      ['a', 'down'],
      ['b', 'up'],
    ],
    ['a', 'b'],
  ],
  [
    'a press that never arrived, and a correction',
    [
      ['a', 'unsent'],
      ['b', 'up'],
    ],
    ['a', 'b'],
  ],
  [
    'a press that counted, and a correction',
    [
      ['a', 'unheard'],
      ['b', 'up'],
    ],
    ['a', 'b'],
  ],
  [
    'two that counted',
    [
      ['a', 'unheard'],
      ['b', 'unheard'],
      ['a', 'up'],
    ],
    ['a', 'a'],
  ],
];

describe.each(forms)('one more %s', (_, use, say, list, { person, isFinal } = {}) => {
  it.each(cases)('is made after %s', async (_what, presses, expected) => {
    const world = new World();
    const isNew = (text?: string) => text === 'a' || text === 'b';
    const former = openHook(use, world, person);
    await act(() => former.result.current.run(say('a') as never));
    former.unmount();
    queryClient.clear();

    const { result, line } = openHook(use, world, person);
    isDone = false;
    for (const [text, is] of presses) {
      line.is = is;
      // A form that is done closes.
      if (!isDone) await act(() => result.current.run(say(text) as never));
    }
    const [counted] = presses.find(([, is]) => is === 'unheard') ?? [];
    const texts = isFinal && counted ? ['a', counted] : expected;
    expect((await list(world)).filter(isNew).toSorted()).toEqual(texts);
  });
});

it('keeps a file once that was chosen again after a lost answer, and whatever else has its name', async () => {
  const world = new World();
  const { result, line } = openHook(() => useAddFile('candidate-3'), world, 'olivia');
  const choose = (name: string, text: string, is: Line = 'up') => {
    line.is = is;
    const file = new File([text], name);
    const picked = { type: '', name, uri: String(Math.random()), sizeInBytes: file.size, file };
    return act(() => result.current.add(picked));
  };
  await choose('photo.jpg', 'Page 1', 'unheard');
  await choose('photo.jpg', 'Page 1');
  await choose('photo.jpg', 'The second page', 'unheard');
  await choose('trial.txt', 'Went well');
  const names = candidateIn(world).managerAttachments.map(({ fileName }) => fileName);
  expect(names.slice(-3)).toEqual(['photo.jpg', 'photo.jpg', 'trial.txt']);
});

it('gives a leave to whom it was meant for, though the first press was not answered', async () => {
  const world = new World();
  let ofId = memberIdOf('olivia');
  const { result, line, rerender } = openHook(() => useLeave(ofId), world, 'olivia');
  line.is = 'unheard';
  await act(() => result.current.run(sayLeave('a')));
  ofId = memberId;
  rerender({});
  line.is = 'up';
  await act(() => result.current.run(sayLeave('a')));
  const { requests } = leaveOf(bakeryIn(world));
  const made = requests.filter(({ requestReason }) => requestReason === 'a');
  expect(made.map((leave) => leave.memberId)).toEqual([memberId]);
});

it('sends nothing in the name of somebody who has signed in while the service was asked what is there', async () => {
  const { result } = openHook(() => useCreateNote(memberId, done), new World(), 'olivia');
  const { getNotes } = memberService;
  jest.spyOn(memberService, 'getNotes').mockImplementationOnce(async (ofId) => {
    await clearTokens().catch(() => {});
    return getNotes(ofId);
  });
  const create = jest.spyOn(memberService, 'createNote');
  await act(() => result.current.run({ note: 'a' }));
  expect(create).not.toHaveBeenCalled();
});
