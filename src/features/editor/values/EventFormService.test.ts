import { DateTime, Duration } from 'luxon';
import { DisplayMarketSalaryOptions } from '@/features/shifts/market/marketSalary';
import { deserialize } from '@/http/deserialize';
import { Group } from '@/model/organisation/Group';
import { Member } from '@/model/organisation/Member';
import { Break, BreakType } from '@/model/scheduling/event/Break';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { settingsService } from '@/session/company/settingsService';
import { keepChanges } from '@/ui/form/formStore';
import { chooseTeam } from '../fields/choosePlace';
import { getCreateRequest, getUpdateRequest } from './eventFormRequests';
import { EventFormService } from './EventFormService';
import { EventManageFormMode, type EventManageFormValues } from './EventManageFormValues';

jest.mock('@/session/company/settingsService', () => ({
  settingsService: {
    getInvitationSettings: jest.fn(async () => ({ invitationRuleId: { value: 'rule' } })),
    getPermissionsSettings: jest.fn(async () => ({ subsApproval: { value: false } })),
  },
}));

const service = new EventFormService(undefined, deserialize(Group, { timeZone: 'Asia/Tokyo' }));
const record = (_id: string, more: object = {}) => ({ _id, names: {}, ...more }) as never;
const toronto = (iso: string) => DateTime.fromISO(iso, { zone: 'America/Toronto' });
const paris = (iso: string) => DateTime.fromISO(iso, { zone: 'Europe/Paris' }).toMillis();
const sent = (body: unknown) => JSON.parse(JSON.stringify(body)) as unknown;
const [ann, bob] = ['ann', 'bob'].map((_id) => deserialize(Member, { _id })) as [Member, Member];

const newShift = (teams = [record('team', { skillIds: ['skill'], locationIds: ['place'] })]) =>
  service.getInitialFormValues({
    isReplacement: false,
    startsAt: toronto('2025-06-02T09:00'),
    endsAt: toronto('2025-06-02T17:00'),
    teams,
    skills: [record('skill', { descriptions: { en: 'Bakes' } }), record('other')],
    locations: [record('place'), record('elsewhere')],
    invitationRules: [record('rule', { subsMinRating: 6 })],
  });

describe('a new shift', () => {
  /** With every value left as it is. */
  const plain = {
    clockingSettings: {},
    type: 1,
    startsAt: paris('2025-06-02T09:00'),
    endsAt: paris('2025-06-02T17:00'),
    timeZone: 'Europe/Paris',
    teamId: 'team',
    skillId: 'skill',
    locationId: 'place',
    memberIds: [],
    openShiftCount: 0,
    excludedMemberIds: [],
    extraMemberIds: [],
    prefMemberIds: [],
    prefRespTimeInM: 5,
    hideEndsAt: false,
    isDraft: false,
    isStandby: false,
    standbyExpireInM: null,
    note: '',
    internalNote: '',
    premiums: [],
    tasks: [],
    qualifications: [],
    settings: {
      breakPeriodInM: 0,
      extraPaidTimeInM: 0,
      invitationRuleId: 'rule',
      minimumRating: 6,
      subsApproval: false,
      paidBreaks: [],
    },
  };
  const lunch = { type: BreakType.LUNCH, duration: 30, startInM: 120, isPaying: false };
  const open = { mode: EventManageFormMode.CREATE_OPEN, numberOfEmployees: 3 };
  const weekly = 'DTSTART:20250602T000000Z\nRRULE:FREQ=WEEKLY;BYDAY=MO;UNTIL=20250630T235959Z';
  const { fixed, range } = DisplayMarketSalaryOptions;

  it.each<[string, Partial<EventManageFormValues>, object]>([
    ['for members', { assignedMembers: [ann, bob] }, { memberIds: ['ann', 'bob'] }],
    [
      'offered to several',
      { ...open, assignedMembers: [ann], excludedMemberIds: ['bob'] },
      {
        openShiftCount: 3,
        excludedMemberIds: ['bob'],
        publish: { internal: true, external: false },
      },
    ],
    ['as a draft', { isDraft: true }, { isDraft: true }],
    [
      'in place of somebody',
      { isReplacement: true, replacementMember: bob },
      { type: 2, toReplaceMemberId: 'bob' },
    ],
    [
      'every week, on the job portal for a range of wages that was typed after a fixed one',
      {
        ...open,
        rrule: RRuleExtended.fromString(weekly),
        external: true,
        internal: false,
        displayMarketSalaryOption: range,
        marketHourlyWages: { fixed: 30, range: [25, 20] },
        showMarketEndsAt: true,
      },
      {
        rrule: weekly,
        openShiftCount: 3,
        publish: { internal: false, external: true },
        marketSettings: {
          recurrenceEndsAt: Date.parse('2025-06-30T23:59:59Z'),
          hourlyWages: [20, 25],
          positionDescriptions: { en: 'Bakes' },
        },
      },
    ],
    [
      'with a range of one end',
      {
        external: true,
        displayMarketSalaryOption: range,
        marketHourlyWages: { fixed: null, range: [null, 20] },
        marketPositionDescriptions: undefined,
      },
      { marketSettings: { hourlyWages: [20] } },
    ],
    [
      'with a fixed wage',
      {
        external: true,
        displayMarketSalaryOption: fixed,
        marketHourlyWages: { fixed: 18, range: [10, 20] },
      },
      { marketSettings: { hourlyWages: [18], positionDescriptions: { en: 'Bakes' } } },
    ],
    [
      'on call, with breaks and notes',
      {
        standBy: true,
        standByHours: Duration.fromObject({ hours: 2.5 }),
        variableEndTime: true,
        breakTime: Duration.fromObject({ minutes: 45 }),
        breakPeriodStartInM: 240,
        // The second one began when the shift was longer.
        paidBreaks: [
          Object.assign(Object.create({ more: 1 }), lunch),
          Object.assign(new Break(), lunch, { startInM: 500 }),
        ],
        preparationTime: Duration.fromObject({ minutes: 10 }),
        note: 'Bring an apron',
        internalNote: 'Late last time',
        locationId: undefined,
      },
      {
        isStandby: true,
        standbyExpireInM: 150,
        hideEndsAt: true,
        note: 'Bring an apron',
        internalNote: 'Late last time',
        locationId: undefined,
        settings: {
          ...plain.settings,
          breakPeriodInM: 45,
          breakPeriodStartInM: 240,
          extraPaidTimeInM: 10,
          paidBreaks: [lunch, { ...lunch, startInM: undefined }],
        },
      },
    ],
  ])('%s', async (_, changes, expected) => {
    const values = { ...(await newShift()), timeZone: 'Europe/Paris', ...changes };
    expect(sent(getCreateRequest(values, []))).toEqual(sent({ ...plain, ...expected }));
  });

  it('starts without a place where there is a choice, and asks for no settings', async () => {
    jest.mocked(settingsService.getInvitationSettings).mockClear();
    const values = await newShift([record('team', { skillIds: ['skill'] }), record('another')]);
    expect(values).toMatchObject({
      teamId: undefined,
      skillId: undefined,
      invitationSettings: { minimumRating: 0, subsApproval: true },
    });
    expect(settingsService.getInvitationSettings).not.toHaveBeenCalled();
  });

  it('starts with nothing that the member could not choose', async () => {
    const team = record('team', { skillIds: ['of others'], locationIds: ['place'] });
    expect(await newShift([team])).toMatchObject({ skillId: undefined, locationId: 'place' });
  });
});

describe('a stored shift', () => {
  /** With much that the form cannot say. */
  const stored = {
    _id: 'shift',
    type: 1,
    // The second 1:30 of that night.
    startsAt: Date.parse('2025-11-02T06:30:00Z'),
    endsAt: Date.parse('2025-11-02T14:00:00Z'),
    timeZone: 'America/Toronto',
    teamId: 'team',
    skillId: 'skill',
    rrule: 'FREQ=WEEKLY;BYDAY=SU;BYSETPOS=1;WKST=SU',
    isDraft: false,
    isStandby: true,
    standbyExpireInM: 0,
    settings: { breakPeriodInM: 0, breakPeriodStartInM: 60, paidBreaks: [] },
    marketRequest: { _id: 'market', status: 'active', hourlyWages: [20, 15, 30] },
  };
  const belongings = { tasks: [], taskLists: [], qualifications: [] };
  const read = (event: object) => {
    const answer = deserialize(GetEventResponse, { events: [event], members: [ann, bob] });
    const [first] = eventsRelationsMapper.mapEventsWithRelations(answer);
    if (!first) throw new Error('There is no shift');
    return first;
  };
  const untouched = {
    startsAt: stored.startsAt,
    endsAt: stored.endsAt,
    timeZone: 'America/Toronto',
    teamId: 'team',
    skillId: 'skill',
    subLocationId: '',
    rrule: stored.rrule,
    memberIds: null,
    openShiftCount: 1,
    excludedMemberIds: [],
    extraMemberIds: [],
    hideEndsAt: false,
    isDraft: false,
    isStandby: true,
    standbyExpireInM: 0,
    note: '',
    internalNote: '',
    premiums: [],
    tasks: [],
    qualifications: [],
    settings: {
      breakPeriodInM: 0,
      breakPeriodStartInM: 60,
      extraPaidTimeInM: 0,
      invitationRuleId: '',
      paidBreaks: [],
    },
    marketSettings: { hourlyWages: [20, 15, 30] },
  };

  it.each<[string, object, Partial<EventManageFormValues>, object]>([
    ['keeps all but the note', {}, { note: 'New' }, { note: 'New' }],
    [
      'keeps a break that others have left after its end',
      { settings: { ...stored.settings, breakPeriodStartInM: 999 } },
      { note: 'New' },
      { note: 'New', settings: { ...untouched.settings, breakPeriodStartInM: 999 } },
    ],
    [
      'says nothing of what the service calls null',
      {
        locationId: null,
        subLocationId: null,
        note: null,
        premiums: null,
        settings: {
          invitationRuleId: null,
          breakPeriodInM: null,
          breakPeriodStartInM: null,
          extraPaidTimeInM: null,
          subsMinRating: null,
          subsApproval: null,
          paidBreaks: [{ type: 'BREAK', duration: 15, startInM: null, isPaying: true }],
        },
      },
      { internalNote: 'New' },
      {
        internalNote: 'New',
        settings: {
          breakPeriodInM: 0,
          extraPaidTimeInM: 0,
          invitationRuleId: '',
          paidBreaks: [{ type: 'BREAK', duration: 15, isPaying: true }],
        },
      },
    ],
    ['does not repeat any more', {}, { rrule: null }, { rrule: null }],
    ['is no longer on the job portal', {}, { external: false }, { marketSettings: null }],
    [
      'goes to somebody, of three who are needed',
      { request: { type: 3, openShiftCount: 3 } },
      { assignedMembers: [bob] },
      { memberIds: ['bob'], openShiftCount: 2 },
    ],
    [
      'goes to a team whose workplaces leave a choice',
      { locationId: 'place', subLocationId: 'ovens' },
      chooseTeam({}, record('team', { skillIds: ['skill'] }), { skills: [], locations: [] }),
      { skillId: '', locationId: '', subLocationId: '' },
    ],
    [
      'stays with somebody whom the answer does not bring',
      { memberId: 'eve' },
      { note: 'New' },
      { note: 'New', memberIds: ['eve'], openShiftCount: 0 },
    ],
    ['is nobody’s any more', { memberId: 'ann' }, { assignedMembers: [] }, { memberIds: null }],
  ])('%s', async (_, more, changes, expected) => {
    const event = read({ ...stored, ...more });
    const values = service.readEvent(
      { event, belongings },
      { settings: await service.getSettings(event) },
    );
    const body = keepChanges(
      getUpdateRequest({ ...values, ...changes }),
      getUpdateRequest(values),
      service.getStoredRequest({ event, belongings }),
    );
    expect(sent(body)).toEqual({ ...untouched, ...expected });
  });
});
