/*
 * Checks the total that summarizeHours gives for planned, running, finished, automatic and
 * consecutive shifts. The helper builds an event and a clocking answer from plain objects with
 * defaults, so a case states just what differs.
 */
import { Duration } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { GetClockingResponse } from '@/model/scheduling/clocking/GetClockingResponse';
import { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ClockingHeaderType, summarizeHours } from './summarizeHours';

const { Scheduled, Clocking, Timesheet } = ClockingHeaderType;

/** The total of a line, as it reads. */
function totalOf(type: ClockingHeaderType, workedHours: object, event = {}, total = { value: 0 }) {
  // 27,000,000 ms are 7.5 hours, hence the planned 7:30. The same total goes into all three
  // places, so a case need not know which of them its type reads.
  const summary = summarizeHours(
    type,
    deserialize(ScheduleEvent, { startsAt: 0, endsAt: 27_000_000, ...event }),
    deserialize(GetClockingResponse, {
      workedHours: { total, originalTotal: total, ...workedHours },
      total,
    }),
  );
  // A duration of 95 minutes becomes '1:35'; words, and the undefined of an open end, pass through
  // as they are.
  return Duration.isDuration(summary.total) ? summary.total.toFormat('h:mm') : summary.total;
}

const came = { at: 5, originalAt: 5 };
const left = { at: 9, originalAt: 9 };
const secondOfTwo = { clocking: { consecutiveShiftParentId: 'first' } };

beforeAll(() => startI18n('en'));

/**
 * Has no originalAt, so for the Clocking type the shift still counts as open.
 */
const autoLeft = { at: 9, updatedBy: 'AUTO_PUNCH_OUT' };

// The end entered by hand reads 0:00 because its at is set: the state is then neither automatic
// nor working, and the zero total stands.
it.each<[string, Parameters<typeof totalOf>, string | undefined]>([
  ['what was planned', [Scheduled, {}], '7:30'],
  ['nothing while the end is open', [Scheduled, {}, { hideEndsAt: true }], undefined],
  ['nobody there', [Clocking, {}], '0:00'],
  ['somebody at work', [Clocking, { in: came, out: {} }], 'Working'],
  ['pay that is still growing', [Timesheet, { in: came }], 'Working'],
  ['a finished shift', [Clocking, { in: came, out: left }, {}, { value: 95 }], '1:35'],
  ['an automatic end', [Clocking, { in: came, out: autoLeft }], 'Auto'],
  ['a total before its state', [Clocking, { in: came, out: autoLeft }, {}, { value: 60 }], '1:00'],
  ['an end entered by hand', [Clocking, { in: came, out: { at: 9 } }], '0:00'],
  [
    'the second of two shifts in a row',
    [Clocking, { in: came, out: {} }, secondOfTwo, { value: 60 }],
    'Working - Consecutive shift',
  ],
  ['both once they have ended', [Timesheet, { out: left }, secondOfTwo, { value: 60 }], ''],
])('adds up %s', (_, hours, expected) => expect(totalOf(...hours)).toBe(expected));
