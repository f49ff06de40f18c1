import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { deserializeInPlace } from '@/http/deserialize';
import { keepUnchanged } from '@/http/keepUnchanged';
import { eventsRelationsMapper } from '@/model/scheduling/event/eventsRelationsMapper';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { groupByAnchorDay } from '@/model/scheduling/event/groupByAnchorDay';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { median } from '../median';
import { createShiftsAnswer } from '../shiftsAnswer';

const ROUNDS = 40;

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

const text = JSON.stringify(createShiftsAnswer(5_000));

const parse = () => JSON.parse(text) as unknown;

/** As the schedule does it, which keeps the answer beside the joined shifts. */
function read() {
  const answer = deserializeInPlace(GetEventResponse, parse());
  const events = eventsRelationsMapper.mapEventsWithRelations(answer, {
    linkedEvents: answer.linkedEvents,
    mapRequestRelations: true,
    mapClockingRelations: true,
  });
  return { answer, events };
}

/** What the cache does with the same answer when it comes again. */
function createComparison(): () => unknown {
  const [{ events: known }, { events }] = [read(), read()];
  // Drawn rows have read what is nested in their shifts.
  for (const event of known.slice(0, 50)) event.requestWithRelations?.answersWithRelations.at(0);
  return () => keepUnchanged(known, events);
}

/** What a list does with shifts whose dates nobody has read. */
function createListing(): () => unknown {
  const { events } = read();
  return () => groupByAnchorDay(events, ScheduleShiftOverTwoDaysDisplay.START);
}

function timeOf(task: () => unknown): number {
  collectGarbage();
  const start = performance.now();
  task();
  return performance.now() - start;
}

function memoryOf(task: () => unknown): number {
  collectGarbage();
  const before = process.memoryUsage().heapUsed;
  const kept = [task()];
  collectGarbage();
  const used = process.memoryUsage().heapUsed - before;
  // Read after the measure, so that nothing is thrown away before it.
  return kept.length && used;
}

/** How many times as much a task takes as parsing, in the median of the rounds. */
function compare(
  createTask: () => () => unknown,
  measureOne: (task: () => unknown) => number,
  rounds: number,
): number {
  const ratios = Array.from({ length: rounds }, () => measureOne(createTask()) / measureOne(parse));
  return Number(median(ratios).toFixed(2));
}

/** A large company's schedule, beside reading the same text as plain objects. */
export const measure = () => [
  {
    name: '5,000 shifts turned into records',
    unit: '× JSON.parse',
    value: compare(() => read, timeOf, ROUNDS),
    limit: 2,
    floor: 1,
  },
  {
    name: '  and compared with the same ones',
    unit: '× JSON.parse',
    value: compare(createComparison, timeOf, ROUNDS),
    limit: 1.2,
  },
  {
    name: '  and listed by day',
    unit: '× JSON.parse',
    value: compare(createListing, timeOf, ROUNDS),
    limit: 0.5,
  },
  {
    name: '  the memory they keep',
    unit: '× plain objects',
    value: compare(() => read, memoryOf, 9),
    limit: 1.5,
    floor: 1,
  },
];
