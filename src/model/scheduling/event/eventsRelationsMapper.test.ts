/*
 * Feeds one service answer through the relations mapper and reads the joined shifts back. The
 * shifts are mapped once at the top and shared by most tests, so a test that changed them would
 * affect the ones after it. Other cases map again with fewer options or with a shift that came on
 * its own.
 */
import { deserialize } from '@/http/deserialize';
import { eventsRelationsMapper } from './eventsRelationsMapper';
import { GetEventResponse } from './GetEventResponse';
import { ScheduleEvent } from './ScheduleEvent';

/**
 * The id "gone" has no record among the members, which makes it the probe for lookups that fail.
 */
const answer = deserialize(GetEventResponse, {
  events: [
    {
      _id: 'morning',
      memberId: 'ann',
      createdByMemberId: 'bob',
      noteMemberId: 'gone',
      teamId: 'floor',
      skillId: 'cook',
      locationId: '',
      marketRequest: { _id: 'published' },
      request: { type: 2, answers: [{ _id: '1', memberId: 'bob', eventId: 'evening' }] },
      initialRequestInfo: { type: 1, memberId: 'bob' },
      clocking: { lockedByMemberId: 'bob' },
    },
    // A service may put records into the shift itself.
    { _id: 'night', memberId: 'gone', member: { _id: 'gone' } },
  ],
  linkedEvents: [{ _id: 'evening', memberId: 'bob', teamId: 'floor', request: { type: 2 } }],
  members: [
    { _id: 'ann', fName: 'Ann', teamIds: ['floor'], skillIds: ['cook'] },
    { _id: 'bob', fName: 'Bob', teamIds: ['floor'], skillIds: ['cook'] },
  ],
  teams: [{ _id: 'floor' }],
  skills: [{ _id: 'cook' }],
  locations: [{ _id: '' }],
  marketEvents: [{ _id: 'published' }],
});

/**
 * Linked shifts are passed as an option, apart from the answer itself. The result keeps the order
 * of the events.
 */
const [morning, night] = eventsRelationsMapper.mapEventsWithRelations(answer, {
  linkedEvents: answer.linkedEvents,
  mapRequestRelations: true,
  mapClockingRelations: true,
});

it('joins shifts with what their ids stand for', () => {
  expect(morning).toMatchObject({
    member: { fName: 'Ann' },
    createdByMember: { fName: 'Bob' },
    noteMember: undefined,
    team: { _id: 'floor' },
    skill: { _id: 'cook' },
    location: undefined,
    marketEvent: { _id: 'published' },
    clockingWithRelations: { lockedByMember: { fName: 'Bob' }, noteMember: undefined },
    initialRequestInfoWithRelations: { member: { fName: 'Bob' }, answersWithRelations: [] },
  });
  expect(morning?.requestWithRelations?.answersWithRelations[0]?.member?.fName).toBe('Bob');
  // The shift still names a member, so it is not open although nobody is found. The record inside
  // its JSON is not used as a substitute.
  expect(night).toMatchObject({ member: undefined, isOpen: false });
});

it('joins linked shifts with their people, not with further relations', () => {
  expect(morning?.linkedEvents).toHaveLength(1);
  // The evening shift does have a request, yet it reads as undefined: linked shifts get no request
  // relations and no links of their own, so joining stops after one step.
  expect(morning?.linkedEvents?.[0]).toMatchObject({
    member: { fName: 'Bob' },
    team: { _id: 'floor' },
    requestWithRelations: undefined,
    linkedEvents: undefined,
  });
});

it('joins only what it is asked for', () => {
  // Neither members nor options are given, so the flags for requests and clocking are unset.
  const [plain] = eventsRelationsMapper.mapEventsWithRelations({ events: answer.events });
  expect(plain).toMatchObject({
    _id: 'morning',
    member: undefined,
    linkedEvents: undefined,
    requestWithRelations: undefined,
    initialRequestInfoWithRelations: undefined,
    clockingWithRelations: undefined,
  });
});

it('joins a shift that came alone, with records in it', () => {
  // The member inside the JSON shares its name with a getter that has no setter; the joined shift
  // must take Ann by memberId instead.
  const alone = deserialize(ScheduleEvent, {
    _id: 'late',
    memberId: 'ann',
    member: { _id: 'gone' },
  });
  // The index is separate from any shift, so one can serve several calls.
  const relations = eventsRelationsMapper.indexRelations(answer);
  const joined = eventsRelationsMapper.mapEventWithRelations(alone, relations);
  expect(joined).toMatchObject({ _id: 'late', member: { fName: 'Ann' } });
});

it('keeps the relations of a copy, and out of its JSON', () => {
  // The prototype brings the getters and Object.assign the relations they read. A plain spread
  // would lose the getters, and with them the member.
  const copy = Object.assign(Object.create(Object.getPrototypeOf(morning)) as object, morning);
  expect(copy).toMatchObject({ member: { fName: 'Ann' } });
  // The JSON does contain the id "ann"; the capitalised name could only come from a joined record.
  expect(JSON.stringify(morning)).not.toContain('Ann');
});

// The first case fits and each other one changes a single argument, so a failure points at one
// condition.
it.each([
  ['fits', 'floor', 'cook', undefined, false],
  ['is of another team', 'bar', 'cook', undefined, true],
  ['lacks the position', 'floor', 'host', undefined, true],
  ['works at no location', 'floor', 'cook', 'harbour', true],
])('an invited member who %s', (_, teamId, skillId, locationId, expected) => {
  // This is Bob, who has a team and a position but no locations, so asking for any location makes
  // him a fallback.
  const invited = morning?.requestWithRelations?.answersWithRelations[0];
  expect(invited?.getIsFallback(teamId, skillId, locationId)).toBe(expected);
});
