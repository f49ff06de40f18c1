/*
 * Checks who may correct the hours of a shift, one row for each case. A row gives whether the
 * editor is a manager, the raw shift and the expected answer, while the editor is "me" throughout.
 */
import { deserialize } from '@/http/deserialize';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { canEditTimeEntry } from './canEditTimeEntry';

/**
 * The base that the employee cases vary. Its creator is somebody else, so that having made the
 * shift oneself cannot decide a case by accident.
 */
const own = { memberId: 'me', teamId: 'bar', createdByMemberId: 'boss' };
const validated = { status: 'validated' };
const clocked = { uiState: { enabled: true } };

it.each([
  ['a manager, also what was punched and validated', true, {}, true],
  ['nobody, once it is paid', true, { clocking: { locked: true } }, false],
  ['who has worked', false, own, true],
  ['nobody else', false, { ...own, memberId: 'you' }, false],
  ['not who has punched without a plan', false, { ...own, fromPunch: true }, false],
  ['nobody but a manager, once validated', false, { ...own, clocking: validated }, false],
  [
    'who has entered it where nobody has to approve',
    false,
    { ...own, fromTimeEntry: true, clocking: validated },
    true,
  ],
  [
    'not who has entered it where it was approved',
    false,
    { ...own, teamId: 'bakery', fromTimeEntry: true, clocking: validated },
    false,
  ],
  ['not who should have punched', false, { ...own, clocking: clocked }, false],
  [
    'who has made the shift for themselves',
    false,
    { ...own, createdByMemberId: 'me', clocking: clocked },
    true,
  ],
])('%s can correct hours', (_, isManager, shift, expected) => {
  // The rule reads isClockingLocked, isClockingValidated and isClockingEnabled, which the plain
  // objects of the table lack.
  const event = deserialize(ScheduleEvent, shift);
  // Approval is needed in "bakery" but not in "bar", so the same validated entry is open in one
  // team and closed in the other.
  expect(canEditTimeEntry(event, { memberId: 'me', isManager, approvalTeamIds: ['bakery'] })).toBe(
    expected,
  );
});
