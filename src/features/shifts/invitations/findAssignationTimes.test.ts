import { deserialize } from '@/http/deserialize';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { findAssignationTimes } from './findAssignationTimes';

it.each([
  ['those to come, the earliest first', [{ at: 30 }, { at: 20 }], [20, 30]],
  ['at once what is overdue', [{ at: 5 }, { at: 20 }], [10, 20]],
  ['none that was tried', [{ at: 5, processedAt: 6 }], []],
  ['none after the shift', [{ at: 41 }, {}], []],
  ['any before an end that nobody knows', [{ at: 41 }], [41], {}],
])('finds %s', (_, automaticAssignations, expected, end = { endsAt: 40 }) => {
  const event = deserialize(ScheduleEvent, { request: { automaticAssignations }, ...end });
  expect(findAssignationTimes(event, 10)).toEqual(expected);
});
