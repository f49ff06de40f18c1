import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import { arePeopleContested, mergeUpdate } from './mergeUpdate';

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
  [
    'an earlier end would fall before the start that it was moved to',
    { endsAt: 16 },
    { startsAt: 33, endsAt: 41 },
    { endsAt: 16 },
  ],
  [
    'a position would come into a team that does not have it',
    { skillId: 'a2' },
    { teamId: 'b', skillId: 'b1' },
    { skillId: 'a2' },
  ],
])('%s', (_, changes, changesOfOthers, expected) => {
  const [current, stored] = [
    { ...former, ...changes },
    { ...former, ...changesOfOthers },
  ];
  expect(mergeUpdate(current, former, stored)).toEqual({ ...former, ...expected });
  expect(arePeopleContested(current, former, stored)).toBe(false);
});

it.each([
  [['ann'], ['bob'], true],
  [['ann'], ['ann'], false],
  [['ann'], null, false],
  [null, ['bob'], false],
])('who gives to %s what others gave to %s hears of it: %s', (own, others, isContested) => {
  const [current, stored] = [
    { ...former, memberIds: own },
    { ...former, memberIds: others },
  ];
  expect(arePeopleContested(current, former, stored)).toBe(isContested);
});
