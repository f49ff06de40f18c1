import { deserialize } from '@/http/deserialize';
import { EventClockingStatus } from '@/model/scheduling/clocking/EventClocking';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { assessClocking } from './assessClocking';

const HOUR = 3_600_000;
const before = Date.now() - HOUR;
const later = Date.now() + HOUR;
const at = { at: before };
const parent = { consecutiveShiftParentId: 'first' };
const status = EventClockingStatus.VALIDATED;

it.each([
  ['nobody came', before, {}, [true, true, true]],
  ['it comes later', later, {}, [false, false, false]],
  ['somebody came early', later, { in: at }, [false, false, true]],
  ['it is worked', before, { in: at }, [false, false, true]],
  ['it was worked', before, { in: at, out: at }, [false, true, true]],
  ['it was clocked with the one before', before, parent, [true, false, true]],
  ['it is settled', before, { in: at, out: at, status }, [false, false, true]],
  ['it is paid', before, { in: at, out: at, status, locked: true }, [false, false, false]],
])('when %s', (_, startsAt, clocking, expected) => {
  const { isAbsent, canValidate, canAdjust } = assessClocking(
    deserialize(ScheduleEvent, { startsAt, clocking }),
  );
  expect([isAbsent, canValidate, canAdjust]).toEqual(expected);
});
