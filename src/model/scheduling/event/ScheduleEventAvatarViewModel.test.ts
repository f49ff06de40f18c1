/*
 * Runs raw shift JSON through deserialization, the real relations mapper and the view model, then
 * checks what the avatar shows. Since members are joined by id on the way, a case also fails when
 * that lookup breaks. Who looks at the shift matters only for the count on open shifts.
 */
import { deserialize } from '@/http/deserialize';
import { Member } from '@/model/organisation/Member';
import { eventsRelationsMapper } from './eventsRelationsMapper';
import { ScheduleEventAvatarViewModel } from './ScheduleEventAvatarViewModel';
import { ScheduleEventWithRelations } from './ScheduleEventWithRelations';

/**
 * The names yield the badge "AR", and the account id is what separates Ann from Bob in the join
 * warning test.
 */
const ann = deserialize(Member, { _id: 'ann', fName: 'Ann', lName: 'Roy', accountId: '1' });
const bob = deserialize(Member, { _id: 'bob', fName: 'Bob', lName: 'Lee' });
/**
 * Only ever a viewer, so this member is left out of the list that shifts are joined with.
 */
const admin = deserialize(Member, { _id: 'eve', isAdmin: true });

function avatarOf(json: object, viewer = ann, employeesCanSeeOpenShiftCount = false) {
  // Without mapRequestRelations the initial request would not be joined, and a shift taken over
  // from Bob would lose its right half.
  const [event] = eventsRelationsMapper.mapEventsWithRelations(
    { events: [deserialize(ScheduleEventWithRelations, json)], members: [ann, bob] },
    { mapRequestRelations: true },
  );
  if (!event) throw new Error('There is one shift');
  return new ScheduleEventAvatarViewModel(event, { employeesCanSeeOpenShiftCount }, viewer);
}

it.each([
  ['an assigned shift', { memberId: 'ann' }, { kind: 'normal', content: ann, badge: 'AR' }],
  ['an open shift', {}, { kind: 'open', content: '?' }],
  [
    'an assigned shift whose replacement was granted',
    { memberId: 'ann', request: { type: 1 } },
    { kind: 'split', leftContent: '?', rightContent: ann },
  ],
  [
    'an assigned shift that was open',
    { memberId: 'ann', request: { type: 3 } },
    { kind: 'normal', content: ann, badge: 'AR' },
  ],
  [
    'a shift taken over',
    { memberId: 'ann', initialRequestInfo: { memberId: 'bob' } },
    { kind: 'split', leftContent: ann, rightContent: bob },
  ],
  [
    'a shift that its member wants to leave',
    {
      request: { type: 1, approvalState: { status: 'refused' } },
      initialRequestInfo: { memberId: 'bob' },
    },
    { kind: 'split', leftContent: '?', rightContent: bob },
  ],
])('draws %s', (_, json, expected) => {
  // For the granted replacement, the request member is Ann herself, so the left half falls back to
  // the count, here "?".
  expect(avatarOf(json).avatarViewModel).toEqual(expected);
});

describe('how many members an open shift wants', () => {
  // The single answer is the 1 in "1/3"; the 3 is the request's openShiftCount.
  const answers = [{ memberId: 'bob', status: 'needs_approval' }];
  const request = { type: 3, openShiftCount: 3, answers };
  it.each([
    ['a manager', request, admin, false, '1/3'],
    ['an employee', request, ann, false, '?'],
    ['an employee who may know', request, ann, true, '3'],
    ['a manager, for one place', { ...request, openShiftCount: 1 }, admin, true, '?'],
    ['a manager, for a swap', { ...request, type: 2 }, admin, true, '?'],
  ])('is told to %s', (_, json, viewer, canSee, expected) => {
    // No memberId is passed, so the shift is open. A count of 1 or a swap gives "?" even to an
    // admin.
    expect(avatarOf({ request: json }, viewer, canSee).openShiftCount).toBe(expected);
  });
});

it('warns of members without an account', () => {
  expect(avatarOf({ memberId: 'bob' }).showJoinWarning).toBe(true);
  expect(avatarOf({ memberId: 'ann' }).showJoinWarning).toBe(false);
  expect(avatarOf({}).showJoinWarning).toBe(false);
});
