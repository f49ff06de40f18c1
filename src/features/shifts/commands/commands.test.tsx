import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';
import { DateTime } from 'luxon';
import type { ComponentProps, PropsWithChildren } from 'react';
import { deserialize } from '@/http/deserialize';
import { HttpError } from '@/http/HttpError';
import { httpClient } from '@/http/httpClients';
import { queryClient } from '@/http/queryClient';
import { startI18n } from '@/i18n/i18n';
import { SessionContext } from '@/model/account/SessionContext';
import { Group } from '@/model/organisation/Group';
import { Member } from '@/model/organisation/Member';
import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { DialogsContext } from '@/http/DialogsContext';
import type { ActionCode } from './ActionCode';
import { useEventCommandContext } from './EventCommandContext';
// Loaded here, it takes no test's time.
import './EventCommandDialogs';
import { EventCommandProvider } from './EventCommandProvider';
import type { EventCommandExtraParams } from './ScheduleEventBaseCommand';
import { useScheduleEventCommands } from './useScheduleEventCommands';

jest.mock('@/http/tokenStore', () => ({
  ...jest.requireActual('@/http/tokenStore'),
  currentGroupId: async () => 'g',
}));

jest.mock('@/startup/storage', () => ({
  storage: { getMap: () => undefined, getString: () => undefined },
}));
jest.mock('@react-native-community/datetimepicker', () => 'DateTimePicker');

const mockClose = jest.fn();
jest.mock('@/ui/useCloseScreen', () => ({ useCloseScreen: () => mockClose }));

const navigation = {
  navigate: jest.fn(),
  isFocused: jest.fn(() => true),
  getState: jest.fn(() => ({ routeNames: ['EventAssign', 'EventSwap'] })),
  addListener: () => () => undefined,
};
const dialogs = { alert: jest.fn(), confirm: jest.fn(), prompt: jest.fn() };
const session = {
  currentMember: deserialize(Member, { _id: 'me', isAdmin: true }),
  currentGroup: deserialize(Group, { _id: 'g' }),
};

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <DialogsContext value={dialogs}>
      <SessionContext value={session}>
        <EventCommandProvider>
          <NavigationContext
            value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}
          >
            {children}
          </NavigationContext>
        </EventCommandProvider>
      </SessionContext>
    </DialogsContext>
  </QueryClientProvider>
);

/** What the service says to each kind of request; everything else is carried out. */
const answers: Record<string, unknown> = {};
const request = jest.spyOn(httpClient.transport, 'request');
const invalidate = jest.spyOn(queryClient, 'invalidateQueries');

const scopes = [
  { text: 'Only this one', request: {} },
  { text: 'All of them', request: { all: true } },
];

beforeAll(() => startI18n('en'));
beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(answers, { affinity: {}, options: { options: scopes, errors: [] } });
  request.mockImplementation(async ({ url = '' }) => {
    const given = answers[url.split('/').at(-1) ?? ''] ?? {};
    if (given instanceof Error) throw given;
    return given;
  });
});
afterEach(() => queryClient.clear());

const isQuestion = ({ method, url = '' }: AxiosRequestConfig) =>
  method === 'GET' || /(recurrence\/options|events\/seen)$/.test(url);

const sent = () =>
  request.mock.calls
    .filter(([config]) => !isQuestion(config))
    .map(([{ method, url, data, params }]) => [
      `${method} ${url?.replace('/v1/groups/g/', '')}`,
      ...[data, params].filter(Boolean),
    ]);

const bare = { _id: 'e', memberId: 'ann', teamId: 't', startsAt: 0, endsAt: 1 };

function start(code: `${ActionCode}`, shift: object = {}, given?: EventCommandExtraParams) {
  const { result } = renderHook(
    () => ({ ...useScheduleEventCommands(), ...useEventCommandContext() }),
    { wrapper },
  );
  const callbacks = { onSuccess: jest.fn(), onFailure: jest.fn() };
  answers.e = { events: [{ ...bare, ...shift }] };
  /** A press on the button, beside the shift and what is offered for it as the screen shows them by then. */
  const run = async (shown = shift, linkedEvents?: object[]) => {
    const answered = deserialize(GetEventResponse, {
      events: [{ ...bare, ...shown }],
      linkedEvents,
      locations: [{ _id: 'l', locData: { address: '1 Main Street' } }],
    });
    const [event] = eventsRelationsMapper.mapEventsWithRelations(answered, {
      linkedEvents: answered.linkedEvents,
    });
    const command = event && result.current.createCommand(event, code as ActionCode, given);
    if (!command) throw new Error(`There is no command for ${code}`);
    await act(() =>
      result.current.executeCommand(command, callbacks.onSuccess, callbacks.onFailure),
    );
  };
  return { run, dismiss: () => act(() => result.current.dismissCommand()), ...callbacks };
}

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
  });

/** Keeps the answer to whatever is sent from now on, until it is let go. */
function holdWrites() {
  let answer: (value: object) => void = () => {};
  const answerAll = request.getMockImplementation();
  request.mockImplementation(async (config) =>
    isQuestion(config) ? answerAll?.(config) : new Promise((resolve) => (answer = resolve)),
  );
  return () => act(async () => answer({}));
}

/** Says yes to each question, with a note and for the whole series where that is offered. */
async function answer(questions: (string | RegExp)[]) {
  for (const question of questions) {
    expect(await screen.findByText(question)).toBeOnTheScreen();
    const note = screen.queryByLabelText(/^Note/);
    if (note) fireEvent.changeText(note, 'ill');
    const all = screen.queryByRole('radio', { name: 'All of them' });
    if (all) fireEvent.press(all);
    await press('Yes');
  }
}

const open = { memberId: null };
const series = { rrule: 'FREQ=WEEKLY;BYDAY=MO' };
const undecided = { status: ApprovalStatus.NEEDS_APPROVAL };
const refused = { status: ApprovalStatus.REFUSED };
const openSeries = { ...open, ...series };
const published = { marketRequest: { status: MarketRequestStatus.active } };
const requested = (type: EventRequestType) => ({
  request: {
    type,
    answers: [
      { _id: 'mine', memberId: 'me', eventId: 'x' },
      { _id: 'other', memberId: 'me', eventId: 'y' },
      { _id: 'his', memberId: 'bob', eventId: 'z', status: EventAnswerStatus.Selected },
    ],
  },
});
const invited = requested(EventRequestType.OpenShift);
const swap = requested(EventRequestType.Swap);
const howToApply = (action: string) => `What would you like to ${action}?`;
const really = (action: string) => `Do you really want to ${action}?`;
const yes = { eventId: 'e', answerId: 'mine', responseStatus: 1, note: 'ill' };
const no = { ...yes, responseStatus: 0 };

type Case = [
  code: `${ActionCode}`,
  asks: (string | RegExp)[],
  sends: unknown[],
  shift?: object,
  given?: EventCommandExtraParams,
];

const cases: Case[] = [
  [
    'ANSWER_YES',
    [really('show your interest on this shift')],
    ['POST events/e/answer', yes],
    invited,
  ],
  [
    'ANSWER_YES',
    [howToApply('show your interest')],
    ['POST events/e/answer', { ...yes, all: true }],
    { ...invited, ...series },
  ],
  [
    'ANSWER_YES',
    [really('assign this shift')],
    ['POST events/e/answer', { ...yes, answerId: 'his', note: '' }],
    invited,
    { memberId: 'bob', answerId: 'his' },
  ],
  ['ANSWER_NO', [really('refuse this shift')], ['POST events/e/answer', no], invited],
  [
    'ANSWER_NO',
    [really('refuse this shift'), howToApply('decline')],
    ['POST events/e/answer', { ...no, all: true }],
    { ...invited, ...series },
  ],
  ['ANSWER_YES_AS_MANAGER', [really('take this shift')], ['POST events/e/take', {}], open],
  [
    'ANSWER_YES_AS_MANAGER',
    [howToApply('accept')],
    ['POST events/e/take', { all: true }],
    openSeries,
  ],
  [
    'ACCEPT_SWAP',
    [really('swap this shift')],
    ['POST events/e/answer', { ...yes, answerId: 'other' }],
    swap,
    { answerId: 'other' },
  ],
  ['APPROVE_EVENT', [really('approve')], ['POST events/e/approve', { isApproved: true }]],
  [
    'DENY_EVENT',
    [really('decline')],
    ['POST events/e/approve', { isApproved: false, refusalReason: 'ill' }],
  ],
  [
    'APPROVE_REQUEST',
    [really('approve')],
    ['POST events/e/request/approve', { isApproved: true }],
    { request: { approvalState: { status: ApprovalStatus.NEEDS_APPROVAL } } },
  ],
  [
    'DENY_REQUEST',
    [really('decline')],
    ['POST events/e/request/approve', { isApproved: false, refusalReason: 'ill' }],
  ],
  [
    'CONFIRM_EVENT',
    [/^This shift is on standby/],
    ['POST events/e/confirm', {}],
    { isStandby: true },
  ],
  ['SET_DRAFT', [], ['PUT events/e', { isDraft: true }]],
  [
    'SET_DRAFT',
    [howToApply('convert to draft')],
    ['PUT events/e', { isDraft: true, all: true }],
    series,
  ],
  ['SET_OPEN', [], ['PUT events/e', { memberIds: null }]],
  ['RESTORE_EVENT', [], ['POST events/e/cancel', { isCancelled: false }], { isCancelled: true }],
  [
    'PUBLISH_EVENT',
    [really('publish this shift')],
    ['POST events/e/publish', {}],
    { ...series, isDraft: true },
  ],
  [
    'PUBLISH_EVENT',
    [really('publish this shift'), howToApply('publish')],
    ['POST events/e/publish', { all: true }],
    openSeries,
  ],
  [
    'PUBLISH_EVENT',
    [really('publish this shift')],
    ['POST events/e/publish', {}],
    { ...open, ...published },
  ],
  ['CANCEL_EVENT', [really('cancel this shift')], ['POST events/e/cancel', { isCancelled: true }]],
  [
    'CANCEL_EVENT',
    [really('cancel this shift'), howToApply('cancel')],
    ['POST events/e/cancel', { isCancelled: true, all: true, reason: 'ill' }],
    series,
  ],
  ['DELETE_EVENT', [really('delete this shift')], ['DELETE events/e']],
  [
    'DELETE_EVENT',
    [really('delete this shift'), howToApply('delete')],
    ['DELETE events/e', { all: true }],
    series,
  ],
  [
    'PUBLISH_TO_MARKET',
    ['Please confirm the publication of this shift to Tandro job portal.'],
    ['POST events/e/publish/market', {}],
    { locationId: 'l' },
  ],
  [
    'UNPUBLISH_FROM_MARKET',
    ['Please confirm the removal of this shift to Tandro job portal.'],
    ['POST events/e/unpublish/market'],
    published,
  ],
  [
    'CANCEL_REPLACEMENT_REQUEST',
    [/^Do you really want to cancel your replacement\? After/],
    ['DELETE events/e/request'],
    { ...requested(EventRequestType.Replacement), memberId: 'me' },
  ],
  ['CANCEL_SWAP_REQUEST', [really('cancel your swap request')], ['DELETE events/e/request'], swap],
  ['DISMISS_REQUEST', [really('cancel your swap request')], ['DELETE events/e/request'], swap],
  [
    'DISMISS_REQUEST',
    [really('cancel your replacement request')],
    ['DELETE events/e/request'],
    requested(EventRequestType.Replacement),
  ],
  [
    'ANSWER_SWAP_YES',
    [],
    [
      'POST events/e/answer/swap',
      {
        answers: [
          { answerId: 'mine', responseStatus: 0 },
          { answerId: 'other', responseStatus: 1 },
        ],
      },
    ],
    swap,
    { selectedEventIds: ['y', 'z'] },
  ],
  [
    'ANSWER_SWAP_NO',
    [],
    [
      'POST events/e/answer/swap',
      {
        answers: [
          { answerId: 'mine', responseStatus: 0 },
          { answerId: 'other', responseStatus: 0 },
        ],
      },
    ],
    swap,
  ],
  [
    'ANSWER_SWAP_FINAL_CHOICE',
    [],
    ['POST events/swap', { eventId: 'e', withEventId: 'y' }],
    swap,
    { selectedEventId: 'y' },
  ],
  ['APPROVE_SWAP_AS_MANAGER', [], ['POST events/swap', { eventId: 'e', withEventId: 'z' }], swap],
  [
    'INVITE_NEXT',
    ['Are you sure you want to preempt future invitations?'],
    ['POST events/e/invitations/next'],
    { ...openSeries, request: { type: EventRequestType.OpenShift, answers: [] } },
  ],
  [
    'CREATE_INVITATIONS',
    [really('invite this employee now'), howToApply('invite more')],
    ['POST events/e/invitations/', { memberIds: ['bob'], all: true }],
    openSeries,
    { memberIds: ['bob'] },
  ],
  [
    'RESEND_INVITATION',
    [really('resend an invitation')],
    ['POST events/e/invitations/his/resend'],
    invited,
    { answerId: 'his' },
  ],
  [
    'CANCEL_INVITATION',
    [really('cancel this invitation')],
    ['DELETE events/e/invitations/his'],
    invited,
    { answerId: 'his' },
  ],
  [
    'ASSIGN_CANDIDATE',
    [really('assign this shift'), howToApply('assign')],
    ['POST events/e/assign', { memberIds: ['bob'], all: true }],
    openSeries,
    { memberId: 'bob' },
  ],
  ['CLOCKING_VALIDATION', [really('approve the timesheet')], ['PATCH clockings/e/validate']],
];

const ofLists = [
  'events/stats/get',
  'dashboard/get',
  'dashboard/employee/get',
  'dashboard/past/get',
  'events/home',
  'events/get',
  'events/day/statuses/get',
  'events/timesheets/{memberId}/grouped/get',
  'members/{memberId}/workinghours',
];
const ofShift = [
  'events/{eventId} e',
  'events/{eventId}/actions e',
  'clockings/{eventId} e',
  'clockings/{eventId}/status e',
  'invitations/{eventId}/nextsubstitutes e',
  ...ofLists,
];
const staleKeys = () =>
  invalidate.mock.calls.map(([filters]) => {
    const [{ path }, ...ids] = (filters?.queryKey ?? []) as [{ path: string }, ...string[]];
    return [path.replace('v1/groups/{groupId}/', ''), ...ids].join(' ');
  });

it.each(cases)('%s asks %j, and survives a refusal', async (...row) => {
  const [code, asks, sends, shift, given] = row;
  const { run, onSuccess, onFailure } = start(code, shift, given);
  const carryOut = request.getMockImplementation();
  request.mockImplementation(async (config) => {
    if (isQuestion(config)) return carryOut?.(config);
    throw new HttpError('Too late', 400, {});
  });
  await run();
  await answer(asks);
  expect(dialogs.alert).toHaveBeenCalledWith(undefined, { message: 'Too late', variant: 'error' });
  // The shift may no longer be what it was when the button was drawn.
  expect(staleKeys()).toEqual(ofShift);

  // What was typed or chosen is still there; without it the person presses the action's button again.
  request.mockImplementation(carryOut);
  const isKept = screen.queryByText('Yes') !== null;
  expect(onFailure).toHaveBeenCalledTimes(isKept ? 0 : 1);
  if (isKept) await press('Yes');
  else {
    await run();
    await answer(asks);
  }
  expect(sent()).toEqual([sends, sends]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Yes')).toBeNull();
  expect(staleKeys()).toEqual([...ofShift, ...(code === 'DELETE_EVENT' ? ofLists : ofShift)]);
  expect(mockClose).toHaveBeenCalledTimes(code === 'DELETE_EVENT' ? 1 : 0);
});

const answered = (id: string, status: EventAnswerStatus) => ({
  request: {
    ...swap.request,
    answers: swap.request.answers.map((one) =>
      one._id === id ? { ...one, status, note: 'ill' } : one,
    ),
  },
});

/** What the shift of the first case of each action looks like once the action has been carried out. */
const outcomes: Partial<Record<ActionCode, object>> = {
  ACCEPT_SWAP: answered('other', EventAnswerStatus.Selected),
  ANSWER_NO: answered('mine', EventAnswerStatus.Refused),
  ANSWER_SWAP_FINAL_CHOICE: answered('other', EventAnswerStatus.Selected),
  ANSWER_SWAP_NO: {
    request: {
      answers: ['mine', 'other'].map((_id) => ({
        _id,
        memberId: 'me',
        status: EventAnswerStatus.Refused,
      })),
    },
  },
  ANSWER_SWAP_YES: {
    request: {
      answers: [
        { _id: 'mine', memberId: 'me', eventId: 'x', status: EventAnswerStatus.Refused },
        { _id: 'other', memberId: 'me', eventId: 'y', status: EventAnswerStatus.Needs_approval },
      ],
    },
  },
  ANSWER_YES: answered('mine', EventAnswerStatus.Needs_approval),
  ANSWER_YES_AS_MANAGER: { memberId: 'me' },
  APPROVE_EVENT: { approvalState: { status: ApprovalStatus.APPROVED } },
  APPROVE_REQUEST: swap,
  APPROVE_SWAP_AS_MANAGER: { memberId: 'bob' },
  ASSIGN_CANDIDATE: { memberId: 'bob' },
  CANCEL_EVENT: { isCancelled: true },
  CANCEL_INVITATION: { request: { ...swap.request, answers: [] } },
  CANCEL_REPLACEMENT_REQUEST: {},
  CANCEL_SWAP_REQUEST: {},
  CLOCKING_VALIDATION: { clocking: { status: EventClockingStatus.VALIDATED } },
  CONFIRM_EVENT: { isStandby: false },
  CREATE_INVITATIONS: invited,
  DENY_EVENT: { approvalState: { status: ApprovalStatus.REFUSED } },
  DELETE_EVENT: new HttpError('There is no such shift', 404, {}),
  DENY_REQUEST: { request: { approvalState: { status: ApprovalStatus.REFUSED } } },
  DISMISS_REQUEST: {},
  INVITE_NEXT: invited,
  PUBLISH_EVENT: { isDraft: false },
  PUBLISH_TO_MARKET: published,
  RESEND_INVITATION: { request: { answers: [{ _id: 'his', resentAt: 1 }] } },
  RESTORE_EVENT: { isCancelled: false },
  SET_DRAFT: { isDraft: true },
  SET_OPEN: open,
  UNPUBLISH_FROM_MARKET: {},
};

it.each(Object.entries(outcomes))('%s is sent again only while it is not done', async (...row) => {
  const [code, outcome] = row;
  const [, asks, , shift, given] = cases.find(([name]) => name === code) ?? [];
  const { run, onSuccess } = start(code as ActionCode, shift, given);
  const answerAll = request.getMockImplementation();
  request.mockImplementation(async (config) => {
    if (isQuestion(config)) return answerAll?.(config);
    throw new HttpError('');
  });
  const tryOnce = async () => {
    if (screen.queryByText('Yes')) return press('Yes');
    await run();
    await answer(asks ?? []);
  };
  const show = (now: object) => {
    answers.e = now instanceof Error ? now : { events: [{ ...bare, ...now }] };
  };
  await tryOnce();
  expect(staleKeys()).toContain('events/{eventId} e');
  show({ ...shift });
  await tryOnce();
  show(outcome);
  await tryOnce();
  expect(sent()).toHaveLength(2);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it.each(['ANSWER_SWAP_FINAL_CHOICE'] as const)(
  '%s is not sent twice by somebody who sees the outcome already',
  async (code) => {
    const [, asks = [], , shift, given] = cases.find(([name]) => name === code) ?? [];
    const { run, onSuccess } = start(code, shift, given);
    const answerAll = request.getMockImplementation();
    request.mockImplementation(async (config) => {
      if (isQuestion(config)) return answerAll?.(config);
      throw new HttpError('');
    });
    await run();
    await answer(asks);
    const now = { ...bare, memberId: 'me', request: { answers: invited.request.answers } };
    answers.e = { events: [now] };
    await run(now);
    await answer(asks);
    expect(sent()).toHaveLength(1);
    expect(onSuccess).toHaveBeenCalledTimes(1);
  },
);

const replacement = requested(EventRequestType.Replacement);
const ofE = { eventId: 'e' };

it.each<[`${ActionCode}`, screen: string, params: object, shift?: object]>([
  ['ANSWER_SWAP', 'SwapRequestModal', ofE],
  ['APPROVE_REQUEST', 'ReplacementModal', { ...ofE, action: 'confirm' }, replacement],
  ['APPROVE_SWAP_FINAL_CHOICE', 'SwapRequestApproveModal', ofE],
  ['APPROVE_SWAP_REQUEST', 'SwapRequestApproveModal', ofE],
  [
    'CREATE_LEAVE_REQUEST',
    'LeaveRequestCreateModal',
    {
      isCreating: true,
      forMemberId: 'ann',
      fromDate: DateTime.fromMillis(0),
      toDate: DateTime.fromMillis(1),
    },
  ],
  ['CREATE_REPLACEMENT_REQUEST', 'ReplacementModal', { ...ofE, action: 'create' }],
  ['EDIT_EVENT', 'EventManageModal', ofE],
  ['REASSIGN', 'EventAssign', ofE],
  ['REQUEST_SWAP', 'EventSwap', ofE],
  ['SWAP_FINAL_CHOICE', 'SwapRequestFinalChoiceModal', ofE],
])('%s opens %s and asks the service nothing', async (...row) => {
  const [code, name, params, shift] = row;
  const { run, onSuccess } = start(code, shift);
  await run();
  expect(navigation.navigate).toHaveBeenCalledWith(name, params);
  expect(onSuccess).toHaveBeenCalledWith(undefined);
  expect(request).not.toHaveBeenCalled();
});

it('closes the screen that it was started from', async () => {
  const { run, onSuccess } = start('GO_BACK');
  await run();
  expect(mockClose).toHaveBeenCalledTimes(1);
  expect(onSuccess).toHaveBeenCalledWith(undefined);
});

it.each([
  [{}, 'Select a location'],
  [{ locationId: 'without address' }, /does not contain an address/],
])('publishes no shift whose candidates would not know where to go: %j', async (shift, text) => {
  const { run, onFailure } = start('PUBLISH_TO_MARKET', shift);
  await run();
  expect(screen.getByText(text)).toBeOnTheScreen();
  await press('OK');
  expect(screen.queryByText(text)).toBeNull();
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(request).not.toHaveBeenCalled();
});

it('changes in a sheet what candidates see', async () => {
  const marketRequest = { _id: 'm', status: MarketRequestStatus.active, hourlyWages: [20] };
  const { run, onSuccess, onFailure } = start('EDIT_MARKET_EVENT', { marketRequest });
  await run();
  expect(screen.queryByText(/this shift and the following/)).toBeNull();
  await press('Cancel');
  expect(onFailure).toHaveBeenCalledTimes(1);

  // Written on the web while the sheet was open.
  const positionDescriptions = { en: 'Bakes' };
  answers.e = {
    events: [{ _id: 'e', marketRequest }],
    marketEvents: [{ _id: 'm', positionDescriptions }],
  };
  await run();
  fireEvent.press(screen.getByRole('radio', { name: 'do not show salary' }));
  await press('Select');
  expect(sent()).toEqual([
    ['PATCH events/e/marketRequest', { hourlyWages: null, positionDescriptions }],
  ]);
  expect(staleKeys()).toEqual(['events/{eventId} e']);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

it('opens a screen of the shift together with the shift from a list', async () => {
  navigation.getState.mockReturnValueOnce({ routeNames: ['Dashboard'] });
  await start('ASSIGN').run();
  const inside = { screen: 'EventAssign', params: ofE };
  expect(navigation.navigate).toHaveBeenCalledWith('EventDetailModal', inside);
});

it('runs one action at a time, once, until it has its answer', async () => {
  const { run, onSuccess, onFailure } = start('CONFIRM_EVENT', { isStandby: true });
  await run();
  await run();
  expect(onFailure).toHaveBeenCalledTimes(1);

  const carryOut = holdWrites();
  const yesButton = screen.getByRole('button', { name: 'Yes' });
  await act(async () => {
    fireEvent.press(yesButton);
    fireEvent.press(yesButton);
  });
  expect(yesButton).toBeBusy();
  await press('No');
  await carryOut();
  expect(sent()).toHaveLength(1);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

it('goes on with an action whose answer nobody waits for any more', async () => {
  jest.useFakeTimers();
  const { run, onSuccess, onFailure } = start('CONFIRM_EVENT', { isStandby: true });
  await run();
  let refuse: (reason: Error) => void = () => {};
  const answerAll = request.getMockImplementation();
  request.mockImplementation(async (config) =>
    isQuestion(config) ? answerAll?.(config) : new Promise((_, reject) => (refuse = reject)),
  );
  await press('Yes');
  act(() => jest.advanceTimersByTime(10_000));
  await press('No');
  expect(screen.queryByRole('button', { name: 'No' })).toBeNull();
  expect(onFailure).toHaveBeenCalledTimes(1);
  // The next one waits for none before it, and hears nothing of its failure but the alert.
  if (answerAll) request.mockImplementation(answerAll);
  await run();
  await act(async () => refuse(new Error()));
  expect(dialogs.alert).toHaveBeenCalledTimes(1);
  expect(onFailure).toHaveBeenCalledTimes(1);
  await press('Yes');
  expect(onSuccess).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('ends no action with the answer to one that was given up before it', async () => {
  const { run, dismiss, onSuccess } = start('CONFIRM_EVENT', { isStandby: true });
  const carryOut = holdWrites();
  await run();
  await press('Yes');
  dismiss();
  await run();
  await carryOut();
  expect(onSuccess).not.toHaveBeenCalled();
  await press('Yes');
  await carryOut();
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it('keeps nobody at what candidates see, and ends no later action when that is saved at last', async () => {
  jest.useFakeTimers();
  const { run, onSuccess, onFailure } = start('EDIT_MARKET_EVENT');
  await run();
  const carryOut = holdWrites();
  await press('Select');
  await press('Cancel');
  expect(onFailure).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(10_000));
  await press('Cancel');
  expect(onFailure).toHaveBeenCalledTimes(1);
  await run();
  await carryOut();
  expect(onSuccess).not.toHaveBeenCalled();
  await press('Select');
  await carryOut();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('sends nothing again that was confirmed anew before its first answer came', async () => {
  const { run, dismiss, onSuccess } = start('CONFIRM_EVENT', { isStandby: true });
  const carryOut = holdWrites();
  await run();
  await press('Yes');
  dismiss();
  await run();
  await press('Yes');
  answers.e = { events: [{ ...bare }] };
  await carryOut();
  expect(sent()).toHaveLength(1);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it.each(cases)('%s asks %j, and leaves a shift that a colleague has just moved', async (...row) => {
  const [code, asks, , shift, given] = row;
  const { run, onFailure } = start(code, shift, given);
  const members = [{ _id: 'zoe', fName: 'Zoé', lName: 'Wong' }];
  const moved = { startsAt: 2, endsAt: 3, updatedByMemberId: 'zoe' };
  answers.e = { events: [{ ...bare, ...shift, ...moved }], members };
  await run();
  await answer(asks);
  expect(dialogs.alert).toHaveBeenCalledWith(undefined, {
    message: expect.stringContaining('Updated by Zoé Wong'),
    variant: 'error',
  });
  expect(sent()).toEqual([]);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

it('approves the hours of a list that tells less of a shift than the shift itself', async () => {
  const hours = { clocking: { breakDurationInM: 30 } };
  const { run } = start('CLOCKING_VALIDATION', hours);
  const premiums = [{ _id: 'night', paidAmount: 12 }];
  answers.e = { events: [{ ...bare, ...hours, ...invited, premiums }] };
  await run();
  await answer([really('approve the timesheet')]);
  expect(sent()).toHaveLength(1);
});

it.each([
  ['DELETE_EVENT', 'delete this shift', invited],
  ['DELETE_EVENT', 'delete this shift', { clocking: { in: { at: 1 } } }],
  [
    'CLOCKING_VALIDATION',
    'approve the timesheet',
    { premiums: [{ _id: 'night', paidAmount: 12 }] },
  ],
] as const)(
  '%s waits where the shift itself has told of less than there is now',
  async (...row) => {
    const [code, action, added] = row;
    const { run } = start(code);
    const [shown] = (await eventsService.get('e')).events;
    answers.e = { events: [{ ...bare, ...added }] };
    await run(shown);
    await answer([really(action)]);
    expect(sent()).toEqual([]);
  },
);

it('approves no hours that a colleague has corrected since, though one has planned the shift oneself', async () => {
  const planned = { updatedAt: 1, updatedByMemberId: 'me' };
  const { run } = start('CLOCKING_VALIDATION', { ...planned, clocking: { breakDurationInM: 30 } });
  const corrected = { breakDurationInM: 0, updatedAt: 2, updatedByMemberId: 'zoe' };
  answers.e = { events: [{ ...bare, ...planned, clocking: corrected }] };
  await run();
  await answer([really('approve the timesheet')]);
  expect(sent()).toEqual([]);
  // One's own correction may be newer than what the screen shows.
  answers.e = { events: [{ ...bare, ...planned, clocking: { ...corrected, ...planned } }] };
  await run();
  await answer([really('approve the timesheet')]);
  expect(sent()).toHaveLength(1);
});

it('exchanges a shift for another one only on the day that was shown', async () => {
  const { run } = start('APPROVE_SWAP_AS_MANAGER', swap);
  const moved = { _id: 'z', startsAt: 7, endsAt: 8 };
  answers.e = { events: [{ ...bare, ...swap }], linkedEvents: [moved] };
  await run(swap, [{ ...moved, startsAt: 5, endsAt: 6 }]);
  expect(sent()).toEqual([]);
  await run(swap, [moved]);
  expect(sent()).toHaveLength(1);
});

it.each([
  ['DENY_EVENT', {}, [really('decline')]],
  ['CANCEL_EVENT', series, [really('cancel this shift'), howToApply('cancel')]],
] as const)(
  '%s keeps the reason that was typed while a colleague has moved the shift',
  async (...row) => {
    const [code, shift, asks] = row;
    const { run } = start(code, shift);
    const moved = { ...shift, startsAt: 2, endsAt: 3 };
    answers.e = { events: [{ ...bare, ...moved }] };
    await run();
    await answer([...asks]);
    await run(moved);
    if (asks.length > 1) await press('Yes');
    expect(await screen.findByLabelText(/^Note/)).toHaveDisplayValue('ill');
  },
);

it.each([
  [
    'DENY_EVENT',
    { approvalState: undecided },
    { approvalState: refused, approvalUpdatedByMemberId: 'zoe' },
  ],
  [
    'DENY_REQUEST',
    { request: { approvalState: undecided } },
    { request: { approvalState: refused }, requestApprovalMemberId: 'zoe' },
  ],
  ['CANCEL_EVENT', series, { isCancelled: true, updatedByMemberId: 'zoe' }],
] as const)('%s is not taken for done by a colleague who gave no reason', async (...row) => {
  const [code, shift, outcome] = row;
  const { run, onSuccess } = start(code, shift);
  answers.e = { events: [{ ...bare, ...shift, ...outcome }] };
  await run();
  if (code === 'CANCEL_EVENT') {
    await press('Yes');
    fireEvent.press(await screen.findByRole('radio', { name: 'Only this one' }));
  }
  fireEvent.changeText(screen.getByLabelText(/^Note/), 'ill');
  await press('Yes');
  expect(dialogs.alert).toHaveBeenCalledTimes(1);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(sent()).toEqual([]);
});

it.each([
  ['INVITE_NEXT', [/preempt future invitations/], open],
  ['DISMISS_REQUEST', [/^Do you really want to cancel your/], {}],
] as const)('%s is done from a list that tells of no requests', async (code, asks, shift) => {
  const { run } = start(code, shift);
  answers.e = { events: [{ ...bare, ...shift, ...invited }] };
  await run();
  await answer([...asks]);
  expect(sent()).toHaveLength(1);
});

it('gives a shift to nobody who has just refused it', async () => {
  const { run, onFailure } = start('ANSWER_YES', invited, { memberId: 'bob', answerId: 'his' });
  const refusal = { _id: 'his', memberId: 'bob', status: EventAnswerStatus.Refused };
  const request = { ...invited.request, answers: [refusal] };
  const members = [{ _id: 'bob', fName: 'Bob', lName: 'Roy' }];
  answers.e = { events: [{ ...bare, request }], members };
  await run();
  await answer([really('assign this shift')]);
  expect(dialogs.alert).toHaveBeenCalledWith(undefined, {
    message: expect.stringContaining('refused by Bob Roy'),
    variant: 'error',
  });
  expect(sent()).toEqual([]);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

it.each([
  ['ANSWER_YES', 'assign this shift'],
  ['ANSWER_NO', 'force the answer to "No"'],
] as const)('%s for an employee keeps what they have just said', async (code, asked) => {
  const said = (note: string) => ({
    request: { ...invited.request, answers: [{ _id: 'his', memberId: 'bob', note }] },
  });
  const { run } = start(code, said(''), { memberId: 'bob', answerId: 'his' });
  answers.e = { events: [{ ...bare, ...said('Until noon') }] };
  await run();
  expect(screen.getByText(really(asked))).toBeOnTheScreen();
  await press('Yes');
  expect(sent()).toMatchObject([['POST events/e/answer', { answerId: 'his', note: 'Until noon' }]]);
});

it.each([
  ['this shift', 'Only this one', ['ann']],
  // Its others may still want him.
  ['a series', 'All of them', ['bob', 'ann']],
])('invites to %s whom no colleague has invited meanwhile', async (_, scope, memberIds) => {
  const { run } = start('CREATE_INVITATIONS', openSeries, { memberIds: ['bob', 'ann'] });
  const refusal = { _id: 'hers', memberId: 'ann', status: EventAnswerStatus.Refused };
  const request = { ...invited.request, answers: [...invited.request.answers, refusal] };
  answers.e = { events: [{ ...bare, ...openSeries, request }] };
  await run();
  await press('Yes');
  fireEvent.press(await screen.findByRole('radio', { name: scope }));
  await press('Yes');
  expect(sent()).toMatchObject([['POST events/e/invitations/', { memberIds }]]);
});

it('books nobody twice who has got another shift while a manager was being asked', async () => {
  const { run } = start('ANSWER_YES', invited, { memberId: 'bob', answerId: 'his' });
  const [overtime, busy] = ['Overtime', 'Already has a shift'];
  answers.affinity = { warningMessages: [overtime] };
  await run();
  answers.affinity = { warningMessages: [busy, overtime] };
  await press('Yes');
  expect(dialogs.alert).toHaveBeenCalledWith(undefined, {
    message: `${busy}\n${overtime}`,
    variant: 'error',
  });
  expect(sent()).toEqual([]);
  // Whoever is asked anew knows it.
  await run();
  expect(screen.getByText(busy)).toBeOnTheScreen();
  await press('Yes');
  expect(sent()).toHaveLength(1);
});

it('takes no series for done because one of its shifts is', async () => {
  const { run, onSuccess } = start('CANCEL_EVENT', series);
  const [first] = scopes;
  const answerAll = request.getMockImplementation();
  request.mockImplementation(async (config) => {
    if (isQuestion(config)) return answerAll?.(config);
    throw new HttpError('');
  });
  await run();
  await press('Yes');
  fireEvent.press(await screen.findByRole('radio', { name: first?.text }));
  await press('Yes');
  // That has counted, though no answer came.
  const byMe = { updatedAt: 2, updatedByMemberId: 'me' };
  answers.e = { events: [{ ...bare, ...series, ...byMe, isCancelled: true }] };
  request.mockImplementation(answerAll);
  fireEvent.press(screen.getByRole('radio', { name: 'All of them' }));
  await press('Yes');
  expect(sent()[1]).toMatchObject(['POST events/e/cancel', { all: true }]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

it.each([
  ['nothing any more when its screen was left meanwhile', true, 0],
  ['for a screen above its own', false, 1],
])('asks %s', async (_, wasInFront, questions) => {
  const { run, onFailure } = start('ANSWER_YES', invited);
  navigation.isFocused.mockReturnValueOnce(wasInFront);
  if (wasInFront) navigation.isFocused.mockReturnValueOnce(false);
  await run();
  expect(screen.queryAllByText('Yes')).toHaveLength(questions);
  expect(onFailure).toHaveBeenCalledTimes(1 - questions);
});

it.each([
  [['Too short a rest'], /to show your interest.* considering the following problem\?$/, {}],
  [['Too short a rest', 'Overtime'], /interest.* considering the following problems\?$/, {}],
  [['Overtime'], /to assign.* considering the following problem\?$/, { memberId: 'bob' }],
])('tells what the service has against it: %j', async (warningMessages, question, given) => {
  answers.affinity = { warningMessages };
  answers.options = { options: [{ text: 'All', request: { all: true } }] };
  for (const shift of [swap, { ...swap, ...series }]) {
    const { run } = start('ANSWER_YES', shift, given);
    await run();
    expect(await screen.findByText(question)).toBeOnTheScreen();
    for (const warning of warningMessages) expect(screen.getByText(warning)).toBeOnTheScreen();
    screen.unmount();
  }
});

it('waits for a scope that can be chosen', async () => {
  answers.options = new HttpError('Out of order', 500, {});
  await start('SET_DRAFT', series).run();
  expect(await screen.findByRole('alert')).toHaveTextContent('Out of order');
  expect(screen.getByRole('button', { name: 'Yes' })).toBeDisabled();

  answers.options = { options: [{ text: 'All', disabled: true, request: { all: true } }] };
  await press('Refresh');
  expect(await screen.findByText(/for all\?$/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Yes' })).toBeDisabled();
});
