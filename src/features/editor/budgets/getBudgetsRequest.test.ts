/*
 * Checks how many slots a budget request asks about, depending on the mode of the form, the
 * members assigned and the number wanted.
 */
import { DateTime, Duration } from 'luxon';
import { EventManageFormMode, type EventManageFormValues } from '../values/EventManageFormValues';
import { getBudgetsRequest } from './getBudgetsRequest';

const { CREATE_ASSIGNATION, CREATE_OPEN, EDIT } = EventManageFormMode;
const people = [{ _id: 'ann' }, { _id: 'bob' }, { _id: 'eve' }];
/**
 * Team and position have to be set, or `getBudgetsRequest` returns undefined and there is no count
 * to compare.
 */
const shift = {
  startsAt: DateTime.utc(2025, 6, 2, 9),
  endsAt: DateTime.utc(2025, 6, 2, 17),
  timeZone: 'utc',
  teamId: 'team',
  skillId: 'skill',
  preparationTime: Duration.fromMillis(0),
};

// The numbers are members assigned, employees wanted and slots expected. Nobody assigned still
// counts as 1 when assigning, whatever number was wanted.
it.each([
  ['three people', CREATE_ASSIGNATION, 3, 1, 3],
  ['one person after it was to be offered to five', CREATE_ASSIGNATION, 1, 5, 1],
  ['nobody yet', CREATE_ASSIGNATION, 0, 5, 1],
  ['whoever takes one of five places', CREATE_OPEN, 1, 5, 5],
  ['one of the two whom it needs', EDIT, 1, 2, 2],
])('a shift for %s counts as often as it will be worked', (_, mode, assigned, wanted, expected) => {
  const assignedMembers = people.slice(0, assigned);
  const values = { ...shift, mode, assignedMembers, numberOfEmployees: wanted };
  expect(getBudgetsRequest(values as EventManageFormValues)?.openSlotCount).toBe(expected);
});
