import { deserialize } from '@/http/deserialize';
import { EventRequest } from '@/model/scheduling/event/EventRequest';
import { findAssignationTimes } from './findAssignationTimes';

it.each([
  ['those to come, the earliest first', [{ at: 30 }, { at: 20 }], [20, 30]],
  ['at once what is overdue', [{ at: 5 }, { at: 20 }], [10, 20]],
  ['none that was tried', [{ at: 5, processedAt: 6 }], []],
  ['none after the shift', [{ at: 41 }, {}], []],
])('finds %s', (_, automaticAssignations, expected) => {
  const request = deserialize(EventRequest, { automaticAssignations });
  expect(findAssignationTimes({ request, endsAt: 40 }, 10)).toEqual(expected);
});
