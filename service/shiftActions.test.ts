import type { Call } from '@/http/Client';
import type { Endpoint } from '@/http/endpoint';
import { eventActionEndpoints, eventEndpoints } from '@/model/scheduling/event/endpoints';
import type { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import {
  EventAnswerResponse,
  EventAnswerResponseStatus,
} from '@/model/scheduling/event/EventAnswer';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { EventType } from '@/model/scheduling/event/EventType';
import type {
  RecurrenceOption,
  RecurrenceRequest,
} from '@/model/scheduling/event/RecurrenceRequest';
import type { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import {
  invitationEndpoints,
  replacementEndpoints,
  swapEndpoints,
} from '@/model/scheduling/invitation/endpoints';
import { companiesOf } from './data/companies';
import { memberIdOf } from './data/bakery';
import { memberNameOf } from './data/memberNameOf';
import { possibleActions } from './data/shifts/actionRules';
import { isLastOfSeries } from './data/shifts/series';
import type { Shift } from './data/shifts/Shift';
import { shiftsOf } from './data/shifts/shifts';
import { Viewer } from './data/Viewer';
import { DAY, HOUR } from './frame/durations';
import { found } from './frame/Refusal';
import { World } from './frame/World';
import { sendDirectly } from './sendDirectly';

type Code = keyof typeof EventActionCode;
type Act = { endpoint: Endpoint; call?: object };

/** A bakery of its own on a Wednesday, whose people press buttons. */
function openBakery() {
  const world = new World();
  world.advance(Date.parse('2025-06-04T19:00Z') - world.now());
  const company = found(companiesOf(world).find(({ group }) => group._id === 'lafleur'));
  const shifts = shiftsOf({ world, company });
  const see = (person: string) => {
    const member = found(company.members.find(({ _id }) => _id === memberIdOf(person)));
    return new Viewer({ world, company, member, language: 'en' });
  };
  const can = (person: string, shift: Shift, code: Code) =>
    (possibleActions(shift, see(person)) as string[]).includes(code);
  const press = async (person: string, { endpoint, call }: Act, { _id: eventId }: Shift) =>
    sendDirectly(world, `${person}@lafleur.example`)(endpoint, {
      params: { groupId: 'lafleur', eventId, answerId: 'answer' },
      ...call,
    });
  return {
    shifts,
    can,
    press,
    nameOf: (person: string) => memberNameOf(company, memberIdOf(person)),
    /** The first shift on which somebody has this button. */
    find: (person: string, code: Code, isMeant: (shift: Shift) => boolean = () => true) =>
      found(shifts.find((shift) => isMeant(shift) && can(person, shift, code))),
    /** What a shift says to somebody. */
    async read(person: string, shift: Shift) {
      const call = { query: { includeRelationships: true } };
      const answer = await press(
        person,
        { endpoint: eventEndpoints.getById as Endpoint, call },
        shift,
      );
      return found((answer as GetEventResponse).events[0]);
    },
  };
}

const act = <Query, Body>(
  endpoint: Endpoint<{ groupId: string; eventId: string }, Query, Body>,
  call?: Partial<Call<object, Query, Body>>,
): Act => ({ endpoint: endpoint as Endpoint, call });

const { approve, assign, cancel, confirm, create, publish, take, update } = eventActionEndpoints;
const { extend, publishToMarket, reassign, unpublishFromMarket, updateEmployeeNote } =
  eventActionEndpoints;
const { approveRequest, dismissRequest } = replacementEndpoints;
const { invite } = invitationEndpoints;
const { Yes } = EventAnswerResponse;

const answer = (responseStatus: EventAnswerResponse, answerId = '') =>
  act(invitationEndpoints.answer, { body: { eventId: '', answerId, responseStatus, note: '' } });

describe.each<[string, Code, Act, text: string | undefined, then: Code]>([
  [
    'marcus',
    'CANCEL_EVENT',
    act(cancel, { body: { isCancelled: true } }),
    'CANCELLED',
    'RESTORE_EVENT',
  ],
  [
    'marcus',
    'RESTORE_EVENT',
    act(cancel, { body: { isCancelled: false } }),
    undefined,
    'CANCEL_EVENT',
  ],
  [
    'marcus',
    'APPROVE_EVENT',
    act(approve, { body: { isApproved: true } }),
    undefined,
    'EDIT_EVENT',
  ],
  [
    'marcus',
    'DENY_EVENT',
    act(approve, { body: { isApproved: false } }),
    'UNSCHEDULED_REFUSED',
    'EDIT_EVENT',
  ],
  ['genevieve', 'CONFIRM_EVENT', act(confirm, { body: {} }), undefined, 'REASSIGN'],
  ['marcus', 'SET_DRAFT', act(update, { body: { isDraft: true } }), 'DRAFT', 'PUBLISH_EVENT'],
  ['marcus', 'PUBLISH_EVENT', act(publish, { body: {} }), undefined, 'SET_DRAFT'],
  [
    'marcus',
    'SET_OPEN',
    act(update, { body: { memberIds: null } }),
    'OPEN_SHIFT_NO_EMPLOYEES_FOUND_MANAGER',
    'ASSIGN',
  ],
  ['samira', 'ANSWER_YES_AS_MANAGER', act(take, { body: {} }), undefined, 'REASSIGN'],
  [
    'marcus',
    'DENY_REQUEST',
    act(approveRequest, { body: { isApproved: false } }),
    'DECLINED',
    'CREATE_SWAP_REQUEST',
  ],
  [
    'marcus',
    'APPROVE_REQUEST',
    act(approveRequest, { body: { isApproved: true } }),
    'REPLACEMENT_REQUEST_LOOKING_MANAGER',
    'INVITE_NEXT',
  ],
  [
    'marcus',
    'APPROVE_SWAP_REQUEST',
    act(approveRequest, { body: { isApproved: true } }),
    'SWAP_REQUEST_LOOKING',
    'DISMISS_REQUEST',
  ],
  ['marcus', 'DISMISS_REQUEST', act(dismissRequest), undefined, 'CREATE_REPLACEMENT_REQUEST'],
  [
    'olivia',
    'PUBLISH_TO_MARKET',
    act(publishToMarket, { body: {} }),
    'REQUEST_INTERESTED',
    'EDIT_MARKET_EVENT',
  ],
  ['marcus', 'UNPUBLISH_FROM_MARKET', act(unpublishFromMarket), undefined, 'PUBLISH_TO_MARKET'],
])('%s: %s', (person, code, pressed, text, then) => {
  it(`leads to ${text ?? 'no remark'} and ${then}, and a second manager hears of it`, async () => {
    const { find, can, press, read, nameOf } = openBakery();
    const shift = find(person, code);
    await press(person, pressed, shift);
    expect((await read(person, shift)).uiProperties?.text).toBe(text);
    expect(can(person, shift, then)).toBe(true);
    await expect(press('andres', pressed, shift)).rejects.toMatchObject({
      status: 400,
      message: expect.stringContaining(`no longer possible: ${nameOf(person)}`) as string,
    });
  });
});

it.each<[string, string, Act, status: number]>([
  ['liam', 'cancel', act(cancel, { body: { isCancelled: true } }), 403],
  ['liam', 'approve', act(approve, { body: { isApproved: true } }), 403],
  ['liam', 'take over', act(assign, { body: { memberIds: [memberIdOf('liam')] } }), 403],
  ['liam', 'write the note on', act(updateEmployeeNote, { body: { employeeNote: 'Hello' } }), 403],
  ['liam', 'publish', act(publish, { body: {} }), 403],
  ['liam', 'dismiss the request of', act(dismissRequest), 403],
  ['liam', 'validate the hours of', act(clockingEndpoints.validate), 403],
  ['liam', 'answer yes to', answer(Yes), 400],
  ['genevieve', 'cancel', act(cancel, { body: { isCancelled: true } }), 404],
  ['marcus', 'assign a stranger to', act(assign, { body: { memberIds: ['nobody'] } }), 404],
  ['marcus', 'assign nobody to', act(assign, { body: { memberIds: [] } }), 400],
])('does not let %s %s a shift of Ben', async (person, _, pressed, status) => {
  const { find, press } = openBakery();
  const shift = find('marcus', 'CANCEL_EVENT', ({ memberId }) => memberId === memberIdOf('ben'));
  await expect(press(person, pressed, shift)).rejects.toMatchObject({ status });
});

it('leads a replacement from the request to the colleague who takes over', async () => {
  const { find, press, read, shifts } = openBakery();
  const shift = find('liam', 'REQUEST_REPLACEMENT');
  await press('liam', act(replacementEndpoints.create, { body: { reason: 'Ill' } }), shift);
  expect((await read('liam', shift)).uiProperties?.text).toBe('REPLACEMENT_REQUEST_PENDING');

  await press('marcus', act(approveRequest, { body: { isApproved: true } }), shift);
  await press('marcus', act(invite, { body: { memberIds: [memberIdOf('sofia')] } }), shift);
  expect((await read('sofia', shift)).uiProperties?.text).toBe('REPLACEMENT_EVENT_AVAILABLE');

  await press('sofia', answer(Yes), shift);
  expect((await read('liam', shift)).uiProperties?.text).toBe('REPLACEMENT_REQUEST_LOOKING');
  const { _id } = found(shift.request?.answers?.find(({ status }) => status === 'needs_approval'));
  await press('marcus', answer(Yes, _id), shift);
  expect(await read('sofia', shift)).toMatchObject({
    memberId: memberIdOf('sofia'),
    uiProperties: { text: 'NEW_EVENT' },
    initialRequestInfo: { memberId: memberIdOf('liam') },
  });
  expect(
    shifts.filter(({ code, startsAt }) => code === shift.code && startsAt === shift.startsAt),
  ).toHaveLength(1);
});

it('leads a swap from the offers through the choice to the manager', async () => {
  const { find, press, read, shifts } = openBakery();
  const shift = find('liam', 'REQUEST_SWAP');
  const theirs = ['ben', 'ben', 'emma'].map((person, index) =>
    found(
      shifts.filter(
        (one) =>
          one.startsAt > shift.startsAt &&
          one.memberId === memberIdOf(person) &&
          !one.request &&
          !one.isDraft,
      )[index],
    ),
  );
  const withEventIds = theirs.map(({ _id }) => _id);
  await press('liam', act(swapEndpoints.create, { body: { reason: '', withEventIds } }), shift);
  await press('marcus', act(approveRequest, { body: { isApproved: true } }), shift);

  const offers =
    shift.request?.answers?.filter(({ memberId }) => memberId === memberIdOf('ben')) ?? [];
  const answers = offers.map(({ _id: answerId }, index) => ({ answerId, responseStatus: index }));
  await press('ben', act(swapEndpoints.answer, { body: { answers } }), shift);
  expect((await read('liam', shift)).uiProperties?.text).toBe('SWAP_REQUEST_INTERESTED');

  const swap = act(swapEndpoints.swap as never, {
    body: { eventId: shift._id, withEventId: withEventIds[1] },
  });
  await press('liam', swap, shift);
  expect((await read('liam', shift)).uiProperties?.text).toBe('SWAP_FINAL_CHOICE_PENDING');
  await press('marcus', swap, shift);
  expect([shift, theirs[1]].map((one) => one?.memberId)).toEqual([
    memberIdOf('ben'),
    memberIdOf('liam'),
  ]);
  expect((await read('liam', found(theirs[1]))).uiProperties?.text).toBe('NEW_EVENT');
});

it('swaps at once where there is one offer and no manager has to agree', async () => {
  const { find, press, shifts } = openBakery();
  const shift = find('liam', 'ANSWER_SWAP', ({ settings }) => settings?.subsApproval === false);
  const [offer] = shift.request?.answers ?? [];
  const other = shifts.find(({ _id }) => _id === offer?.eventId);
  const { YES } = EventAnswerResponseStatus;
  const answers = [{ answerId: offer?._id ?? '', responseStatus: YES } as const];
  await press('liam', act(swapEndpoints.answer, { body: { answers } }), shift);
  expect([shift, other].map((one) => one?.memberId)).toEqual(['liam', 'sofia'].map(memberIdOf));
});

it('gives the open shifts of a series to whoever comes first', async () => {
  const { find, press, shifts } = openBakery();
  const shift = find('liam', 'ANSWER_YES', ({ settings }) => settings?.subsApproval === false);
  const { endpoint, call } = answer(Yes) as { endpoint: Endpoint; call: { body: object } };
  await press('liam', { endpoint, call: { body: { ...call.body, all: true } } }, shift);
  const series = shifts.filter(({ code }) => code === shift.code);
  expect(series.map(({ memberId }) => memberId)).toEqual(series.map(() => memberIdOf('liam')));
  expect(series.length).toBeGreaterThan(2);
});

it('keeps open what an open shift wants beyond those who get it', async () => {
  const { find, press, shifts } = openBakery();
  const shift = find('marcus', 'ASSIGN', ({ request }) => request?.openShiftCount === 2);
  await press('marcus', act(assign, { body: { memberIds: [memberIdOf('sofia')] } }), shift);
  const rest = shifts.filter(({ startsAt, memberId }) => startsAt === shift.startsAt && !memberId);
  expect(rest).toMatchObject([
    { request: { openShiftCount: 1, answers: [{ memberId: memberIdOf('liam') }, {}] } },
  ]);
});

it('goes on with a series that would end', async () => {
  const { find, press, shifts } = openBakery();
  const last = find('genevieve', 'EDIT_EVENT', isLastOfSeries);
  const until = last.startsAt + 14 * DAY;
  await press('genevieve', act(extend, { body: { dismiss: false, until } }), last);
  const added = shifts.filter(
    ({ code, startsAt }) => code === last.code && startsAt > last.startsAt,
  );
  expect(
    added.every(({ endsAt, startsAt }) => endsAt - startsAt === last.endsAt - last.startsAt),
  ).toBe(true);
  expect(added).toHaveLength(10);
  expect(isLastOfSeries(last)).toBe(false);
});

it('moves the times of a series and leaves each on its day', async () => {
  const { series, press } = openSeries();
  const shift = found(series[1]);
  const before = series.map(({ startsAt }) => startsAt);
  const changes = { startsAt: shift.startsAt + HOUR, endsAt: shift.endsAt + HOUR, note: 'Later' };
  await press('marcus', act(update, { body: { ...changes, andTheFollowing: true } }), shift);
  expect(series.map(({ startsAt }, index) => startsAt - (before[index] ?? 0))).toEqual([
    0,
    ...series.slice(1).map(() => HOUR),
  ]);
});

it('moves a series to other days of the week, with its rule', async () => {
  const { series, press } = openSeries();
  const shift = found(series[0]);
  const weekdays = (shift.rrule ?? '').replace('FR,SA,SU', 'SA,SU,MO');
  const changes = { startsAt: shift.startsAt + DAY, endsAt: shift.endsAt + DAY };
  await press('marcus', act(update, { body: { ...changes, andTheFollowing: true } }), shift);
  expect(new Set(series.map(({ rrule }) => rrule))).toEqual(new Set([weekdays]));
});

it('takes a shift off the job portal while it is a draft', async () => {
  const { find, press } = openBakery();
  const shift = find('marcus', 'EDIT_MARKET_EVENT');
  const turn = (isDraft: boolean) =>
    press('marcus', act(update, { body: { isDraft, marketSettings: {} } }), shift);
  await turn(true);
  expect(shift.marketRequest?.status).toBe(MarketRequestStatus.inactive);
  await turn(false);
  expect(shift.marketRequest?.status).toBe(MarketRequestStatus.active);
});

it('works premiums out anew after an edit, but for the amounts that somebody has set', async () => {
  const { shifts, press, read } = openBakery();
  const shift = found(shifts.find(({ premiums }) => premiums?.length === 3));
  Object.assign(found(shift.premiums?.[1]), { paidAmount: 12 });
  const { premiums } = await read('olivia', shift);
  expect(premiums?.map(({ paidAmount }) => paidAmount)).toEqual([12.55, 12, 40]);
  await press('olivia', act(update, { body: { premiums } }), shift);
  expect(shift.premiums?.map(({ paidAmount }) => paidAmount)).toEqual([undefined, 12, undefined]);
});

it('finds for each shift of somebody who is away what was chosen', async () => {
  const { press, shifts, ...bakery } = openSeries();
  const series = bakery.series.filter(({ request }) => !request);
  const choices = [
    { cancel: true },
    { archive: true },
    { unchanged: true, memberId: memberIdOf('liam') },
    { asReplacement: true, memberId: memberIdOf('liam') },
    { memberId: memberIdOf('ben') },
    {},
  ];
  const reassignParams = choices.map((choice, index) => ({
    eventId: series[index]?._id,
    ...choice,
  }));
  const body = { memberId: memberIdOf('liam'), reassignParams, optimizeRecurrence: false };
  await press('marcus', { endpoint: reassign as Endpoint, call: { body } }, found(series[0]));
  expect(
    series
      .slice(0, 6)
      .map((shift) => [
        shifts.includes(shift) && !shift.isCancelled,
        shift.memberId,
        shift.request?.type,
      ]),
  ).toEqual([
    [false, memberIdOf('liam'), undefined],
    [false, memberIdOf('liam'), undefined],
    [true, memberIdOf('liam'), undefined],
    [true, memberIdOf('liam'), EventRequestType.Replacement],
    [true, memberIdOf('ben'), undefined],
    [true, undefined, EventRequestType.OpenShift],
  ]);
});

/** Liam's published shifts to come on one line of the roster. */
function openSeries() {
  const bakery = openBakery();
  const { code } = bakery.find('liam', 'REQUEST_SWAP');
  const isMeant = (shift: Shift) =>
    shift.code === code && bakery.can('marcus', shift, 'CANCEL_EVENT');
  return { ...bakery, series: bakery.shifts.filter(isMeant) };
}

it.each<[string, RecurrenceRequest, number[]]>([
  ['this one', {}, [2]],
  ['the following ones', { andTheFollowing: true }, [2, 3, 4, 5, 6, 7]],
  ['those until a date', { andTheFollowing: true, toDate: Date.parse('2025-06-15') }, [2, 3, 4]],
  ['all', { all: true }, [0, 1, 2, 3, 4, 5, 6, 7]],
])('cancels %s of a series', async (_, scope, cancelled) => {
  const { series, press } = openSeries();
  await press('marcus', act(cancel, { body: { isCancelled: true, ...scope } }), found(series[2]));
  expect(series.flatMap(({ isCancelled }, index) => (isCancelled ? index : []))).toEqual(cancelled);
});

it.each<
  [string, (series: Shift[], shifts: Shift[]) => Shift | undefined, Code, string, errors: number]
>([
  ['the first to come', (series) => series[0], 'CANCEL_EVENT', 'on,warns', 0],
  ['one in between', (series) => series[2], 'CANCEL_EVENT', 'on,on,warns', 0],
  ['one of a series with paid hours', (series) => series[2], 'DELETE_EVENT', 'on,on,off', 0],
  [
    'a paid one',
    ([one], shifts) => shifts.find(({ code, clocking }) => code === one?.code && clocking?.locked),
    'DELETE_EVENT',
    'off,off',
    1,
  ],
  ['a single one', (_, shifts) => shifts.find(({ rrule }) => !rrule), 'EDIT_EVENT', 'on', 0],
  [
    'one that others are invited to',
    (_, shifts) => shifts.find(({ code, request }) => code === 'LF-201' && request),
    'ANSWER_NO',
    'on,on',
    0,
  ],
])('offers for %s the scopes that make a difference', async (_, pick, action, expected, errors) => {
  const { series, shifts, press } = openSeries();
  const asked = act(eventEndpoints.getRecurrenceOptions, { body: { action, includeErrors: true } });
  const answered = (await press('marcus', asked, found(pick(series, shifts)))) as {
    options: RecurrenceOption[];
    errors: string[];
  };
  const looks = answered.options.map(({ disabled, warning }) =>
    disabled ? 'off' : warning ? 'warns' : 'on',
  );
  expect([looks.join(), answered.errors.length]).toEqual([expected, errors]);
});

it('gives a break to somebody who works as planned', async () => {
  const { shifts, press } = openBakery();
  const at = Date.parse('2025-06-04T19:00Z');
  const isWorking = ({ memberId, clocking }: Shift) =>
    memberId === memberIdOf('marcus') &&
    (clocking?.in?.at ?? at) < at &&
    (clocking?.out?.at ?? 0) > at;
  const shift = found(shifts.find(isWorking));
  await press('marcus', act(clockingEndpoints.breakAt, { body: { at, isPaying: true } }), shift);
  expect(shift.clocking?.breaks?.at(-1)).toMatchObject({ in: { at }, out: {}, isPaying: true });
});

it('plans a series for each of two members, changes its days, and ends it', async () => {
  const { shifts, press } = openBakery();
  const one = found(shifts.find(({ teamId, skillId }) => teamId && skillId === 'barista'));
  const { teamId, skillId, locationId } = one;
  const startsAt = Date.parse('2025-06-06T10:00Z');
  const rrule = 'FREQ=WEEKLY;BYDAY=FR;COUNT=3';
  const memberIds = ['liam', 'ben'].map(memberIdOf);
  const body = {
    type: EventType.Shift,
    startsAt,
    endsAt: startsAt + 8 * HOUR,
    timeZone: 'America/Toronto',
    teamId,
    skillId,
    locationId,
    rrule,
    memberIds,
    openShiftCount: 0,
    hideEndsAt: false,
    isDraft: false,
    isStandby: false,
    standbyExpireInM: null,
    excludedMemberIds: [],
    extraMemberIds: [],
    prefMemberIds: [],
    prefRespTimeInM: 0,
    qualifications: [],
    settings: { breakPeriodInM: 0, paidBreaks: [] },
    clockingSettings: {},
  };
  const before = new Set(shifts);
  const daysOf = (memberId: string | undefined) =>
    shifts
      .filter((shift) => !before.has(shift) && shift.memberId === memberId)
      .map((shift) => new Date(shift.startsAt).getUTCDate())
      .join(' ');
  const plan = { endpoint: create as Endpoint, call: { body } };
  await expect(press('liam', plan, one)).rejects.toMatchObject({ status: 403 });
  await press('marcus', plan, one);
  expect(memberIds.map(daysOf)).toEqual(['6 13 20', '6 13 20']);

  const first = found(shifts.find((shift) => !before.has(shift)));
  const next = found(shifts.find(({ code, _id }) => code === first.code && _id !== first._id));
  next.memberId = memberIds[1];
  const twice = { rrule: 'FREQ=WEEKLY;BYDAY=MO,FR;COUNT=3' };
  const asked = { action: 'EDIT_EVENT', payload: twice, includeErrors: true };
  expect(
    await press('marcus', act(eventEndpoints.getRecurrenceOptions, { body: asked }), first),
  ).toMatchObject({ options: [{ request: { andTheFollowing: true } }] });
  await press('marcus', act(update, { body: { ...twice, andTheFollowing: true } }), first);
  // Whoever has got one of them keeps it.
  expect(memberIds.map(daysOf)).toEqual(['6 9', '13 6 13 20']);
  await press('marcus', act(update, { body: { rrule: null, all: true } }), first);
  expect(shifts.filter((shift) => !before.has(shift) && shift.rrule)).toHaveLength(3);
});
