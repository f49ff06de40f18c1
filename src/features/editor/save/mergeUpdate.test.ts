import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import { findContested, mergeUpdate } from './mergeUpdate';

const former: UpdateEventRequest = {
  startsAt: 9,
  endsAt: 17,
  teamId: 'a',
  skillId: 'a1',
  note: '',
  memberIds: null,
  openShiftCount: 1,
  settings: { breakPeriodInM: 0, paidBreaks: [] },
};

it.each<[string, UpdateEventRequest, UpdateEventRequest, UpdateEventRequest]>([
  [
    'somebody has taken the shift while its note was written',
    { note: 'Hello' },
    { memberIds: ['ann'], openShiftCount: 0 },
    { note: 'Hello', memberIds: ['ann'], openShiftCount: 0 },
  ],
  [
    'the first of three has the shift since a request without an answer',
    { memberIds: ['ann'], openShiftCount: 2 },
    { memberIds: ['ann'], openShiftCount: 0 },
    { memberIds: ['ann'], openShiftCount: 0 },
  ],
  [
    'both have changed settings',
    { settings: { breakPeriodInM: 30, paidBreaks: [] } },
    { settings: { breakPeriodInM: 0, paidBreaks: [], minimumRating: 4 } },
    { settings: { breakPeriodInM: 30, paidBreaks: [], minimumRating: 4 } },
  ],
])('%s', (_, changes, changesOfOthers, expected) => {
  const [current, stored] = [
    { ...former, ...changes },
    { ...former, ...changesOfOthers },
  ];
  expect(mergeUpdate(current, former, stored)).toEqual({ ...former, ...expected });
  expect(findContested(current, former, stored)).toEqual([]);
});

const people = ['assignedMembers', 'numberOfEmployees'];
const hours = ['startsAt', 'endsAt', 'timeZone'];
const place = ['teamId', 'skillId', 'locationId', 'subLocationId'];

it.each<[UpdateEventRequest, UpdateEventRequest, string[]]>([
  [{ memberIds: ['ann'] }, { memberIds: ['bob'] }, people],
  [{ memberIds: ['ann'] }, { memberIds: ['ann'] }, []],
  [{ memberIds: ['ann'] }, {}, []],
  [{}, { memberIds: ['bob'] }, []],
  // An earlier end would fall before the start that it was moved to.
  [{ endsAt: 16 }, { startsAt: 33, endsAt: 41 }, hours],
  [{ endsAt: 16 }, { endsAt: 16 }, []],
  // A position would come into a team that does not have it.
  [{ skillId: 'a2' }, { teamId: 'b', skillId: 'b1' }, place],
  [{ skillId: 'a2' }, { startsAt: 8 }, []],
])('who saves %j after others saved %j sees of theirs: %j', (own, others, contested) => {
  const [current, stored] = [
    { ...former, ...own },
    { ...former, ...others },
  ];
  expect(findContested(current, former, stored)).toEqual(contested);
});
